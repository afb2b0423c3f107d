/*
 * Draws a pressable row with an optional label and icon in one of three looks. The outer frame
 * carries ground and border, while the `Pressable` inside it lays out the content and shows the
 * press. Both take their colours from the look, and `color` changes only the outlined one.
 */
import { isValidElement, type ReactNode } from 'react'
import { Pressable, View } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { alignments } from '@/ui/layout/Flex'
import { B1 } from '@/ui/text/Type'
import type { ColorScale } from '@/ui/theme/colors'
import type { Theme } from '@/ui/theme/theme'
import type { MenuAction } from './menuAction'

type Look = 'filled' | 'outlined' | 'text'
type Align = 'space-between' | 'start' | 'center' | 'end'

interface ActionSheetButtonProps extends Pick<MenuAction, 'icon' | 'disabled'> {
  children?: ReactNode
  onPress?(): void
  style?: Look
  size?: 'md' | 'lg'
  align?: Align
  /**
   * `$100` is the border and `$20` the ground while pressed. The label and the icon do not take
   * it.
   */
  color?: Pick<ColorScale, '$20' | '$100'>
}

/** A row of an action sheet. */
export function ActionSheetButton({
  children,
  icon: Glyph,
  onPress,
  disabled = false,
  style: look = 'filled',
  size = 'lg',
  align = 'space-between',
  color,
}: ActionSheetButtonProps) {
  const { colors } = useUnistyles().theme
  // A disabled filled row has `stroke.weak` as its ground, so its label stays strong: a weak one
  // would vanish in it.
  const labelColor = disabled && look !== 'filled' ? 'stroke.weak' : 'text.strong'
  // Reaches only an icon given as a component; a ready element keeps its own colour.
  const iconColor = labelColor === 'text.strong' ? colors.text.strong : colors.stroke.weak
  return (
    <View style={styles.frame(look, disabled, color)}>
      <Pressable
        accessibilityRole="button"
        disabled={disabled}
        onPress={onPress}
        style={({ pressed }) => [styles.area(align, size), pressed && styles.pressed(look, color)]}
      >
        {children && (
          <B1
            color={labelColor}
            numberOfLines={1}
            decoration={look === 'text' ? 'underline' : undefined}
            style={styles.label}
          >
            {children}
          </B1>
        )}
        {isValidElement(Glyph)
          ? Glyph
          : Glyph && (
              <View style={styles.icon(!!children)}>
                <Glyph width={24} height={24} color={iconColor} />
              </View>
            )}
      </Pressable>
    </View>
  )
}

/**
 * Stands in for a `color` that was left out, with the same two keys.
 */
const plain = ({ colors }: Theme) => ({ $20: colors.gray.$15, $100: colors.fill })

const styles = StyleSheet.create(theme => ({
  frame: (look: Look, disabled: boolean, color = plain(theme)) => ({
    borderRadius: theme.radius.button,
    overflow: 'hidden',
    ...(look === 'filled' && {
      backgroundColor: disabled ? theme.colors.stroke.weak : theme.colors.fill,
    }),
    ...(look === 'outlined' && {
      borderWidth: 1.5,
      borderColor: disabled ? theme.colors.stroke.weak : color.$100,
    }),
  }),
  area: (align: Align, size: 'md' | 'lg') => ({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: alignments[align],
    gap: theme.spacing.$2,
    height: size === 'lg' ? 48 : 40,
    paddingHorizontal: theme.spacing.$4,
    borderRadius: theme.radius.button,
  }),
  // The text look gets no ground at all, so a press does not change how it looks.
  pressed: (look: Look, color = plain(theme)) => ({
    backgroundColor: { filled: theme.colors.gray.$15, outlined: color.$20, text: undefined }[look],
  }),
  label: { flexShrink: 1 },
  // The negative margins let the icon reach into the row's `$4` padding: by `$1` on the right
  // beside a label, by `$2` on both sides when it stands alone.
  icon: (hasLabel: boolean) => ({
    marginVertical: 2,
    ...(hasLabel ? { marginRight: -theme.spacing.$1 } : { marginHorizontal: -theme.spacing.$2 }),
  }),
}))
