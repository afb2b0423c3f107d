/*
 * Draws a small rounded button with an optional icon on each side of its label. chipType supplies
 * default icons through two tables, which leadingIcon and trailingIcon override, and the icons
 * found then decide the padding on each side. Colour goes by disabled first and active second. The
 * caller's press props are spread last, so a style or hitSlop among them replaces the chip's own.
 */
import type { ReactNode } from 'react'
import { Pressable, type PressableProps, View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import type { IconComponent } from '@/ui/icons/glyph'
import { Add, Check, Close, Expand } from '@/ui/icons/icons'
import { Type } from '@/ui/text/Type'
import type { Named } from './named'
import { switched } from './switched'
import { hitSlop, touchArea } from './touchArea'

type ChipType = 'default' | 'add' | 'check' | 'remove' | 'drop-down'

interface ChipBasics extends Omit<PressableProps, 'children' | 'disabled' | 'accessibilityLabel'> {
  accessibilityLabel?: string
  children?: ReactNode
  chipType?: ChipType
  active?: boolean
  disabled?: boolean
  leadingIcon?: IconComponent
  trailingIcon?: IconComponent
}

type ChipProps = ChipBasics & Named

const ICON_SIZE = 16
const HEIGHT = 32

export function Chip({
  children,
  chipType = 'default',
  active = false,
  disabled = false,
  leadingIcon,
  trailingIcon,
  ...pressProps
}: ChipProps) {
  const { colors } = useUnistyles().theme
  const color = disabled ? colors.stroke.weak : active ? colors.primary.$100 : colors.text.strong
  // A given icon wins over the table, and 'default' has no icon in either table.
  const Leading = leadingIcon ?? leadingIcons(active)[chipType]
  const Trailing = trailingIcon ?? trailingIcons[chipType]
  // A chip without a label is treated as if an icon came after, so a lone leading icon gets the
  // same padding on both sides.
  const area = styles.area(!!Leading, !!Trailing || !children)
  return (
    <View style={[styles.shape, active && !disabled && styles.active]}>
      <Pressable
        accessibilityRole="button"
        {...switched(active)}
        disabled={disabled}
        hitSlop={hitSlop(HEIGHT)}
        style={({ pressed }) => [area, pressed && !disabled && styles.pressed]}
        {...pressProps}
      >
        {Leading && <Leading width={ICON_SIZE} height={ICON_SIZE} color={color} />}
        {!!children && (
          <Type typography="text.b2" color={color} numberOfLines={1} style={styles.label}>
            {children}
          </Type>
        )}
        {Trailing && <Trailing width={ICON_SIZE} height={ICON_SIZE} color={color} />}
      </Pressable>
    </View>
  )
}

type Icons = Partial<Record<ChipType, IconComponent>>
/**
 * The check mark shows only while the chip is active, so a 'check' chip grows wider as it is
 * switched on.
 */
const leadingIcons = (active: boolean): Icons => ({ add: Add, check: active ? Check : undefined })
const trailingIcons: Icons = { remove: Close, 'drop-down': Expand }

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  shape: { borderRadius: radius.chip, backgroundColor: colors.fill },
  active: { backgroundColor: colors.primary.$20 },
  // An icon of 16 with 6 above and below makes 28, so minHeight is what brings a chip without a
  // label to 32.
  area: (iconBefore: boolean, iconAfter: boolean) => ({
    ...touchArea,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: HEIGHT,
    borderRadius: radius.chip,
    paddingLeft: iconBefore ? spacing.$2 : 12,
    paddingRight: iconAfter ? spacing.$2 : 12,
    paddingVertical: 6,
  }),
  pressed: { backgroundColor: colors.primary.$20 },
  label: { flexShrink: 1 },
}))
