/*
 * Gives one flight its runways and the lines it follows on the ground and in the air. The
 * constructor settles the airport of landing and both runways from the weather at the real times;
 * the getters draw a line on first use and keep it. A course therefore fits only the real times
 * and the diversion it was made with.
 */
import { airPath, leave, type Path } from './flightPath'
import { rollPath, standOf, taxiInPath, taxiOutPath } from './groundPath'
import { chance } from './noise'
import { diversionPoint, type FlightLeg } from './rotation'
import { runwayFor } from './runwayUse'
import { angle, bearing, between, earthRadius, moved, toVector, type Vector } from './sphere'
import type { Airport, Flight, RunwayEnd } from './types'
import type { Weather } from './weather'

/** All lines that one flight follows, from stand to stand; each is drawn when it is first needed. */
export class Course {
  readonly takeOff: RunwayEnd
  readonly landing: RunwayEnd
  /** Airport where it lands. */
  readonly end: Airport
  /**
   * A line stays here once drawn, so repeated positions of a flight do not compute it again.
   */
  private lines: { [name in 'air' | 'taxiOut' | 'rollOut' | 'rollIn' | 'taxiIn']?: Path } = {}

  constructor(
    private leg: FlightLeg,
    { diversion, real }: Flight,
    weather: Weather,
  ) {
    // Has to be set before the landing runway is chosen, which depends on it.
    this.end = diversion ?? leg.stop.to
    // The roll depends on the leg number alone, so from day to day only weather and time can
    // change a leg's runway. The 3 here and the 4 below keep the two choices apart.
    this.takeOff = runwayFor(leg.stop.from, weather, real.takeOff, 'takeOff', chance(leg.number, 3))
    this.landing = runwayFor(this.end, weather, real.landing, 'landing', chance(leg.number, 4))
  }

  get air() {
    const { landing, leg, takeOff } = this
    const diversion = this.end === leg.stop.to ? undefined : this.end
    const slow = leg.rotation.plan.type.engine === 'turboprop'
    this.lines.air ??= airPath({ takeOff, landing, slow, via: wayPoints(leg, diversion) })
    return this.lines.air
  }

  get taxiOut() {
    this.lines.taxiOut ??= taxiOutPath(this.takeOff, standOf(this.leg.stop.from, this.leg.number))
    return this.lines.taxiOut
  }

  get rollOut() {
    this.lines.rollOut ??= rollPath(this.takeOff)
    return this.lines.rollOut
  }

  get rollIn() {
    this.lines.rollIn ??= rollPath(this.landing)
    return this.lines.rollIn
  }

  get taxiIn() {
    // A leg numbered one higher that departs from this airport asks for the same stand, so it
    // starts where this one parked.
    this.lines.taxiIn ??= taxiInPath(this.landing, standOf(this.end, this.leg.number + 1))
    return this.lines.taxiIn
  }
}

/** Airways run beside the shortest line; a diverted flight leaves it. */
export function wayPoints({ stop, number }: FlightLeg, diversion?: Airport): Vector[] {
  const [start, end] = [toVector(stop.from), toVector(stop.to)]
  const miles = angle(start, end) * earthRadius
  const beside = (share: number, roll: number) => {
    // The offset is at most 1.2 % of the distance to either side: on 1000 miles a roll of 1 lies
    // 12 miles to the right, 0 lies 12 to the left.
    const point = between(start, end, share)
    return moved(point, bearing(point, end) + 90, (roll - 0.5) * 0.024 * miles)
  }
  if (diversion) {
    // The flight keeps to the direct line up to `diversionPoint`, then flies a mile on and curves
    // until the other airport lies ahead.
    const turn = between(start, end, diversionPoint)
    return leave(turn, bearing(turn, end), toVector(diversion), { straight: 1, radius: 4 })
  }
  if (stop.straight || miles < 200) return []
  // Rolled from the leg number, so a leg takes the same way each day.
  return [beside(0.33, chance(number, 7)), beside(0.66, chance(number, 8))]
}
