import { BottomSheetScrollView as SystemScrollView } from '@gorhom/bottom-sheet'
import type { ComponentProps } from 'react'
import { type ScrollViewProps, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { StyleSheet } from 'react-native-unistyles'
import { isIOS } from '@/ui/screen'
import { useVisiblePart } from './visiblePart'

type SystemProps = ComponentProps<typeof SystemScrollView>

interface BottomSheetScrollViewProps extends ScrollViewProps {
  ref?: SystemProps['ref']
}

/** Scrolls the content of a sheet. */
export function BottomSheetScrollView({
  contentContainerStyle,
  children,
  ...scrollProps
}: BottomSheetScrollViewProps) {
  return (
    <Animated.View style={useVisiblePart()}>
      <SystemScrollView {...(scrollProps as SystemProps)}>
        <View style={[styles.content, contentContainerStyle]}>{children}</View>
      </SystemScrollView>
    </Animated.View>
  )
}

/** The same with content that fills the sheet when it is short. */
export function ScrollableBottomSheetScrollView({
  contentContainerStyle,
  children,
  ...scrollProps
}: BottomSheetScrollViewProps) {
  return (
    <Animated.View style={useVisiblePart()}>
      <SystemScrollView {...(scrollProps as SystemProps)} contentContainerStyle={grow}>
        <View style={[styles.content, contentContainerStyle, grow]}>{children}</View>
      </SystemScrollView>
    </Animated.View>
  )
}

const grow = { flexGrow: 1 }

const styles = StyleSheet.create((_theme, runtime) => ({
  content: { paddingBottom: isIOS ? runtime.insets.bottom : 1 },
}))
