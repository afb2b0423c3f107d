/*
 * Draws a button as a coloured outer View with a Pressable filling it. buttonColors settles the
 * colours from variant and state; the outer View holds the ground, border and height, and the
 * Pressable paints the resting or pressed tint over that. Spinner, icon and label share one
 * colour. The caller's press props go in ahead of the button's own, so they cannot replace its
 * role, hit area or style.
 */
import type { ReactNode } from 'react'
import { Pressable, type PressableProps, type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import type { IconComponent } from '@/ui/icons/glyph'
import { Loader } from '@/ui/images/Loader'
import { alignments } from '@/ui/layout/Flex'
import { raised } from '@/ui/text/raised'
import { Type } from '@/ui/text/Type'
import type { ColorPath, ColorScalePath } from '@/ui/theme/colors'
import type { TypographyPath } from '@/ui/theme/typography'
import { type ButtonVariant, buttonColors } from './buttonColors'
import type { Named } from './named'
import { switched } from './switched'
import { hitSlop, touchArea } from './touchArea'

type Size = 'sm' | 'md' | 'lg'
type Align = 'start' | 'center' | 'end'

interface ButtonBasics extends Pick<PressableProps, 'onPress' | 'testID' | 'accessibilityLabel'> {
  children?: ReactNode
  variant?: ButtonVariant
  size?: Size
  color?: ColorScalePath
  /** Holds in every state, the disabled one included. */
  textColor?: ColorPath
  icon?: IconComponent
  /** Shows a spinner in place of the icon. */
  loading?: boolean
  /** A link in a text. */
  inline?: boolean
  align?: Align
  /** Of a button that switches something on and off. */
  active?: boolean
  /**
   * This alone stops presses; a button that is loading still takes them.
   */
  disabled?: boolean
  style?: StyleProp<ViewStyle>
}

export type ButtonProps = ButtonBasics & Named

const heights: Record<Size, number> = { sm: 32, md: 40, lg: 48 }
const labelStyles: Record<Size, TypographyPath> = { sm: 'text.bt3', md: 'text.bt2', lg: 'text.bt1' }

export function Button({
  children,
  variant = 'filled',
  size = 'md',
  color,
  textColor,
  icon: Glyph,
  loading = false,
  inline = false,
  align = 'center',
  active,
  disabled = false,
  style,
  ...pressProps
}: ButtonProps) {
  const { theme } = useUnistyles()
  const colors = buttonColors(theme, { variant, color, textColor, disabled })
  // An inline button is 24 high whatever its size.
  const height = inline ? 24 : heights[size]
  // An empty string or 0 counts as no label.
  const hasLabel = !!children
  // An icon alone is drawn at 24, except in a small button; beside a label it is 20.
  const iconSize = hasLabel || size === 'sm' ? 20 : 24

  // The caller's style comes after this and can override the height, but hitSlop goes by the
  // height computed above and does not follow.
  const box = {
    height,
    backgroundColor: colors.ground,
    ...(colors.border && { borderWidth: 1.5, borderColor: colors.border }),
  }
  // False for an inline button, which gets no tint. A disabled one keeps the resting colour.
  const tint = (pressed: boolean) =>
    !inline && { backgroundColor: pressed && !disabled ? colors.pressed : colors.resting }

  return (
    <View style={[styles.container(inline), box, style]}>
      <Pressable
        {...pressProps}
        {...switched(active)}
        accessibilityRole="button"
        aria-busy={loading}
        disabled={disabled}
        hitSlop={{ top: hitSlop(height), bottom: hitSlop(height) }}
        style={({ pressed }) => [styles.area(align, inline), tint(pressed)]}
      >
        {(loading || Glyph) && (
          <View style={styles.icon(size, hasLabel, inline)}>
            {loading ? (
              <Loader color={colors.label} size={iconSize} />
            ) : (
              Glyph && <Glyph width={iconSize} height={iconSize} color={colors.label} />
            )}
          </View>
        )}
        {hasLabel && (
          <Type
            typography={labelStyles[size]}
            color={colors.label}
            transform="capitalize"
            decoration={inline || variant === 'text' ? 'underline' : undefined}
            numberOfLines={1}
            adjustsFontSizeToFit
            style={styles.label}
          >
            {children}
          </Type>
        )}
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create(({ spacing, radius }) => ({
  container: (inline: boolean) => ({ borderRadius: inline ? 0 : radius.button }),
  // The small bottom padding lifts the centred icon and label by half of itself, a quarter of
  // spacing.$1.
  area: (align: Align, inline: boolean) => ({
    ...touchArea,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: alignments[align],
    gap: spacing.$1,
    height: '100%',
    paddingHorizontal: inline ? 0 : spacing.$4,
    paddingBottom: spacing.$1 / 2,
    borderRadius: inline ? 0 : radius.button,
  }),
  // Negative margins eat into the spacing.$4 padding of area: beside a label the icon starts at $4
  // - $1, and alone it keeps $4 - $2 on each side, or $4 - $1 in a large button. An inline button
  // has no padding to take back.
  icon: (size: Size, hasLabel: boolean, inline: boolean) => {
    if (inline) return {}
    if (hasLabel) return { marginLeft: -spacing.$1 }
    return { marginHorizontal: size === 'lg' ? -spacing.$1 : -spacing.$2 }
  },
  label: { flexShrink: 1, ...raised(2) },
}))
