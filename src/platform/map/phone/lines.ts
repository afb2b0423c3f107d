import type { LatLng } from '@/platform/capabilities'
import { greatCircle } from '@/platform/map/geo/greatCircle'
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

type ColouredLine = Required<Pick<PolylineProps, 'coordinates' | 'strokeColors'>>

/**
 * Apple's map gives each point its colour by its number, yet puts points of its own into a line that follows the globe.
 * So they are put in here. As plain lines, the pieces end at the 180th meridian: one across it would go the long way.
 */
export function appleLines({ coordinates, strokeColors }: ColouredLine): ColouredLine[] {
  let line: ColouredLine = { coordinates: [], strokeColors: [] }
  const lines = [line]
  function add(point: LatLng, color: string) {
    line.coordinates.push(point)
    line.strokeColors.push(color)
  }
  coordinates.forEach((to, i) => {
    const color = strokeColors[Math.min(i, strokeColors.length - 1)]!
    const from = coordinates[i - 1]
    for (const point of from ? greatCircle(from, to) : [to]) {
      const last = line.coordinates.at(-1)
      if (last && Math.abs(point.longitude - last.longitude) > 180) {
        const edge = {
          latitude: (last.latitude + point.latitude) / 2,
          longitude: last.longitude > 0 ? 180 : -180,
        }
        add(edge, color)
        line = { coordinates: [], strokeColors: [] }
        lines.push(line)
        add({ ...edge, longitude: -edge.longitude }, color)
      }
      add(point, color)
    }
  })
  return lines
}
