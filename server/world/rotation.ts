import type { FleetAircraft } from './fleet'
import { type FlightProfile, flightProfile } from './flightProfile'
import { chance } from './noise'
import { angle, bearing, between, earthRadius, metersPerMile, toVector, type Vector } from './sphere'
import type { AircraftClass, AircraftType, Airline, Airport, CaseName, FlightNumber, Leg } from './types'

export const taxiOut = 12 // minutes from the gate to the take-off
export const taxiIn = 7
const day = 1440
/** Turns after take-off and before landing make the way longer than the great circle. */
const detour = 12

/** What sets the flights of a leg apart from ordinary ones. */
export interface Marks {
  case?: CaseName
  /** Source of all positions in the air. */
  source?: string
  squawk?: number
  /** Minutes that every flight is late; without it chance decides. */
  delay?: number
  diversion?: Airport
  /** The destination is not known to anybody. */
  withoutDestination?: true
  /** The way is exactly the great circle. */
  straight?: true
}

export interface Stop extends Marks {
  from: Airport
  to: Airport
  /** Minutes at the gate after this leg. */
  ground: number
  /** Minutes after the start of the round; without them the leg follows the one before. */
  takeOff?: number
  landing?: number
  /** The airport gives every minute to one take-off and one landing: flights only change places. */
  slot?: 'takeOff' | 'landing'
}

export interface RotationPlan {
  airline?: Airline
  type: AircraftType
  class?: AircraftClass
  /** One aircraft for each day that the round takes. */
  aircraft: FleetAircraft[]
  /** Minutes after 00:00 UTC. */
  start: number
  stops: Stop[]
  /** Number of the first flight; each further leg has the next one. */
  flightNumber?: number
}

/** A round of legs that an aircraft flies again and again. */
export class Rotation {
  readonly legs: FlightLeg[] = []
  readonly aircraft: FleetAircraft[]

  constructor(
    readonly plan: RotationPlan,
    firstLeg: number,
  ) {
    this.aircraft = plan.aircraft
    let time = plan.start + taxiOut
    for (const [index, stop] of plan.stops.entries()) {
      const leg = new FlightLeg(this, stop, firstLeg + index, time, (plan.flightNumber ?? 100) + index)
      this.legs.push(leg)
      time += leg.duration + stop.ground
    }
  }

  /** The flight numbers run daily; of several aircraft each flies every so many days. */
  aircraftOn(leg: FlightLeg, day: number) {
    const days = this.aircraft.length
    return this.aircraft[(((day - leg.day) % days) + days) % days]!
  }

  /** The leg before this one and how many days earlier it starts. */
  before(leg: FlightLeg): { leg: FlightLeg; days: number } {
    const index = this.legs.indexOf(leg)
    const previous = this.legs.at(index - 1)!
    return { leg: previous, days: leg.day - previous.day + (index === 0 ? this.aircraft.length : 0) }
  }
}

const wholeDays = (minutes: number) => Math.floor(minutes / day)
const fives = (minutes: number) => Math.floor(minutes / 5) * 5

export class FlightLeg implements Leg {
  readonly kind = 'flight'
  readonly number: number
  readonly flightNumber?: FlightNumber
  readonly callsign?: string
  readonly airline?: Airline
  readonly origin: Airport
  readonly destination?: Airport
  readonly class: AircraftClass
  readonly case?: CaseName
  readonly departure: number
  readonly duration: number
  readonly distance: number
  readonly profile: FlightProfile
  /** Minutes from 00:00 UTC of the day of departure to the take-off without delay. */
  readonly takeOff: number
  /** Day of the rotation on which it departs. */
  readonly day: number

  constructor(
    readonly rotation: Rotation,
    readonly stop: Stop,
    number: number,
    next: number,
    flightNumber: number,
  ) {
    const { from, to, delay = 0 } = stop
    const { airline, type, aircraft, start: begin } = rotation.plan
    const [start, end] = [toVector(from), toVector(to)]
    const miles = angle(start, end) * earthRadius
    const course = bearing(start, end)
    this.number = number
    this.flightNumber = airline && numberOf(airline, flightNumber)
    this.callsign = this.flightNumber?.icao ?? aircraft[0]!.registration.replace('-', '')
    this.airline = airline
    this.origin = from
    this.destination = stop.withoutDestination ? undefined : to
    this.class = rotation.plan.class ?? aircraft[0]!.class
    this.case = stop.case
    const planned = flightProfile(type, miles + detour, course)
    this.profile = stop.diversion
      ? flightProfile(type, milesBy(start, end, toVector(stop.diversion)) + detour, course)
      : planned
    this.distance = Math.round((miles * metersPerMile) / 1000)
    let takeOff = next
    if (stop.takeOff !== undefined) takeOff = begin + stop.takeOff
    if (stop.landing !== undefined) takeOff = begin + stop.landing - this.profile.minutes
    // A leg that is always late is published as much earlier.
    const departure = fives(takeOff - taxiOut - delay)
    this.day = wholeDays(departure)
    this.departure = departure - this.day * day
    this.takeOff = takeOff - this.day * day - delay
    const arrival = this.takeOff + planned.minutes + taxiIn
    this.duration = fives(arrival - this.departure + 4.99)
  }

  private roll(name: number) {
    return chance(this.number, name)
  }

  get departureGate() {
    return gate(this.roll(1))
  }
  get departureTerminal() {
    return terminal(this.origin, this.airline)
  }
  get arrivalGate() {
    return this.destination && gate(this.roll(2))
  }
  get arrivalTerminal() {
    return this.destination && terminal(this.destination, this.airline)
  }
}

/** Part of the way after which a diverted flight turns away. */
export const diversionPoint = 0.6

const milesBy = (start: Vector, end: Vector, diversion: Vector) => {
  const turn = between(start, end, diversionPoint)
  return (angle(start, turn) + angle(turn, diversion)) * earthRadius
}

export const numberOf = ({ iata, icao }: Airline, number: number): FlightNumber => ({
  iata: (iata || icao) + number,
  icao: icao + number,
})

/** "14", "B38" */
const gate = (roll: number) => {
  const number = 1 + (Math.floor(roll * 997) % 48)
  return roll < 0.3 ? String(number) : 'ABCD'[Math.floor(roll * 4)]! + number
}

/** Small airports have a single terminal, which nobody names. */
function terminal(airport: Airport, airline?: Airline) {
  if (airport.size !== 'l' || !airline) return undefined
  return String(1 + ((airline.icao.charCodeAt(0) + airport.icao.charCodeAt(3)) % 3))
}
