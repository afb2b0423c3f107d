import type { SharedValue } from 'react-native-reanimated'

export interface MapOptionsBottomSheetProps {
  animatedIndex: SharedValue<number>
}

/** The options of the map. */
export function MapOptionsBottomSheet(_props: MapOptionsBottomSheetProps) {
  return null
}
