import { useEffect } from 'react'
import { type SharedValue, withTiming } from 'react-native-reanimated'

interface MainBottomSheetProps {
  animatedIndex: SharedValue<number> // -1 closed, 0 at its first stop
  initialState: 'open' | 'close'
  onGoToBookmarks(): void
  onGoToFlightFeed(): void
}

/** The map's main menu. The buttons over the map slide with it. */
export function MainBottomSheet({ animatedIndex, initialState }: MainBottomSheetProps) {
  useEffect(() => {
    animatedIndex.value = withTiming(initialState === 'open' ? 0 : -1, { duration: 250 })
  }, [animatedIndex, initialState])
  return null
}
