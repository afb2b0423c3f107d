/*
 * Wraps general glyphs as square icons for flight rows, each with its own default size and black
 * unless a colour is given.
 */
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { glyph, type IconComponent } from '@/ui/icons/glyph'
import * as icons from '@/ui/icons/icons'
import type { HexColor } from '@/ui/theme/colors'

const rowIcon =
  (Glyph: IconComponent, defaultSize: number, scale = 1) =>
  ({ size = defaultSize, color = fixedPalette.black }: { size?: number; color?: HexColor }) => (
    <Glyph width={size * scale} height={size * scale} color={color} />
  )

const sheetWithLines = glyph(
  [
    { line: 'M6 5H26V35H6Z', width: 2.5 },
    { line: 'M11 13H21', width: 2.5 },
    { line: 'M11 20H21', width: 2.5 },
    { line: 'M11 27H17', width: 2.5 },
  ],
  { width: 32, height: 40 },
)

/**
 * The scale also applies to a given size: 14 is drawn at 14 * 1.2 = 16.8.
 */
export const FlightList = rowIcon(sheetWithLines, 18, 1.2)
export const Distance = rowIcon(icons.Distance, 16)
export const Clock = rowIcon(icons.Clock, 16)
