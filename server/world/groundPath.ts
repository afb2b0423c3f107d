import { Path, rollOut } from './flightPath'
import { chance } from './noise'
import { angle, bearing, earthRadius, moved, toVector, turnBetween, type Vector } from './sphere'
import type { Airport, RunwayEnd } from './types'

/** Distance of the taxiway from its runway in nautical miles. */
const taxiwayGap = 0.12

/** Stands lie around the middle of the airport. */
export function standOf(airport: Airport, number: number): Vector {
  return moved(toVector(airport), chance(number, 5) * 360, 0.08 + chance(number, 6) * 0.22)
}

/** From the runway, so many miles behind its threshold, by the taxiway to the stand. */
function taxiPath(runway: RunwayEnd, miles: number, stand: Vector) {
  const threshold = toVector(runway)
  const away = angle(threshold, stand) * earthRadius
  const side = turnBetween(runway.heading, bearing(threshold, stand))
  const along = away * Math.cos((side * Math.PI) / 180)
  const beside = (distance: number) =>
    moved(moved(threshold, runway.heading, distance), runway.heading + (side < 0 ? -90 : 90), taxiwayGap)
  return [moved(threshold, runway.heading, miles), beside(miles), beside(along), stand]
}

export const taxiOutPath = (runway: RunwayEnd, stand: Vector) =>
  new Path(taxiPath(runway, 0, stand).reverse())
export const taxiInPath = (runway: RunwayEnd, stand: Vector) => new Path(taxiPath(runway, rollOut, stand))

/** The roll on the runway itself. */
export const rollPath = (runway: RunwayEnd) => {
  const threshold = toVector(runway)
  return new Path([threshold, moved(threshold, runway.heading, rollOut)])
}
