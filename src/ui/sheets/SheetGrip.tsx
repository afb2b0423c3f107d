import { useBottomSheetGestureHandlers } from '@gorhom/bottom-sheet'
import { useMemo } from 'react'
import type { ViewProps } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated from 'react-native-reanimated'

interface SheetGripProps extends ViewProps {
  isDraggable?: boolean
}

/** A part of a sheet that pulls it, however far the sheet's content is scrolled. */
export function SheetGrip({ isDraggable = true, style, ...viewProps }: SheetGripProps) {
  const { handlePanGestureHandler } = useBottomSheetGestureHandlers()
  const { handleOnStart, handleOnChange, handleOnEnd, handleOnFinalize } = handlePanGestureHandler
  const pan = useMemo(
    () =>
      Gesture.Pan()
        .enabled(isDraggable)
        .activeOffsetY([-8, 8]) // points; before the content that may be around it
        .shouldCancelWhenOutside(false)
        .onStart(handleOnStart)
        .onChange(handleOnChange)
        .onEnd(handleOnEnd)
        .onFinalize(handleOnFinalize),
    [isDraggable, handleOnStart, handleOnChange, handleOnEnd, handleOnFinalize],
  )
  return (
    <GestureDetector gesture={pan}>
      <Animated.View {...viewProps} style={[aboveContent, style]} />
    </GestureDetector>
  )
}

const aboveContent = { zIndex: 1 }
