/*
 * Draws a round button that holds an icon and no text. The size sets the area and, through
 * hitSlop, the reach around it, while iconSize stands apart and does not follow it.
 */
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import type { IconComponent } from '@/ui/icons/glyph'
import { Close } from '@/ui/icons/icons'
import { hitSlop, roundArea } from './touchArea'

interface IconButtonProps extends Pick<PressableProps, 'onPress' | 'testID'> {
  /**
   * Required, since there is no text for a screen reader to read; it reaches the Pressable with
   * the rest of pressProps.
   */
  accessibilityLabel: string
  icon?: IconComponent
  size?: number
  iconSize?: number
  /**
   * False hides the disc at rest, but it still shows while the button is pressed or disabled.
   */
  withBackgroundColor?: boolean
  disabled?: boolean
  /**
   * Comes last, so a background given here also covers the pressed colour.
   */
  style?: StyleProp<ViewStyle>
}

export function IconButton({
  icon: Glyph = Close,
  size = 32,
  iconSize = 24,
  withBackgroundColor = true,
  disabled = false,
  style,
  ...pressProps
}: IconButtonProps) {
  const { colors } = useUnistyles().theme
  return (
    <Pressable
      {...pressProps}
      accessibilityRole="button"
      disabled={disabled}
      hitSlop={hitSlop(size)}
      style={({ pressed }) => [
        styles.area(size),
        (withBackgroundColor || disabled) && styles.disc,
        pressed && !disabled && styles.pressed,
        style,
      ]}
    >
      <Glyph width={iconSize} height={iconSize} color={disabled ? colors.stroke.weak : colors.text.strong} />
    </Pressable>
  )
}

const styles = StyleSheet.create(({ colors }) => ({
  area: roundArea,
  disc: { backgroundColor: colors.fill },
  pressed: { backgroundColor: colors.stroke.weak },
}))
