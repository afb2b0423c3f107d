import type { ScrollViewProps } from 'react-native'
import { ScrollView } from '@/platform/scroll'
import { useFrameScroll } from './frameScroll'

/** Lets the frame's top bar cast its shadow while the content is scrolled. */
export const FrameScrollView = ({ onScroll, ...scrollProps }: ScrollViewProps) => (
  <ScrollView
    scrollEventThrottle={16}
    // A tap beside the keyboard counts; else the first one would only close it.
    keyboardShouldPersistTaps="handled"
    {...scrollProps}
    onScroll={useFrameScroll(onScroll)}
  />
)
