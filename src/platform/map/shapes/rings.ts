import type { Position } from 'geojson'
import type { LatLng } from '@/platform/capabilities'
import { isCoordinate, mercatorX, mercatorY, type Place } from '@/platform/map/geo/mercator'

const RADIAN = Math.PI / 180
const EARTH_RADIUS = 6_371_008 // metres

/** A closed ring whose longitudes run on across the 180th meridian, where that is the shorter way. */
export function closedRing(points: LatLng[] = []): Position[] {
  const ring: Position[] = []
  for (const { latitude, longitude } of points.filter(isCoordinate)) {
    const way = (ring.at(-1)?.[0] ?? 0) - longitude
    ring.push([Math.abs(way) > 180 ? longitude + 360 * Math.round(way / 360) : longitude, latitude])
  }
  const [first, last] = [ring[0], ring.at(-1)]
  if (first && last && (first[0] !== last[0] || first[1] !== last[1])) ring.push(first)
  return ring
}

/** Whether a ring runs along the edges of the whole map. */
export function coversWorld(ring: Position[]) {
  const longitudes = ring.map(position => position[0]!)
  const latitudes = ring.map(position => position[1]!)
  return (
    Math.max(...longitudes) - Math.min(...longitudes) > 359.99 &&
    Math.max(...latitudes) >= 85 &&
    Math.min(...latitudes) <= -85
  )
}

/** Whether a polygon holds a place, in whichever copy of the world either lies. */
export function holdsPlace(polygon: LatLng[], { x, y }: Place) {
  const ring = closedRing(polygon)
  return coversWorld(ring) || [-1, 0, 1].some(copy => isInside(ring, { x: x - Math.floor(x) + copy, y }))
}

function isInside(ring: Position[], { x, y }: Place) {
  let inside = false
  for (let i = 1; i < ring.length; i++) {
    const [fromX, fromY] = [mercatorX(ring[i - 1]![0]!), mercatorY(ring[i - 1]![1]!)]
    const [toX, toY] = [mercatorX(ring[i]![0]!), mercatorY(ring[i]![1]!)]
    if (fromY > y !== toY > y && x < fromX + ((toX - fromX) * (y - fromY)) / (toY - fromY)) inside = !inside
  }
  return inside
}

/**
 * The area within a distance (metres) of a point, and its outline. A circle that holds a pole has no closed outline
 * on the map: it is filled up to the map's edge on the pole's side.
 */
export function circleShape(center: LatLng, radius: number): { area: Position[]; outline: Position[] } {
  const angle = radius / EARTH_RADIUS
  const pole = Math.abs(center.latitude) * RADIAN + angle > Math.PI / 2 ? Math.sign(center.latitude) : 0
  if (!pole) {
    const ring = Array.from({ length: 181 }, (_, i) => towards(center, i * 2 * RADIAN, angle))
    return { area: ring, outline: ring }
  }
  const outline = Array.from({ length: 181 }, (_, i) => polarEdge(center, i * 2 - 180, angle, pole))
  const edge = pole * 90
  return { area: [...outline, [180, edge], [-180, edge], outline[0]!], outline }
}

function towards({ latitude, longitude }: LatLng, bearing: number, angle: number): Position {
  const [sin, cos] = [Math.sin(latitude * RADIAN), Math.cos(latitude * RADIAN)]
  const height = Math.asin(sin * Math.cos(angle) + cos * Math.sin(angle) * Math.cos(bearing))
  const turn = Math.atan2(Math.sin(bearing) * Math.sin(angle) * cos, Math.cos(angle) - sin * Math.sin(height))
  return [longitude + turn / RADIAN, height / RADIAN]
}

// The latitude at which a meridian crosses the circle.
function polarEdge({ latitude, longitude }: LatLng, meridian: number, angle: number, pole: number): Position {
  const up = Math.sin(latitude * RADIAN)
  const across = Math.cos(latitude * RADIAN) * Math.cos((meridian - longitude) * RADIAN)
  const reach = Math.acos(Math.max(-1, Math.min(1, Math.cos(angle) / Math.hypot(up, across))))
  return [meridian, Math.max(-90, Math.min(90, (Math.atan2(up, across) - pole * reach) / RADIAN))]
}
