import { useEffect, useEffectEvent, useRef } from 'react'

type Find = (text: string, isNewest: () => boolean) => unknown

/** Searches once the user pauses in typing. What an older search finds is no longer wanted: `isNewest` tells. */
export function useTypedSearch(find: Find, pause: number) {
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined)
  const newest = useRef(0)

  function stop() {
    clearTimeout(waiting.current)
    newest.current += 1
  }

  function begin(text: string) {
    stop()
    const number = newest.current
    find(text, () => number === newest.current)
  }

  /** The search before goes on until this one begins. */
  function search(text: string, wait = pause) {
    clearTimeout(waiting.current)
    waiting.current = setTimeout(begin, wait, text)
  }

  const leave = useEffectEvent(stop)
  useEffect(() => () => leave(), [])
  return { search, stop }
}
