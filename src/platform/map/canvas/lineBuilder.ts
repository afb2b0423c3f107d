import type { LatLng } from '@/platform/capabilities'
import { type Color, readColor } from '@/platform/map/colors'
import { greatCircle } from '@/platform/map/geo/greatCircle'
import { isCoordinate, type Place, placeOf } from '@/platform/map/geo/mercator'
import type { PolylineProps } from '@/platform/map/types'

/** A line ready to be painted. */
export interface BuiltLine {
  records: Float32Array // one for each place, as `LINE_RECORD` says
  lengths: number[] // of the way to each place, in Mercator units
  dashes?: { dash: number; gap: number } // points
  west: number
  east: number
}

/** Where the parts of a place's record begin, in 32-bit numbers. */
export const LINE_RECORD = { place: 0, last: 4, color: 5, stroke: 6, size: 9 } as const

interface Corner extends LatLng {
  color: Color
}

export function buildLine(props: PolylineProps): BuiltLine {
  const { strokeColors = [], strokeColor = '#000', strokeWidth = 1, lineDashPattern = [] } = props
  const single = readColor(strokeColor)
  const corners = (props.coordinates ?? [])
    .filter(isCoordinate)
    .map((point, i): Corner => ({ ...point, color: strokeColors[i] ? readColor(strokeColors[i]) : single }))
  const { places, colors } = joinPlaces(props.geodesic ? followGreatCircles(corners) : corners)
  const [dash = 0, gap = dash] = lineDashPattern
  const dashes = dash > 0 && gap > 0 ? { dash, gap } : undefined
  const xs = places.map(place => place.x)
  return {
    records: packRecords(places, colors, [strokeWidth / 2, dashes?.dash ?? 0, dashes?.gap ?? 0]),
    lengths: dashes ? wayLengths(places) : [],
    dashes,
    west: Math.min(...xs),
    east: Math.max(...xs),
  }
}

function followGreatCircles(corners: Corner[]): Corner[] {
  return corners.flatMap((to, i) => {
    const from = corners[i - 1]
    if (!from) return [to]
    const way = greatCircle(from, to)
    return way.map((point, step) => ({
      ...point,
      color: blend(from.color, to.color, (step + 1) / way.length),
    }))
  })
}

const blend = (from: Color, to: Color, share: number) =>
  from.map((value, i) => value + (to[i]! - value) * share)

/**
 * Each place continues from the one before on the shorter way round, the first one from the middle of the map.
 * Places that stand still are left out.
 */
function joinPlaces(points: Corner[]) {
  const places: Place[] = []
  const colors: Color[] = []
  for (const point of points) {
    const place = placeOf(point)
    const last = places.at(-1)
    const near = last?.x ?? 0.5
    if (Math.abs(place.x - near) > 0.5) place.x += Math.round(near - place.x)
    if (last?.x === place.x && last.y === place.y) continue
    places.push(place)
    colors.push(point.color)
  }
  return { places, colors }
}

// A place travels as the sum of two 32-bit numbers, which keeps it exact at every zoom.
function packRecords(places: Place[], colors: Color[], stroke: number[]) {
  const records = new Float32Array(places.length * LINE_RECORD.size)
  const bytes = new Uint8Array(records.buffer)
  places.forEach(({ x, y }, i) => {
    const at = i * LINE_RECORD.size
    const [roundX, roundY] = [Math.fround(x), Math.fround(y)]
    records.set([roundX, roundY, x - roundX, y - roundY], at + LINE_RECORD.place)
    records[at + LINE_RECORD.last] = i === places.length - 1 ? 1 : 0
    records.set(stroke, at + LINE_RECORD.stroke)
    bytes.set(colors[i]!, (at + LINE_RECORD.color) * 4)
  })
  return records
}

function wayLengths(places: Place[]) {
  let length = 0
  return places.map((place, i) => {
    const before = places[i - 1]
    if (before) length += Math.hypot(place.x - before.x, place.y - before.y)
    return length
  })
}
