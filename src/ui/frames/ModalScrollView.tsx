import type { ScrollViewProps } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { ScrollView } from '@/platform/scroll'
import { Flex } from '@/ui/layout/Flex'
import { isIOS } from '@/ui/screen'
import { useFrameScroll } from './frameScroll'

/** Scrolls the padded content of a full-screen modal. */
export function ModalScrollView({
  onScroll,
  contentContainerStyle,
  children,
  ...scrollProps
}: ScrollViewProps) {
  return (
    <ScrollView
      scrollEventThrottle={16}
      {...scrollProps}
      onScroll={useFrameScroll(onScroll)}
      contentContainerStyle={[styles.content, styles.aboveHomeBar, contentContainerStyle]}
    >
      <Flex p="$4" grow={1}>
        {children}
      </Flex>
    </ScrollView>
  )
}

/** Scrolls the content of a floating modal, which brings its own padding. */
export function FloatingModalScrollView({
  onScroll,
  contentContainerStyle,
  children,
  ...scrollProps
}: ScrollViewProps) {
  return (
    <ScrollView
      scrollEventThrottle={16}
      {...scrollProps}
      onScroll={useFrameScroll(onScroll)}
      contentContainerStyle={[styles.content, styles.wide, contentContainerStyle]}
    >
      <Flex grow={1}>{children}</Flex>
    </ScrollView>
  )
}

const styles = StyleSheet.create((theme, runtime) => ({
  content: { minHeight: '100%', backgroundColor: theme.colors.background },
  aboveHomeBar: { paddingBottom: isIOS ? runtime.insets.bottom : 0 },
  wide: { width: '100%' },
}))
