import { isValidElement, type ReactNode, type Ref } from 'react'
import { Pressable, type View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { B1 } from '@/ui/text/Type'
import { type ColorPath, colorToHexCode } from '@/ui/theme/colors'
import type { MenuAction } from './menuAction'

type Align = 'start' | 'center' | 'end' | 'space-between'
type Size = 'md' | 'lg'

interface ContextualMenuOptionProps extends Pick<MenuAction, 'icon' | 'color' | 'disabled'> {
  children?: ReactNode
  onPress?(): void
  align?: Align
  size?: Size
  ref?: Ref<View>
}

/** A row of a menu. */
export function ContextualMenuOption({
  children,
  icon: Glyph,
  color = 'text.weak',
  disabled = false,
  align = 'start',
  size = 'md',
  onPress,
  ref,
}: ContextualMenuOptionProps) {
  const { colors } = useUnistyles().theme
  const shownColor: ColorPath = disabled ? 'stroke.weak' : color
  return (
    <Pressable
      ref={ref}
      role="menuitem"
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [
        styles.option(align, size),
        pressed && styles.pressed,
        disabled && styles.disabled,
      ]}
    >
      {isValidElement(Glyph)
        ? Glyph
        : Glyph && <Glyph width={24} height={24} color={colorToHexCode(colors, shownColor)} />}
      <B1 color={shownColor} style={styles.label}>
        {children}
      </B1>
    </Pressable>
  )
}

const justify = {
  start: 'flex-start',
  center: 'center',
  end: 'flex-end',
  'space-between': 'space-between',
} as const

const styles = StyleSheet.create(({ colors, spacing }) => ({
  option: (align: Align, size: Size) => ({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: justify[align],
    gap: spacing.$3,
    minHeight: size === 'lg' ? 48 : 40,
    paddingHorizontal: spacing.$3,
    overflow: 'hidden',
  }),
  pressed: { backgroundColor: colors.foreground.$15 },
  disabled: { backgroundColor: colors.fill },
  label: { flexShrink: 1 },
}))
