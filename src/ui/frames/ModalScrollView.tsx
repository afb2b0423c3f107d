import type { ScrollViewProps } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { Flex } from '@/ui/layout/Flex'
import { isIOS } from '@/ui/screen'
import { FrameScrollView } from './FrameScrollView'

/** Scrolls the padded content of a full-screen modal. */
export const ModalScrollView = ({ contentContainerStyle, children, ...scrollProps }: ScrollViewProps) => (
  <FrameScrollView
    {...scrollProps}
    contentContainerStyle={[styles.content, styles.aboveHomeBar, contentContainerStyle]}
  >
    <Flex p="$4" grow={1}>
      {children}
    </Flex>
  </FrameScrollView>
)

/** Scrolls the content of a floating modal, which brings its own padding. */
export const FloatingModalScrollView = ({
  contentContainerStyle,
  children,
  ...scrollProps
}: ScrollViewProps) => (
  <FrameScrollView
    {...scrollProps}
    contentContainerStyle={[styles.content, styles.wide, contentContainerStyle]}
  >
    <Flex grow={1}>{children}</Flex>
  </FrameScrollView>
)

// The modal brings the ground: phones would leave the colour of this content as it is when the theme changes.
const styles = StyleSheet.create((_, runtime) => ({
  content: { minHeight: '100%' },
  aboveHomeBar: { paddingBottom: isIOS ? runtime.insets.bottom : 0 },
  wide: { width: '100%' },
}))
