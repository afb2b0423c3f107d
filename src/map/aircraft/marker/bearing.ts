import type { FlightMarker, Reading } from '@/api/markers/types'
import { bearingOf, validate } from '@/geo/geometry'

type Point = Partial<FlightMarker['coords']>

/** The second angle seen from the first, -180 to 180 degrees, counted anticlockwise. */
function bearingDiff(a: number, b: number) {
  const difference = b - a
  if (difference > 180) return 360 - difference
  return difference < -180 ? -(difference + 360) : -difference
}

/** How far the way from one point to another lies off the heading, 0 to 180 degrees. */
export function getDiffBearing(from: Point, to: Point, heading: Reading): number | false {
  if (!validate(from) || !validate(to)) return false
  const bearing = bearingOf(+from.latitude, +from.longitude, +to.latitude, +to.longitude)
  return Math.abs(bearingDiff(bearing, Math.trunc(Number(heading))))
}
