import type { PolylineProps } from '@/platform/map/types'

/** Android's line cannot lose its colours (the app would end) or its dashes: a new one takes its place. */
export const lineKey = ({ strokeColors, lineDashPattern }: PolylineProps) =>
  `${strokeColors ? 'coloured' : 'plain'} ${lineDashPattern ? 'dashed' : ''}`

/**
 * What Android's line takes otherwise: dashes in pixels, and colours from the second point on, for it blends each piece
 * from the colour before. `scale` is the number of pixels for one point.
 */
export const androidLine = ({ strokeColors, lineDashPattern }: PolylineProps, scale: number) => ({
  lineDashPattern: lineDashPattern?.map(length => length * scale),
  strokeColors: strokeColors && strokeColors.length > 1 ? strokeColors.slice(1) : strokeColors,
})
