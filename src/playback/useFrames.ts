import { useEffect, useEffectEvent } from 'react'

/** Calls `onFrame` in each frame while it runs. */
export function useFrames(isRunning: boolean, onFrame: () => void) {
  const step = useEffectEvent(onFrame)
  useEffect(() => {
    if (!isRunning) return
    let frame = requestAnimationFrame(function run() {
      frame = requestAnimationFrame(run)
      step()
    })
    return () => cancelAnimationFrame(frame)
  }, [isRunning])
}
