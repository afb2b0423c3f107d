import {
  type BottomSheetBackgroundProps,
  type BottomSheetHandleProps,
  useBottomSheetInternal,
} from '@gorhom/bottom-sheet'
import { type ComponentType, createContext, useContext } from 'react'
import type { ViewProps } from 'react-native'
import { useAnimatedReaction } from 'react-native-reanimated'
import { SheetGrip } from './SheetGrip'

interface HeadProps extends Pick<ViewProps, 'onLayout'> {
  Head: ComponentType<BottomSheetHandleProps>
  isDraggable: boolean
}

interface Frame extends Omit<HeadProps, 'Head'> {
  Ground: ComponentType<BottomSheetBackgroundProps>
  Head: HeadProps['Head'] | null
}

export const SheetFrameContext = createContext<Frame>({} as Frame)

/**
 * A sheet's ground with its head, by which it is pulled. As the handle of the sheet's component the head would come
 * after the content, where the keyboard and screen readers find the title and its buttons last.
 */
export function SheetFrame({ style, ...groundProps }: BottomSheetBackgroundProps) {
  const { Ground, Head, ...headProps } = useContext(SheetFrameContext)
  useKeptPlace()
  return (
    <>
      <Ground {...groundProps} style={[style, overEdge]} />
      {Head && <SheetHead Head={Head} {...headProps} />}
    </>
  )
}

/** The sheet's component may leave a sheet where it was when its area changes, such as by a turn of the phone. */
function useKeptPlace() {
  const { animatedDetentsState, animatedPosition, animatedAnimationState } = useBottomSheetInternal()
  useAnimatedReaction(
    () => animatedDetentsState.get(),
    (now, before) => {
      if (!now.closedDetentPosition) return
      const end = before?.closedDetentPosition
      if (!end) {
        // It waits where the window ended when it was made, which may have been turned since.
        const isMoving = animatedAnimationState.get().nextIndex !== undefined
        if (!isMoving) animatedPosition.set(Math.max(animatedPosition.get(), now.closedDetentPosition))
        return
      }
      if (now.closedDetentPosition === end) return
      const places = [...(before.detents ?? []), end]
      const index = places.indexOf(Math.min(animatedPosition.get(), end))
      if (index >= 0) animatedPosition.set(now.detents?.[index] ?? now.closedDetentPosition)
    },
  )
}

function SheetHead({ Head, ...gripProps }: HeadProps) {
  const { animatedIndex, animatedPosition } = useBottomSheetInternal()
  return (
    <SheetGrip {...gripProps} style={atTop}>
      <Head animatedIndex={animatedIndex} animatedPosition={animatedPosition} />
    </SheetGrip>
  )
}

// Parts of a point would leave a gap at the window's lower edge.
const overEdge = { bottom: -8 }
const atTop = { position: 'absolute', top: 0, left: 0, right: 0 } as const
