import { lifecycle } from '@/platform/lifecycle'

// What asks again and again stops for as long as nobody sees it: iPhones run the app on while its radio plays.
const isHidden = () => lifecycle.state() === 'background'

/** Resolves at once, or when the app comes back from the background. */
export const untilInFront = () =>
  new Promise<void>(resolve => {
    if (!isHidden()) return resolve()
    const stop = lifecycle.onStateChange(() => {
      if (isHidden()) return
      stop()
      resolve()
    })
  })

/** Does the task every so many milliseconds, but not in the background. The returned function ends it. */
export function repeatInFront(task: () => void, period: number) {
  const timer = setInterval(() => isHidden() || task(), period)
  return () => clearInterval(timer)
}
