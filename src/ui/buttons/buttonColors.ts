/*
 * Works out a button's colours from the theme and the button's look. `variantColors` picks a full
 * set by variant, and `buttonColors` then lays a text colour, if given, over the label.
 */
import {
  type ColorPath,
  type ColorScalePath,
  colorToColorScale,
  colorToHexCode,
  type HexColor,
} from '@/ui/theme/colors'
import type { Theme } from '@/ui/theme/theme'

export type ButtonVariant = 'filled' | 'outlined' | 'text' | 'inverted'

interface Look {
  variant: ButtonVariant
  color?: ColorScalePath
  textColor?: ColorPath
  disabled?: boolean
}

interface ButtonColors {
  /** Of the label, the icon and the spinner. */
  label: HexColor
  pressed: string
  /**
   * Set by `inverted` alone; `ground` and `border` are likewise absent where a variant has none.
   */
  resting?: string
  ground?: string
  border?: string
}

export function buttonColors(theme: Theme, { textColor, ...look }: Look): ButtonColors {
  const colors = variantColors(theme, look)
  // The text colour goes on last, so it holds even when disabled; a border keeps its disabled
  // colour.
  return textColor ? { ...colors, label: colorToHexCode(theme.colors, textColor) } : colors
}

function variantColors({ colors, components }: Theme, { variant, color, disabled }: Look): ButtonColors {
  const scale = colorToColorScale(colors, color ?? 'primary')
  const disabledColor = colors.stroke.weak
  switch (variant) {
    // The pressed colour comes from the theme's button component, so `color` does not change it.
    case 'filled':
      return {
        label: disabled ? colors.background : scale.foreground,
        pressed: components.Button.pressable.filled.backgroundColor,
        ground: disabled ? disabledColor : scale.$100,
      }
    case 'outlined':
      return {
        label: disabled ? disabledColor : scale.$100,
        pressed: scale.$20,
        border: disabled ? disabledColor : scale.$100,
      }
    case 'text': {
      // Without a colour the label takes the theme's button text, though `pressed` still comes
      // from the primary scale.
      const label = color ? scale.$100 : components.Button.text.text.color
      return { label: disabled ? disabledColor : label, pressed: scale.$20 }
    }
    case 'inverted':
      return {
        label: disabled ? scale.$45 : scale.$100,
        pressed: scale.$20,
        resting: scale.$5,
        ground: scale.foreground,
      }
  }
}
