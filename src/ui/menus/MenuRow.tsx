/*
 * Draws one menu item with its icon and label, and picks their colours from the disabled and
 * pressed states. Menus build their own rows on it by passing a `Look`, as `ContextualMenuOption`
 * does.
 */
import type { ReactNode, Ref } from 'react'
import { Pressable, type StyleProp, type View, type ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { alignments } from '@/ui/layout/Flex'
import { B1 } from '@/ui/text/Type'
import { type ColorPath, colorToHexCode } from '@/ui/theme/colors'
import { MenuIcon } from './MenuIcon'
import type { MenuAction } from './menuAction'

type Align = 'start' | 'center' | 'end' | 'space-between'
type Size = 'md' | 'lg'

export interface MenuRowProps extends Pick<MenuAction, 'icon' | 'disabled'> {
  children?: ReactNode
  onPress?(): void
  align?: Align
  size?: Size
  /**
   * Travels with `onPress` in `pressProps` to the `Pressable`, which lets `MenuModal` focus the
   * row.
   */
  ref?: Ref<View>
}

/**
 * While pressed, the icon keeps `color` and only the label changes; without a `pressedColor` the
 * label keeps it too.
 */
interface Look {
  color?: ColorPath
  /** Of the label. */
  pressedColor?: ColorPath
  pressedGround: ColorPath
  style?: StyleProp<ViewStyle>
}

/** What the rows of all menus have in common. */
export function MenuRow({
  children,
  icon,
  disabled = false,
  align = 'start',
  size = 'md',
  color = 'text.weak',
  pressedColor = color,
  pressedGround,
  style,
  ...pressProps
}: MenuRowProps & Look) {
  // `pressProps` comes first so that it cannot replace the role or the disabled state. In the
  // style list the later entry wins: the disabled ground covers the pressed one, and `style`
  // covers both.
  return (
    <Pressable
      {...pressProps}
      role="menuitem"
      disabled={disabled}
      style={({ pressed }) => [
        styles.row(align, size),
        pressed && styles.ground(pressedGround),
        disabled && styles.ground('fill'),
        style,
      ]}
    >
      {({ pressed }) => (
        <>
          <MenuIcon icon={icon} color={disabled ? 'stroke.weak' : color} />
          <B1 color={disabled ? 'stroke.weak' : pressed ? pressedColor : color} style={styles.label}>
            {children}
          </B1>
        </>
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create(({ colors, spacing }) => ({
  // The height is a minimum, so a label that wraps makes the row grow.
  row: (align: Align, size: Size) => ({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: alignments[align],
    gap: spacing.$3,
    minHeight: size === 'lg' ? 48 : 40,
    paddingHorizontal: spacing.$3,
    overflow: 'hidden',
  }),
  ground: (color: ColorPath) => ({ backgroundColor: colorToHexCode(colors, color) }),
  label: { flexShrink: 1 },
}))
