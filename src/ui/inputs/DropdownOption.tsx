import { isValidElement, type ReactNode, type Ref } from 'react'
import { Pressable, type View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import type { MenuAction } from '@/ui/menus/menuAction'
import { B1 } from '@/ui/text/Type'
import { type ColorPath, colorToHexCode } from '@/ui/theme/colors'

type Align = 'start' | 'center' | 'end' | 'space-between'
type Size = 'md' | 'lg'

interface DropdownOptionProps extends Pick<MenuAction, 'icon' | 'disabled'> {
  children?: ReactNode
  onPress?(): void
  align?: Align
  size?: Size
  ref?: Ref<View>
}

/** A row of the menu of a `Dropdown`. */
export function DropdownOption({
  children,
  icon,
  disabled = false,
  align = 'start',
  size = 'md',
  onPress,
  ref,
}: DropdownOptionProps) {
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
      {({ pressed }) => (
        <>
          <DropdownIcon icon={icon} color={disabled ? 'stroke.weak' : 'text.weak'} />
          <B1 color={disabled ? 'stroke.weak' : pressed ? 'primary' : 'text.weak'} style={{ flexShrink: 1 }}>
            {children}
          </B1>
        </>
      )}
    </Pressable>
  )
}

export function DropdownIcon({ icon: Glyph, color }: { icon: MenuAction['icon']; color: ColorPath }) {
  const { colors } = useUnistyles().theme
  if (!Glyph || isValidElement(Glyph)) return Glyph
  return <Glyph width={24} height={24} color={colorToHexCode(colors, color)} />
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
    paddingVertical: spacing.$2,
    overflow: 'hidden',
  }),
  pressed: { backgroundColor: colors.primary.$5 },
  disabled: { backgroundColor: colors.fill },
}))
