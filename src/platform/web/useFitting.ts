import { type RefObject, useEffectEvent, useLayoutEffect } from 'react'

/** Fits an element into its place: after each drawing, when the place changes, and when a typeface arrives. */
export function useFitting<Element>(ref: RefObject<unknown>, adjust: (element: Element) => void) {
  const fitAgain = useEffectEvent(() => adjust(ref.current as Element))

  useLayoutEffect(() => fitAgain())
  useLayoutEffect(() => {
    const refit = () => fitAgain()
    const places = new ResizeObserver(refit)
    places.observe((ref.current as HTMLElement).parentElement!)
    document.fonts.addEventListener('loadingdone', refit)
    return () => {
      places.disconnect()
      document.fonts.removeEventListener('loadingdone', refit)
    }
  }, [ref])
}
