/*
 * Adds traffic that circles a place all day: small aircraft near towns, vehicles on three airports
 * and one balloon. `addLoops` draws the place, size, speed and height of the loops from the seed
 * and hands them to the timetable. A `LoopLeg` then computes its position from the time alone, so
 * it keeps no state and can be asked for moments in any order.
 */
import { aircraftType } from './aircraftTypes'
import { knownAirport } from './airports'
import type { FleetAircraft } from './fleet'
import { chance } from './noise'
import { angle, bearing, earthRadius, heading, moved, toPlace, toVector, type Vector } from './sphere'
import type { Timetable } from './timetable'
import type { CaseName, Leg, Ms, Place } from './types'

/** Local traffic: rounds about a place, without landing, with a new flight id each midnight (UTC). */
export class LoopLeg implements Leg {
  /**
   * Left undefined on purpose of the type: code that tests `leg.destination` can tell a loop from
   * a flight between airports.
   */
  readonly origin?: undefined
  readonly destination?: undefined
  readonly airline?: undefined
  readonly flightNumber?: undefined
  /**
   * Minutes: the leg fills the whole day.
   */
  readonly departure = 0
  readonly duration = 1440
  readonly distance = 0
  readonly kind: 'local' | 'vehicle'
  readonly callsign?: string
  readonly class
  readonly case?: CaseName

  constructor(
    readonly number: number,
    readonly aircraft: FleetAircraft,
    private loop: Loop,
  ) {
    const isVehicle = aircraft.type.code === 'GRND'
    this.kind = isVehicle ? 'vehicle' : 'local'
    // A callsign given by the loop wins; otherwise the registration without its first hyphen
    // serves, as "GABCD" for "G-ABCD". The case 'no-number' gets none.
    this.callsign =
      loop.callsign ?? (loop.case === 'no-number' ? undefined : aircraft.registration.replace('-', ''))
    this.class = aircraft.class
    this.case = loop.case
  }

  get altitude() {
    return this.loop.altitude
  }

  at(time: Ms): Place & { heading: number; speed: number } {
    // Heading and speed come from the point one second later, so they fit the line whatever its
    // shape. The distance of that second times 3,600 is the speed in knots.
    const here = this.pointAt(time)
    const next = this.pointAt(time + second)
    return {
      ...toPlace(here),
      heading: heading(bearing(here, next)),
      speed: angle(here, next) * earthRadius * 3600,
    }
  }

  /** A closed line with bends, as somebody flies who looks at things. */
  private pointAt(time: Ms): Vector {
    // Miles flown divided by the radius are an angle in radians: 90 knots for an hour at radius 10
    // make 9 radians. Adding the leg's number sets loops apart from each other.
    const { middle, radius, speed } = this.loop
    const turned = (speed * time) / 3_600_000 / radius + this.number
    // Whole multiples of `turned` make the line close after one round. The bends stay within 0.4
    // either way, so the distance from the middle is between 0.35 and 1.15 of the radius.
    const bends = 0.25 * Math.cos(2 * turned + this.number * 2) + 0.15 * Math.cos(3 * turned + this.number)
    return moved(middle, (turned * 180) / Math.PI, radius * (0.75 + bends))
  }
}

const second = 1000

interface Loop {
  middle: Vector
  /** Nautical miles. */
  radius: number
  speed: number
  altitude: number
  case?: CaseName
  callsign?: string
}

/** Types that fly around a town, and the case that each stands for. */
const visitors: [type: string, name?: CaseName][] = [
  ['C172', 'no-number'],
  ['EC35', 'helicopter'],
  ['LS9', 'glider'],
  ['P28A', 'no-number'],
  ['H160', 'helicopter'],
  ['SR22', 'no-number'],
  ['R44', 'helicopter'],
  ['C172', 'no-number'],
  ['LS9', 'glider'],
  ['EC35', 'helicopter'],
]

/**
 * Three places get the full list of visitors, the others its first four, which already include a
 * helicopter and a glider.
 */
const towns = [
  ...['EGLL', 'LPPT', 'KJFK'].map(icao => ({ icao, aircraft: 10 })),
  ...'KLAX KSFO KMIA KORD KDFW KSEA KPHX CYYZ EDDF EDDM LSZH LIRF LEMD SBGR FAOR RJTT YSSY YMML NZAA'
    .split(' ')
    .map(icao => ({ icao, aircraft: 4 })),
]

export function addLoops(timetable: Timetable, seed: number) {
  const add = (type: string, country: string, loop: Omit<Loop, 'middle'> & { middle: Place }) =>
    timetable.addLoop(timetable.addAircraft({ type: aircraftType(type)!, country }), {
      ...loop,
      middle: toVector(loop.middle),
    })

  for (const { icao, aircraft } of towns)
    for (const [index, [type, name]] of visitors.slice(0, aircraft).entries()) {
      // Steps of 64 are wider than the range of capital letters, so no two visitors of a town
      // share their rolls.
      const roll = (part: number) => chance(seed, icao.charCodeAt(3), icao.charCodeAt(2) + index * 64, part)
      const airport = knownAirport(icao)
      // The middle lies 6 to 20 miles from the airport, in a random direction.
      const away = moved(toVector(airport), roll(1) * 360, 6 + roll(2) * 14)
      add(type, airport.country, {
        middle: toPlace(away),
        radius: 4.5 + roll(3) * 16,
        case: name,
        speed: 90 + Math.round(roll(4) * 50),
        altitude: 1000 + Math.round(roll(5) * 20) * 100,
      })
    }
  // Four vehicles on circles of 0.12 to 0.45 miles, at the height of the airport, called FOLLOW1,
  // FIRE2, OPS3 and SWEEP4.
  for (const icao of ['EGLL', 'LPPT', 'KJFK'])
    for (let index = 0; index < 4; index++) {
      const airport = knownAirport(icao)
      add('GRND', airport.country, {
        middle: airport,
        radius: 0.12 + index * 0.11,
        speed: 15,
        altitude: airport.elevation,
        case: 'vehicle',
        callsign: `${['FOLLOW', 'FIRE', 'OPS', 'SWEEP'][index]}${index + 1}`,
      })
    }
  add('BALL', 'gb', {
    middle: { lat: 51.46, lon: -2.62 },
    radius: 3,
    speed: 8,
    altitude: 1800,
    case: 'balloon',
  })
}
