import { useEffect, useEffectEvent } from 'react'
import { lifecycle } from '@/platform/lifecycle'

/** Runs when the user comes back to the app. */
export function useForegroundEffect(callback: () => void) {
  const run = useEffectEvent(callback)
  useEffect(() => {
    let previous = lifecycle.state()
    return lifecycle.onStateChange(state => {
      if (state === 'active' && previous !== 'active') run()
      previous = state
    })
  }, [])
}
