/*
 * Draws a box that is one large press area, with room beside it for buttons of its own. The press
 * props go to the inner `Pressable`, except for the long press, which `holding` turns into props.
 */
import type { ReactNode } from 'react'
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { holding } from '@/platform/holding'
import { Box } from './Box'
import { Flex } from './Flex'

interface PressableBoxProps extends Omit<PressableProps, 'style' | 'children' | 'onLongPress'> {
  children?: ReactNode
  /** Opens more about the box. */
  onLongPress?(): void
  style?: StyleProp<ViewStyle>
  /** Buttons of the box itself. They stand beside its press area: none may lie within another. */
  buttons?: ReactNode
}

/**
 * The order of the spreads matters: the caller may replace the role, and the props from `holding`
 * win over both. `style` goes to the press area, not to the frame. The tint needs an `onPress`, so
 * a box with only a long press does not show it.
 */
export function PressableBox({ children, style, buttons, onLongPress, ...props }: PressableBoxProps) {
  return (
    <Box>
      <Flex row align="center">
        <Pressable
          accessibilityRole="button"
          {...props}
          {...(onLongPress && holding.props(onLongPress))}
          style={({ pressed }) => [styles.area, pressed && props.onPress && styles.pressed, style]}
        >
          {children}
        </Pressable>
        {!!buttons && (
          <Flex row align="center" gap="$2" pr="$2">
            {buttons}
          </Flex>
        )}
      </Flex>
    </Box>
  )
}

/**
 * The area grows and shrinks to the width that the buttons leave.
 */
const styles = StyleSheet.create(theme => ({
  area: { flexGrow: 1, flexShrink: 1, padding: theme.spacing.$2, borderRadius: theme.radius.box },
  pressed: { backgroundColor: theme.colors.gray.$15 },
}))
