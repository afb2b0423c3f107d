import { useRef } from 'react'

/** Makes a list ask for further rows at its end, but not before the user has scrolled. */
export function useFurtherRows(count: number, loadFurther: () => void) {
  const hasScrolled = useRef(false)
  const endOf = useRef(-1) // the number of rows whose end has come near

  return {
    onEndReachedThreshold: 0.5,
    onEndReached() {
      endOf.current = count
      if (hasScrolled.current) loadFurther()
    },
    // A list tells only once that its end is near.
    onScrollBeginDrag() {
      hasScrolled.current = true
      if (endOf.current === count) loadFurther()
    },
  }
}
