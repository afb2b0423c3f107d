import { useRef } from 'react'

/** Makes a list ask for further rows at its end, but not before the user has scrolled. */
export function useFurtherRows(count: number, loadFurther: () => void) {
  const { current: scrolling } = useRef({ hasBegun: false, isEndNear: false, askedAt: -1 })

  // What shows below the rows changes their length, which a list takes for a new end.
  function ask() {
    if (scrolling.askedAt === count) return
    scrolling.askedAt = count
    loadFurther()
  }

  return {
    onEndReachedThreshold: 0.5,
    onEndReached() {
      scrolling.isEndNear = true
      if (scrolling.hasBegun) ask()
    },
    onScrollBeginDrag() {
      const isFirst = !scrolling.hasBegun
      scrolling.hasBegun = true
      scrolling.askedAt = -1
      // The list has told of a near end already, and will not do so again.
      if (isFirst && scrolling.isEndNear) ask()
    },
  }
}
