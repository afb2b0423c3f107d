/*
 * Draws a round icon button whose press area is larger than the disc that is seen. Whether it is
 * pressed, disabled or transparent decides the disc's ground. The remaining props are spread last,
 * so a caller's `style` or `hitSlop` replaces the default.
 */
import type { Ref } from 'react'
import { Pressable, type PressableProps, View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import type { IconComponent } from '@/ui/icons/glyph'
import { Close } from '@/ui/icons/icons'
import { roundArea } from './touchArea'

/**
 * `width` and `height` size the glyph; the rest goes to the disc around it, after the disc's own
 * styles, and so wins.
 */
interface IconStyle {
  width?: number
  height?: number
  padding?: number
  borderRadius?: number
}

interface InlineButtonProps extends Omit<PressableProps, 'children' | 'disabled'> {
  accessibilityLabel: string
  icon?: IconComponent
  transparent?: boolean
  iconStyle?: IconStyle
  disabled?: boolean
  ref?: Ref<View>
}

/** Stands inside an input field. */
export function InlineButton({
  icon: Glyph = Close,
  transparent = false,
  iconStyle: { width = 20, height = 20, ...disc } = {},
  disabled = false,
  ...pressProps
}: InlineButtonProps) {
  const { colors } = useUnistyles().theme
  const iconColor = disabled || transparent ? colors.text.weak : colors.text.strong
  return (
    <Pressable accessibilityRole="button" disabled={disabled} hitSlop={2} style={styles.area} {...pressProps}>
      {({ pressed }) => (
        <View
          style={[
            styles.disc,
            !transparent && (disabled ? styles.strong : styles.weak),
            pressed && !disabled && styles.strong,
            disc,
          ]}
        >
          <Glyph width={width} height={height} color={iconColor} />
        </View>
      )}
    </Pressable>
  )
}

/**
 * The area of 40 and a slop of 2 on each side make 44, while the disc measures 20 + 2 * 2 = 24 by
 * default.
 */
const styles = StyleSheet.create(({ colors, spacing }) => ({
  area: roundArea(40),
  disc: { padding: 2, borderRadius: spacing.$6 },
  weak: { backgroundColor: colors.stroke.weak },
  strong: { backgroundColor: colors.stroke.strong },
}))
