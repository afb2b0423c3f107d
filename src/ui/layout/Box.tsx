/*
 * Draws a `View` with a border, round corners and a background from the theme. The caller's
 * `style` stands after the box's own, so it can override each part, even the clipping of the
 * content.
 */
import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import type { ShadowStep } from '@/ui/theme/theme'

interface BoxProps {
  children?: ReactNode
  shadow?: ShadowStep
  style?: StyleProp<ViewStyle>
}

export function Box({ children, shadow, style }: BoxProps) {
  return <View style={[styles.box(shadow), style]}>{children}</View>
}

const styles = StyleSheet.create(theme => ({
  // Without a step the spread gets undefined and adds nothing.
  box: (shadow?: ShadowStep) => ({
    borderWidth: 1,
    borderColor: theme.colors.stroke.weak,
    borderRadius: theme.radius.box,
    backgroundColor: theme.colors.background,
    overflow: 'hidden',
    ...(shadow && theme.shadows[shadow]),
  }),
}))
