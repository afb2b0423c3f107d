/*
 * Puts the sheet library's scroll view into an animated box styled by useVisiblePart. An inner
 * view carries the caller's content style and the room at the lower edge.
 */
import { BottomSheetScrollView as SystemScrollView } from '@gorhom/bottom-sheet'
import type { ComponentProps } from 'react'
import { type ScrollViewProps, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { StyleSheet } from 'react-native-unistyles'
import { isIOS } from '@/ui/screen'
import { useForgottenScroll } from './useForgottenScroll'
import { useVisiblePart } from './visiblePart'

type SystemProps = ComponentProps<typeof SystemScrollView>

interface BottomSheetScrollViewProps extends ScrollViewProps {
  /**
   * Travels with the other scroll props to the library's scroll view, not to the box around it.
   */
  ref?: SystemProps['ref']
  /** Lets short content fill the sheet. */
  grows?: boolean
}

/** Scrolls the content of a sheet. */
export function BottomSheetScrollView({
  contentContainerStyle,
  grows = false,
  children,
  ...scrollProps
}: BottomSheetScrollViewProps) {
  useForgottenScroll()
  return (
    <Animated.View style={useVisiblePart()}>
      <SystemScrollView {...(scrollProps as SystemProps)} contentContainerStyle={grows && grow}>
        <View style={[styles.content, contentContainerStyle, grows && grow]}>{children}</View>
      </SystemScrollView>
    </Animated.View>
  )
}

/**
 * Set on the content container and the view inside it: on the container alone, the inner view
 * would still end with its content.
 */
const grow = { flexGrow: 1 }

const styles = StyleSheet.create((_theme, runtime) => ({
  content: { paddingBottom: isIOS ? runtime.insets.bottom : 1 },
}))
