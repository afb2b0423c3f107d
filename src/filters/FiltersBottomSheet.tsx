import type { SharedValue } from 'react-native-reanimated'

export interface FiltersBottomSheetProps {
  animatedIndex: SharedValue<number>
}

/** The filters of the map. */
export function FiltersBottomSheet(_props: FiltersBottomSheetProps) {
  return null
}
