import { useBottomSheetInternal } from '@gorhom/bottom-sheet'
import { createContext, useContext } from 'react'
import { useAnimatedStyle } from 'react-native-reanimated'

/** Whether the scroll areas of a sheet end where its visible part ends. */
export const FitsVisiblePart = createContext(false)

/**
 * Keeps a scroll area within the visible part of its sheet. Everything else keeps its height while the sheet
 * moves: tabs, for one, would be drawn anew in every frame.
 */
export function useVisiblePart() {
  const isFitted = useContext(FitsVisiblePart)
  const { animatedPosition, animatedDetentsState } = useBottomSheetInternal()
  return useAnimatedStyle(() => {
    const { detents = [], highestDetentPosition = 0 } = animatedDetentsState.value
    const lowest = detents[0] ?? highestDetentPosition
    const hidden = Math.min(animatedPosition.value, lowest) - highestDetentPosition
    return { flex: 1, marginBottom: isFitted ? Math.max(0, hidden) : 0 }
  }, [isFitted])
}
