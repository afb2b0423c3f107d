import dayjs from 'dayjs'
import relativeTime from 'dayjs/plugin/relativeTime'
import { useEffect, useReducer } from 'react'

dayjs.extend(relativeTime)

function timeAgo(time?: string | number) {
  if (!time) return ''
  const now = dayjs()
  const then = dayjs(Number(time) || time) // milliseconds or ISO 8601 text
  return (then.isAfter(now) ? now : then).from(now) // the device's clock may be slow
}

/** Tells how long ago something was. While it runs, the caller is drawn anew each minute. */
export function useTimeAgo(isRunning: boolean) {
  const [, tick] = useReducer((count: number) => count + 1, 0)
  useEffect(() => {
    if (!isRunning) return
    const timer = setInterval(tick, 60_000)
    return () => clearInterval(timer)
  }, [isRunning])
  return timeAgo
}
