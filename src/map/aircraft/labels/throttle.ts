/** Runs `task` after it was asked for, at most once in `pause` ms, and always with the latest state. */
export function throttle(task: () => void, pause: number) {
  let lastRun = Date.now()
  let timer: ReturnType<typeof setTimeout> | undefined
  return {
    request() {
      timer ??= setTimeout(
        () => {
          timer = undefined
          lastRun = Date.now()
          task()
        },
        Math.max(0, lastRun + pause - Date.now()),
      )
    },
    cancel() {
      clearTimeout(timer)
      timer = undefined
    },
  }
}
