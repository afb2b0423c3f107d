import type { ScrollViewProps } from 'react-native'
import { ScrollView } from '@/platform/scroll'
import { useFrameScroll } from './frameScroll'
import { useKeyboardRoom } from './useKeyboardRoom'

/** Lets the frame's top bar cast its shadow while the content is scrolled. */
export function FrameScrollView({ onScroll, style, contentContainerStyle, ...scrollProps }: ScrollViewProps) {
  const room = useKeyboardRoom()
  return (
    <ScrollView
      scrollEventThrottle={16}
      // A tap beside the keyboard counts; else the first one would only close it.
      keyboardShouldPersistTaps="handled"
      {...room}
      {...scrollProps}
      onScroll={useFrameScroll(onScroll)}
      style={[style, room.style]}
      contentContainerStyle={[contentContainerStyle, room.contentContainerStyle]}
    />
  )
}
