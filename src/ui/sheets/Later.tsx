import {
  Children,
  createContext,
  type ReactNode,
  useCallback,
  useContext,
  useDeferredValue,
  useEffect,
  useRef,
  useState,
} from 'react'

/** Whether the sheet stands open: it neither slides in nor out. */
export const StandingContext = createContext(true)

/** Follows a sheet by the index that it slides to. */
export function useStanding(slideTime: number) {
  const [isStanding, setStanding] = useState(false)
  const arrival = useRef<ReturnType<typeof setTimeout>>(undefined)
  const onSlide = useCallback(
    (index: number) => {
      clearTimeout(arrival.current)
      if (index === -1) setStanding(false)
      else arrival.current = setTimeout(() => setStanding(true), slideTime)
    },
    [slideTime],
  )
  useEffect(() => () => clearTimeout(arrival.current), [])
  return { isStanding, onSlide }
}

/**
 * What nobody sees of a sheet at first, such as the body under a summary. It is built once the sheet stands,
 * child by child over a few frames, so that neither the slide nor the map's camera waits for it. Keep text fields
 * out of it: it also changes a moment later than the rest.
 */
export function Later({ children }: { children?: ReactNode }) {
  const isStanding = useContext(StandingContext)
  const parts = Children.toArray(useDeferredValue(children))
  const [built, setBuilt] = useState(0)
  const isEmpty = parts.length === 0
  const isUnfinished = built < parts.length

  useEffect(() => {
    if (isEmpty) setBuilt(0)
  }, [isEmpty])
  useEffect(() => {
    if (!isStanding || !isUnfinished) return
    const frame = requestAnimationFrame(() => setBuilt(2 * built + 1))
    return () => cancelAnimationFrame(frame)
  }, [isStanding, isUnfinished, built])

  return parts.slice(0, built)
}
