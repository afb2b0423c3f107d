import { convert, getBearing } from '@/api/geo/geometry'
import type { FlightMarker, Reading } from '@/api/markers/types'

type Point = Partial<FlightMarker['coords']>

/** The second angle seen from the first, -180 to 180 degrees, counted anticlockwise. */
export function bearingDiff(a: number, b: number) {
  const difference = b - a
  if (difference > 180) return 360 - difference
  return difference < -180 ? -(difference + 360) : -difference
}

/** How far the way from one point to another lies off the heading, 0 to 180 degrees. */
export function getDiffBearing(from: Point, to: Point, heading: Reading): number | false {
  const start = convert(from.latitude, from.longitude)
  const end = convert(to.latitude, to.longitude)
  if (!start || !end) return false
  const bearing = getBearing([start.latitude, start.longitude], [end.latitude, end.longitude])
  return Math.abs(bearingDiff(bearing, Math.trunc(Number(heading))))
}
