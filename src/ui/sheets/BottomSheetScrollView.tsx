import { BottomSheetScrollView as SystemScrollView } from '@gorhom/bottom-sheet'
import type { ComponentProps } from 'react'
import { type ScrollViewProps, View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { isIOS } from '@/ui/screen'

type SystemProps = ComponentProps<typeof SystemScrollView>

export interface BottomSheetScrollViewProps extends ScrollViewProps {
  ref?: SystemProps['ref']
}

/** Scrolls the content of a sheet. */
export function BottomSheetScrollView({
  contentContainerStyle,
  children,
  ...scrollProps
}: BottomSheetScrollViewProps) {
  return (
    <SystemScrollView {...(scrollProps as SystemProps)}>
      <View style={[styles.content, contentContainerStyle]}>{children}</View>
    </SystemScrollView>
  )
}

/** The same with content that fills the sheet when it is short. */
export function ScrollableBottomSheetScrollView({
  contentContainerStyle,
  children,
  ...scrollProps
}: BottomSheetScrollViewProps) {
  return (
    <SystemScrollView {...(scrollProps as SystemProps)} contentContainerStyle={grow}>
      <View style={[styles.content, contentContainerStyle, grow]}>{children}</View>
    </SystemScrollView>
  )
}

const grow = { flexGrow: 1 }

const styles = StyleSheet.create((_theme, runtime) => ({
  content: { paddingBottom: isIOS ? runtime.insets.bottom : 1 },
}))
