import type { Place } from './types'

/** Point on the unit sphere. */
export type Vector = readonly [x: number, y: number, z: number]

/** Nautical miles. */
export const earthRadius = 3440.065
export const metersPerMile = 1852
const radians = Math.PI / 180

export function toVector({ lat, lon }: Place): Vector {
  const c = Math.cos(lat * radians)
  return [c * Math.cos(lon * radians), c * Math.sin(lon * radians), Math.sin(lat * radians)]
}

export const toPlace = ([x, y, z]: Vector): Place => ({
  lat: Math.atan2(z, Math.hypot(x, y)) / radians,
  lon: Math.atan2(y, x) / radians,
})

/** The cosine of the angle between two points: 1 where they are one. */
export const dot = (a: Vector, b: Vector) => a[0] * b[0] + a[1] * b[1] + a[2] * b[2]
const cross = (a: Vector, b: Vector): Vector => [
  a[1] * b[2] - a[2] * b[1],
  a[2] * b[0] - a[0] * b[2],
  a[0] * b[1] - a[1] * b[0],
]

/** Angle between two points, exact for near ones as well. */
export function angle(a: Vector, b: Vector) {
  const [x, y, z] = cross(a, b)
  return Math.atan2(Math.hypot(x, y, z), dot(a, b))
}

/** Nautical miles between two places. */
export const distance = (a: Place, b: Place) => angle(toVector(a), toVector(b)) * earthRadius

/** Point on the great circle from `a` (share 0) to `b` (share 1). */
export function between(a: Vector, b: Vector, share: number, whole = angle(a, b)): Vector {
  if (whole < 1e-9) return a
  const u = Math.sin((1 - share) * whole) / Math.sin(whole)
  const v = Math.sin(share * whole) / Math.sin(whole)
  return [a[0] * u + b[0] * v, a[1] * u + b[1] * v, a[2] * u + b[2] * v]
}

/** Direction from one point to another in degrees, 0 to 360. */
export function bearing(from: Vector, to: Vector) {
  const east = from[0] * to[1] - from[1] * to[0]
  const north = to[2] - dot(from, to) * from[2]
  return (Math.atan2(east, north) / radians + 360) % 360
}

/** The point so many nautical miles away in a direction. */
export function moved(from: Vector, direction: number, miles: number): Vector {
  const horizontal = Math.hypot(from[0], from[1]) || 1e-12
  const east: Vector = [-from[1] / horizontal, from[0] / horizontal, 0]
  const north = cross(from, east)
  const way = miles / earthRadius
  const n = Math.cos(direction * radians) * Math.sin(way)
  const e = Math.sin(direction * radians) * Math.sin(way)
  const c = Math.cos(way)
  return [
    from[0] * c + north[0] * n + east[0] * e,
    from[1] * c + north[1] * n + east[1] * e,
    from[2] * c + north[2] * n,
  ]
}

/** The place so many nautical miles away in a direction. */
export function placeAway(from: Place, direction: number, miles: number): Place {
  const { lat, lon } = toPlace(moved(toVector(from), direction, miles))
  return { lat: coordinate(lat), lon: coordinate(lon) }
}

/** Smallest turn from one direction to another: -180 to 180, right turns above 0. */
export const turnBetween = (from: number, to: number) => ((to - from + 540) % 360) - 180

/** Whole degrees 1 to 360: the app reads a 0 as missing. */
export const heading = (degrees: number) => ((Math.round(degrees) % 360) + 360) % 360 || 360

/** The app reads a latitude or longitude of exactly 0 as missing. */
export const coordinate = (degrees: number) => Number(degrees.toFixed(5)) || 0.0001
