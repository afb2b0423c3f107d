import { type GestureEventsHandlersHookType, useGestureEventsHandlersDefault } from '@gorhom/bottom-sheet'
import { useCallback } from 'react'
import { useSharedValue } from 'react-native-reanimated'

type GestureHandler = ReturnType<GestureEventsHandlersHookType>['handleOnEnd']

const REST = 100 // milliseconds without a move

/** A busy browser hears late of what the finger did, but also when it did it. */
function inputTime() {
  'worklet'
  const { event } = globalThis as { event?: { timeStamp: number } }
  return event?.timeStamp ?? Date.now()
}

/** Browsers report the speed of the last move even when the finger has come to rest since: it would fling the sheet. */
export const useSheetGestures: GestureEventsHandlersHookType = () => {
  const { handleOnChange, handleOnEnd, ...others } = useGestureEventsHandlersDefault()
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
    },
    [handleOnEnd, lastMove],
  )
  return { ...others, handleOnChange: change, handleOnEnd: end }
}
