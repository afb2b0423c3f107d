import {
  type GestureEventsHandlersHookType,
  useBottomSheetInternal,
  useGestureEventsHandlersDefault,
} from '@gorhom/bottom-sheet'
import { useMemo } from 'react'
import { useSharedValue } from 'react-native-reanimated'

type GestureHandler = ReturnType<GestureEventsHandlersHookType>['handleOnEnd']

/**
 * On phones the sheet's component takes from a drag what the content was last scrolled by. Below its highest place
 * a sheet does not scroll: it would fly up instead.
 */
export const useDragHandlers: GestureEventsHandlersHookType = () => {
  const {
    handleOnStart: start,
    handleOnChange: change,
    handleOnEnd: end,
    handleOnFinalize,
  } = useGestureEventsHandlersDefault()
  const { animatedPosition, animatedDetentsState, animatedScrollableState } = useBottomSheetInternal()
  const beganLow = useSharedValue(false)

  return useMemo(() => {
    // The content tells of its place whenever it is touched, also in the middle of a drag.
    const forgetScroll = () => {
      'worklet'
      if (!beganLow.value || !animatedScrollableState.get().contentOffsetY) return
      animatedScrollableState.set(state => ({ ...state, contentOffsetY: 0 }))
    }
    const handleOnStart: GestureHandler = (source, event) => {
      'worklet'
      beganLow.value = animatedPosition.get() > (animatedDetentsState.get().highestDetentPosition ?? 0)
      forgetScroll()
      start(source, event)
    }
    const handleOnChange: GestureHandler = (source, event) => {
      'worklet'
      forgetScroll()
      change(source, event)
    }
    const handleOnEnd: GestureHandler = (source, event) => {
      'worklet'
      forgetScroll()
      end(source, event)
    }
    return { handleOnStart, handleOnChange, handleOnEnd, handleOnFinalize }
  }, [
    start,
    change,
    end,
    handleOnFinalize,
    animatedPosition,
    animatedDetentsState,
    animatedScrollableState,
    beganLow,
  ])
}
