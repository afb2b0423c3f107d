import type { LatLng } from '@/platform/capabilities'

const EARTH_RADIUS = 6371 // kilometres

type Coordinate = number | string | null | undefined
interface PointLike {
  latitude?: Coordinate
  longitude?: Coordinate
}

export const deg2rad = (degrees: number) => (degrees * Math.PI) / 180
export const rad2deg = (radians: number) => (radians * 180) / Math.PI
export const lerp = (a: number | string, b: number, t: number) => Number(a) + (b - Number(a)) * t

// Servers and stored records write a missing coordinate as 0 or as nothing.
const isCoordinate = (value: Coordinate) => Number.isFinite(Number(value)) && Number(value) !== 0

/** Tells whether a point is a position at all. A latitude or longitude of exactly 0 counts as missing. */
export const validate = (point: PointLike | null | undefined | false): point is LatLng =>
  !!point && isCoordinate(point.latitude) && isCoordinate(point.longitude)

export const convert = (latitude: Coordinate, longitude: Coordinate): LatLng | false =>
  isCoordinate(latitude) &&
  isCoordinate(longitude) && { latitude: Number(latitude), longitude: Number(longitude) }

type Position = readonly [latitude: number, longitude: number]

/** The initial bearing of the great circle from one position to another, 0 to 360 degrees. */
export const getBearing = (from: Position, to: Position) => bearingOf(from[0], from[1], to[0], to[1])

/** The same without a record for each position: the map asks it for every aircraft of an answer. */
export function bearingOf(
  fromLatitude: number,
  fromLongitude: number,
  toLatitude: number,
  toLongitude: number,
) {
  const from = deg2rad(fromLatitude)
  const to = deg2rad(toLatitude)
  const difference = deg2rad(toLongitude - fromLongitude)
  const y = Math.sin(difference) * Math.cos(to)
  const x = Math.cos(from) * Math.sin(to) - Math.sin(from) * Math.cos(to) * Math.cos(difference)
  return (rad2deg(Math.atan2(y, x)) + 360) % 360
}

/** The point reached along a bearing. The longitude may lie beyond 180 degrees. */
export function travel({ latitude, longitude }: LatLng, bearing: number, kilometres: number): LatLng {
  const angle = kilometres / EARTH_RADIUS
  const course = deg2rad(bearing)
  const start = deg2rad(latitude)
  const end = Math.asin(
    Math.sin(start) * Math.cos(angle) + Math.cos(start) * Math.sin(angle) * Math.cos(course),
  )
  const east = Math.atan2(
    Math.sin(course) * Math.sin(angle) * Math.cos(start),
    Math.cos(angle) - Math.sin(start) * Math.sin(end),
  )
  return { latitude: rad2deg(end), longitude: longitude + rad2deg(east) }
}

const KILOMETRES_PER_KNOT_MS = 1.852 / 3_600_000

interface Motion {
  speed?: number // knots
  heading?: number | string
}

/**
 * Dead reckoning: where an aircraft is `elapsed` ms after it was at a point. False without a position, nothing for
 * an aircraft that is slow or has no heading. Damping keeps a marker behind the aircraft, so that the next report
 * seldom moves it back.
 */
export function calculateNewPosition(
  point: PointLike | null | undefined,
  { speed, heading }: Motion,
  elapsed: number,
  damping = true,
): LatLng | false | undefined {
  const from = convert(point?.latitude, point?.longitude)
  if (!from) return false
  if (!speed || !(speed > 20) || !Number(heading)) return undefined
  const effective = damping ? speed * (speed < 40 ? 0.5 : 0.8) : speed
  return travel(from, Math.trunc(Number(heading)), effective * KILOMETRES_PER_KNOT_MS * elapsed)
}
