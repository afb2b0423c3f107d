import type { Position } from 'geojson'
import type { LatLng } from '@/platform/capabilities'

const HIGHEST = 85 // degrees, where maps end

/** The parts of an area on a map that ends at the 180th meridian; what reaches beyond it comes in from the other side. */
export function worldParts(ring: Position[]): LatLng[][] {
  return [-360, 0, 360]
    .map(turn => ring.map(([x, y]): Position => [x! + turn, Math.max(-HIGHEST, Math.min(HIGHEST, y!))]))
    .map(copy => keepWest(180, keepWest(-180, copy, -1), 1))
    .filter(part => new Set(part.map(([x]) => x)).size > 1)
    .map(part => part.map(([longitude, latitude]) => ({ latitude: latitude!, longitude: longitude! })))
}

/** What of a ring lies to the west of a meridian; for a `side` of -1, to the east. */
function keepWest(meridian: number, ring: Position[], side: 1 | -1): Position[] {
  return ring.flatMap((to, i) => {
    const from = ring.at(i - 1)!
    const [before, now] = [from, to].map(([x]) => side * (x! - meridian)) as [number, number]
    const edge: Position = [meridian, from[1]! + ((to[1]! - from[1]!) * before) / (before - now)]
    const crossing = before > 0 !== now > 0 ? [edge] : []
    return now > 0 ? crossing : [...crossing, to]
  })
}
