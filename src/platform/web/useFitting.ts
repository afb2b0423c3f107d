import { type RefObject, useEffectEvent, useLayoutEffect, useRef } from 'react'

/** Fits an element into its place: after each drawing, when the place changes, and when a typeface arrives. */
export function useFitting<Element>(ref: RefObject<unknown>, adjust: (element: Element) => void) {
  const places = useRef<ResizeObserver>(null)
  const fitAgain = useEffectEvent(() => adjust(ref.current as Element))

  useLayoutEffect(() => {
    const refit = () => fitAgain()
    places.current = new ResizeObserver(refit)
    document.fonts.addEventListener('loadingdone', refit)
    return () => {
      places.current!.disconnect()
      document.fonts.removeEventListener('loadingdone', refit)
    }
  }, [])
  useLayoutEffect(() => {
    // Told of the place anew, it answers before the browser paints, when sizes are known: to ask here costs a layout.
    const place = (ref.current as HTMLElement).parentElement!
    places.current!.unobserve(place)
    places.current!.observe(place)
  })
}
