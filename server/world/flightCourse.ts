import type { DayFlight } from './dayFlight'
import { airPath, leave, type Path } from './flightPath'
import { rollPath, standOf, taxiInPath, taxiOutPath } from './groundPath'
import { chance } from './noise'
import { diversionPoint, type FlightLeg } from './rotation'
import { runwayFor } from './runwayUse'
import { angle, bearing, between, earthRadius, moved, toVector, type Vector } from './sphere'
import type { Airport, RunwayEnd } from './types'
import type { Weather } from './weather'

/** All lines that one flight follows, from stand to stand. */
export interface Course {
  takeOff: RunwayEnd
  landing: RunwayEnd
  taxiOut: Path
  rollOut: Path
  air: Path
  rollIn: Path
  taxiIn: Path
  /** Airport where it lands. */
  end: Airport
}

export function courseOf({ leg, real, diversion }: DayFlight & { leg: FlightLeg }, weather: Weather): Course {
  const { from, to } = leg.stop
  const end = diversion ?? to
  const takeOff = runwayFor(from, weather, real.takeOff, 'takeOff', chance(leg.number, 3))
  const landing = runwayFor(end, weather, real.landing, 'landing', chance(leg.number, 4))
  const slow = leg.rotation.plan.type.engine === 'turboprop'
  return {
    ...{ takeOff, landing, end },
    taxiOut: taxiOutPath(takeOff, standOf(from, leg.number)),
    rollOut: rollPath(takeOff),
    air: airPath({ takeOff, landing, slow, via: wayPoints(leg, diversion) }),
    rollIn: rollPath(landing),
    taxiIn: taxiInPath(landing, standOf(end, leg.number + 1)),
  }
}

/** Airways run beside the shortest line; a diverted flight leaves it. */
export function wayPoints({ stop, number }: FlightLeg, diversion?: Airport): Vector[] {
  const [start, end] = [toVector(stop.from), toVector(stop.to)]
  const miles = angle(start, end) * earthRadius
  const beside = (share: number, roll: number) => {
    const point = between(start, end, share)
    return moved(point, bearing(point, end) + 90, (roll - 0.5) * 0.024 * miles)
  }
  if (diversion) {
    const turn = between(start, end, diversionPoint)
    return leave(turn, bearing(turn, end), toVector(diversion), { straight: 1, radius: 4 })
  }
  if (stop.straight || miles < 200) return []
  return [beside(0.33, chance(number, 7)), beside(0.66, chance(number, 8))]
}
