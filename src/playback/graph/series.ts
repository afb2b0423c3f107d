import { destinationColor } from '@/api/markers/routeColors'
import type { RoutePoint, RouteSegment } from '@/api/markers/types'
import { geoUnits } from '@/format/geoUnits'
import type { Units } from '@/format/unitChoice'

/** Values by their time, in the order of the route. */
export type Series = [ts: number, value: number][]

type Reading = 'alt' | 'speed'

const valueAt = (point: RoutePoint | undefined, reading: Reading) => Number(point?.[reading] || 0)

/** The reading of a point; one that is missing well inside its piece of the route is taken from its neighbours. */
function readingAt(coords: RoutePoint[], index: number, reading: Reading): number {
  const own = coords[index]?.[reading]
  const isMissing = own === undefined || own === null || own === ''
  if (!isMissing || index < 2 || index >= coords.length - 2) return valueAt(coords[index], reading)
  const near = (step: 1 | -1) =>
    valueAt(coords[index + step], reading) || valueAt(coords[index + 2 * step], reading)
  return near(1) || near(-1)
}

/** Altitude and speed along a route in the user's units. Where an aircraft stands, there is nothing to draw. */
export function routeSeries(route: RouteSegment[], { altitude, speed }: Pick<Units, 'altitude' | 'speed'>) {
  const altitudes: Series = []
  const speeds: Series = []
  for (const { color, coords } of route) {
    if (color === destinationColor || coords.length < 2) continue
    coords.forEach(({ ts }, index) => {
      if (typeof ts !== 'number' || Number.isNaN(ts) || ts === coords[index - 1]?.ts) return
      const feet = readingAt(coords, index, 'alt')
      const knots = readingAt(coords, index, 'speed')
      if (feet) altitudes.push([ts, Number(geoUnits.feetToUnit(feet, altitude))])
      if (knots) speeds.push([ts, Number(geoUnits.knotsToUnit(knots, speed))])
    })
  }
  return { altitudes, speeds }
}
