/*
 * Draws a round icon button: an outer view carries the diameter and the ground colour, and a
 * Pressable fills it and lays its pressed colour on top. `switched` adds nothing while `active` is
 * undefined, so a plain button is not announced as one that switches something.
 */
import { isValidElement, type ReactElement } from 'react'
import { Pressable, type PressableProps, View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import type { IconComponent } from '@/ui/icons/glyph'
import { switched } from './switched'
import { hitSlop, touchArea } from './touchArea'

interface TopBarButtonProps extends Pick<PressableProps, 'onPress' | 'testID'> {
  icon: IconComponent | ReactElement
  accessibilityLabel: string
  color?: 'default' | 'primary'
  size?: 'sm' | 'md'
  /** Of a button that switches something on and off. */
  active?: boolean
  disabled?: boolean
}

/**
 * `hitSlop` brings both sizes to 44: (44 - 24) / 2 = 10 on each side, and (44 - 32) / 2 = 6.
 */
const diameters = { sm: 24, md: 32 }

export function TopBarButton({
  icon: Glyph,
  color = 'default',
  size = 'md',
  active,
  disabled = false,
  ...pressProps
}: TopBarButtonProps) {
  const { colors } = useUnistyles().theme
  const diameter = diameters[size]
  // Being disabled outranks `color`, here and in the disc's ground. This colour reaches only an
  // icon given as a component; a ready element keeps its own size and colour.
  const iconColor = disabled || color === 'primary' ? colors.background : colors.text.strong
  return (
    <View style={styles.disc(diameter, disabled ? 'disabled' : color)}>
      <Pressable
        {...pressProps}
        {...switched(active)}
        accessibilityRole="button"
        disabled={disabled}
        hitSlop={hitSlop(diameter)}
        style={({ pressed }) => [styles.area, pressed && !disabled && styles.pressed]}
      >
        {isValidElement(Glyph) ? Glyph : <Glyph width={20} height={20} color={iconColor} />}
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create(({ colors }) => ({
  disc: (diameter: number, look: 'default' | 'primary' | 'disabled') => ({
    width: diameter,
    height: diameter,
    borderRadius: 16,
    backgroundColor: { default: colors.fill, primary: colors.primary.$100, disabled: colors.stroke.weak }[
      look
    ],
  }),
  area: { ...touchArea, flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 16 },
  pressed: { backgroundColor: colors.gray.$15 },
}))
