import { isValidElement } from 'react'
import { useUnistyles } from 'react-native-unistyles'
import { type ColorPath, colorToHexCode } from '@/ui/theme/colors'
import type { MenuAction } from './menuAction'

interface MenuIconProps extends Pick<MenuAction, 'icon'> {
  color?: ColorPath
  size?: number
}

/** The icon of an action. A ready element stays as it is. */
export function MenuIcon({ icon: Glyph, color = 'text.strong', size = 24 }: MenuIconProps) {
  const { colors } = useUnistyles().theme
  if (!Glyph || isValidElement(Glyph)) return Glyph
  return <Glyph width={size} height={size} color={colorToHexCode(colors, color)} />
}
