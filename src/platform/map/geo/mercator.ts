import type { LatLng } from '@/platform/capabilities'

// Mercator units: the world is 1 wide and 1 high, x grows to the east and y to the south.
export interface Place {
  x: number
  y: number
}

const RADIAN = Math.PI / 180
const MAX_LATITUDE = 85.051129

export const mercatorX = (longitude: number) => longitude / 360 + 0.5

export function mercatorY(latitude: number) {
  const sine = Math.sin(Math.max(-MAX_LATITUDE, Math.min(MAX_LATITUDE, latitude)) * RADIAN)
  return 0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI)
}

export const placeOf = ({ latitude, longitude }: LatLng): Place => ({
  x: mercatorX(longitude),
  y: mercatorY(latitude),
})

export const longitudeOf = (x: number) => (x - 0.5) * 360
export const latitudeOf = (y: number) => Math.atan(Math.sinh((0.5 - y) * 2 * Math.PI)) / RADIAN

/** The same meridian within -180 (included) to 180. */
export const wrapLongitude = (longitude: number) => longitude - 360 * Math.floor((longitude + 180) / 360)

export const coordinateOf = ({ x, y }: Place): LatLng => ({
  latitude: latitudeOf(y),
  longitude: wrapLongitude(longitudeOf(x)),
})

/** The copy of the place that lies nearest to the meridian `near`. */
export const nearestCopy = (x: number, near: number) => x + Math.round(near - x)

/** Width of the world in points. */
export const worldSize = (zoom: number) => 256 * 2 ** zoom

export const isCoordinate = (value: LatLng | null | undefined): value is LatLng =>
  value != null && Number.isFinite(value.latitude) && Number.isFinite(value.longitude)
