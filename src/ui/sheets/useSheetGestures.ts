import {
  ANIMATION_SOURCE,
  type GestureEventsHandlersHookType,
  useBottomSheetInternal,
} from '@gorhom/bottom-sheet'
import { useCallback } from 'react'
import { useSharedValue } from 'react-native-reanimated'
import { useDragHandlers } from './useDragHandlers'

type GestureHandler = ReturnType<GestureEventsHandlersHookType>['handleOnEnd']

const REST = 100 // milliseconds without a move

/** A busy browser hears late of what the finger did, but also when it did it. */
function inputTime() {
  'worklet'
  const { event } = globalThis as { event?: { timeStamp: number } }
  return event?.timeStamp ?? Date.now()
}

/**
 * Browsers report the speed of the last move even when the finger has come to rest since: it would fling the sheet.
 * And a sheet that the finger has carried all the way has nowhere to glide: its component would take it to be where
 * the finger took it up.
 */
export const useSheetGestures: GestureEventsHandlersHookType = () => {
  const { handleOnChange, handleOnEnd, ...others } = useDragHandlers()
  const { animatedPosition, animatedDetentsState, animatedAnimationState, animateToPosition } =
    useBottomSheetInternal()
  const lastMove = useSharedValue(0)

  const change: GestureHandler = useCallback(
    (source, event) => {
      'worklet'
      lastMove.value = inputTime()
      handleOnChange(source, event)
    },
    [handleOnChange, lastMove],
  )
  const end: GestureHandler = useCallback(
    (source, event) => {
      'worklet'
      const hasRested = inputTime() - lastMove.value > REST
      handleOnEnd(source, hasRested ? { ...event, velocityY: 0 } : event)

      const place = animatedPosition.get()
      const { detents = [], closedDetentPosition } = animatedDetentsState.get()
      const isGliding = animatedAnimationState.get().nextIndex !== undefined
      if (isGliding || ![...detents, closedDetentPosition].includes(place)) return
      animatedPosition.set(place + 0.01) // it would not go to where it is
      animateToPosition(place, ANIMATION_SOURCE.GESTURE, 0, { duration: 0 })
    },
    [
      handleOnEnd,
      lastMove,
      animatedPosition,
      animatedDetentsState,
      animatedAnimationState,
      animateToPosition,
    ],
  )
  return { ...others, handleOnChange: change, handleOnEnd: end }
}
