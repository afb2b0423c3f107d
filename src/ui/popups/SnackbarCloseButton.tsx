import { Pressable } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { t } from '@/i18n/i18n'
import { hitSlop, touchArea } from '@/ui/buttons/touchArea'
import type { IconComponent } from '@/ui/icons/glyph'
import { Close } from '@/ui/icons/icons'

interface SnackbarCloseButtonProps {
  disabled?: boolean
  icon?: IconComponent
  onPress?(): void
}

const size = 40

export function SnackbarCloseButton({
  disabled = false,
  icon: Glyph = Close,
  onPress,
}: SnackbarCloseButtonProps) {
  const { colors } = useUnistyles().theme
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('close')}
      disabled={disabled}
      hitSlop={hitSlop(size)}
      onPress={onPress}
      style={({ pressed }) => [styles.area, pressed && !disabled && styles.pressed]}
    >
      <Glyph width={24} height={24} color={disabled ? colors.stroke.strong : colors.light} />
    </Pressable>
  )
}

const styles = StyleSheet.create(({ colors, spacing }) => ({
  area: {
    ...touchArea,
    alignItems: 'center',
    justifyContent: 'center',
    width: size,
    height: size,
    borderRadius: spacing.$6,
  },
  pressed: { backgroundColor: colors.stroke.strong },
}))
