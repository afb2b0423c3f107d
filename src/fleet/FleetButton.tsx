/*
 * Draws the fleet's text button with an optional icon, in colours worked out from its disabled and
 * destructive flags.
 */
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native'
import { Text } from '@/platform/text'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { commonStyles } from '@/ui/alwaysLight/styles'
import type { IconComponent } from '@/ui/icons/glyph'

interface FleetButtonProps {
  /**
   * A plain string, as it goes into a single-line Text and is cut off when too long.
   */
  children: string
  icon?: IconComponent
  isDestructive?: boolean
  disabled?: boolean
  onPress(): void
  style?: StyleProp<ViewStyle>
}

/** Looks like the buttons of the flights in the fleet's list. */
export function FleetButton({
  children,
  icon: Glyph,
  isDestructive = false,
  disabled = false,
  onPress,
  style,
}: FleetButtonProps) {
  // Disabled wins over destructive for the ground: a button that is both is white on dark grey,
  // not on the error colour. The icon shares the text's colour.
  const color = disabled || isDestructive ? fixedPalette.white : fixedPalette.secondaryBlack
  const ground = isDestructive ? fixedPalette.error : fixedPalette.primary
  return (
    <TouchableOpacity
      accessibilityRole="button"
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, { backgroundColor: disabled ? fixedPalette.darkGray : ground }, style]}
    >
      {Glyph && <Glyph width={18} height={18} color={color} />}
      <Text numberOfLines={1} style={[commonStyles.saveButtonText, styles.label, { color }]}>
        {children}
      </Text>
    </TouchableOpacity>
  )
}

/**
 * The label clears the horizontal padding for the shared text style, as the button has its own.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 40,
    paddingHorizontal: 16,
  },
  label: { paddingHorizontal: 0 },
})
