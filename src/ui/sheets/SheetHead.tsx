import {
  type BottomSheetHandleProps,
  useBottomSheetGestureHandlers,
  useBottomSheetInternal,
} from '@gorhom/bottom-sheet'
import { type ComponentType, useMemo } from 'react'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated from 'react-native-reanimated'

interface SheetHeadProps {
  component: ComponentType<BottomSheetHandleProps>
  isDraggable: boolean
}

/**
 * The part by which a sheet is pulled. The sheet's own component would put it behind the content, where the
 * keyboard and screen readers come to the title and its buttons last.
 */
export function SheetHead({ component: Head, isDraggable }: SheetHeadProps) {
  const { animatedIndex, animatedPosition } = useBottomSheetInternal()
  const { handlePanGestureHandler } = useBottomSheetGestureHandlers()
  const { handleOnStart, handleOnChange, handleOnEnd, handleOnFinalize } = handlePanGestureHandler
  const pan = useMemo(
    () =>
      Gesture.Pan()
        .enabled(isDraggable)
        .shouldCancelWhenOutside(false)
        .onStart(handleOnStart)
        .onChange(handleOnChange)
        .onEnd(handleOnEnd)
        .onFinalize(handleOnFinalize),
    [isDraggable, handleOnStart, handleOnChange, handleOnEnd, handleOnFinalize],
  )
  return (
    <GestureDetector gesture={pan}>
      <Animated.View style={aboveContent}>
        <Head animatedIndex={animatedIndex} animatedPosition={animatedPosition} />
      </Animated.View>
    </GestureDetector>
  )
}

const aboveContent = { zIndex: 1 }
