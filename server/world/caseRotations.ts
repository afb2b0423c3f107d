/*
 * Adds a fixed set of round trips to a timetable, so that flights with certain marks can be relied
 * on. For each entry the way is split into legs and timed, the length of the round decides how
 * often a day it repeats, and the number of aircraft is either given or searched for until a
 * marked leg is in the air at each minute. Only then are aircraft and rotations added. Times are
 * minutes throughout, and what is made is kept in the timetable, not here.
 */
import { aircraftType } from './aircraftTypes'
import { airline } from './airlines'
import { knownAirport } from './airports'
import type { AircraftEntry } from './fleet'
import { flightProfile } from './flightProfile'
import { type Marks, type Stop, taxiIn, taxiOut } from './rotation'
import { distance } from './sphere'
import type { Timetable } from './timetable'
import type { AircraftType } from './types'

interface Shuttle {
  airline?: string
  type: string
  /** Airports of the round, the first one again at the end. */
  way: string
  /** Marks of the first leg, or of all with `everyLeg`. */
  marks: Marks
  everyLeg?: true
  /** Registrations of the first aircraft. */
  registrations?: string[]
  /**
   * Spread last when the aircraft is added, so it wins over the type, airline, class and
   * registration worked out there.
   */
  aircraft?: Partial<AircraftEntry>
  /**
   * Number for the first aircraft; each further one starts higher by its number of legs. With 4
   * legs each, 1354 is followed by 1358.
   */
  flightNumber?: number
  legNumbers?: 'even' | 'odd'
  /** Minutes after 00:00 UTC of the first departure. */
  start?: number
  /** Number of aircraft; without it as many as keep a marked leg in the air at every moment. */
  count?: number
  /** Minutes at the gate; the default is 40. */
  ground?: number
}

/** Flights that tests and screens must always find in the air; the first group stays around the British Isles. */
const shuttles: Shuttle[] = [
  {
    airline: 'EIN',
    type: 'A320',
    way: 'EIDW LFRS EIDW',
    marks: { case: 'emergency', squawk: 7700 },
    everyLeg: true,
  },
  { airline: 'AFR', type: 'A320', way: 'LFPG EIDW/EGCC LFPG', marks: { case: 'diverted' } },
  {
    airline: 'RYR',
    type: 'B738',
    way: 'EGKK EICK EGKK',
    marks: { case: 'delayed', delay: 40 },
    everyLeg: true,
  },
  {
    type: 'GLEX',
    way: 'EGGW EIDW EGGW',
    marks: { case: 'blocked' },
    everyLeg: true,
    registrations: ['G-BLKD'],
    aircraft: { blocked: true, country: 'gb' },
  },
  { airline: 'RRR', type: 'A400', way: 'EGVN LFBD EGVN', marks: { case: 'military' }, everyLeg: true },
  { airline: 'BCS', type: 'B752', way: 'EGLL LFRS EGLL', marks: { case: 'cargo' }, everyLeg: true },
  { airline: 'NJE', type: 'C56X', way: 'EGLL LFRN EGLL', marks: { case: 'business' }, everyLeg: true },
  { airline: 'AFR', type: 'A320', way: 'LFPG EICK LFPG', marks: { case: 'tracked' }, everyLeg: true },
  {
    airline: 'EWG',
    type: 'A320',
    way: 'EDDH LOWW EDDH',
    marks: { case: 'photos' },
    everyLeg: true,
    aircraft: { photos: 3 },
  },
  {
    type: 'PC12',
    way: 'EDTY LOWS EDTY',
    marks: { case: 'no-destination', withoutDestination: true },
    aircraft: { country: 'de' },
  },
  // Further away
  {
    type: 'GLF6',
    way: 'EGTC LSGG EGTC',
    marks: { case: 'private' },
    everyLeg: true,
    aircraft: { country: 'gb' },
  },
  {
    airline: 'TAP',
    type: 'A320',
    way: 'LPPT EGLL LPPT',
    marks: { case: 'flight-plan' },
    registrations: ['CS-TNX', 'CS-TNY'],
    flightNumber: 1354,
    legNumbers: 'even',
    ground: 30,
    start: 265,
  },
  {
    airline: 'TAP',
    type: 'A320',
    way: 'LPPT EGLL LPPT',
    marks: { case: 'no-plan' },
    flightNumber: 1384,
    legNumbers: 'odd',
    ground: 30,
  },
  { airline: 'IBE', type: 'A320', way: 'LEMD LPPT LEMD', marks: {}, everyLeg: true },
  { airline: 'TAP', type: 'A339', way: 'LPPT SBRF LPPT', marks: {}, registrations: ['CS-TUA'], count: 1 },
  { airline: 'BAW', type: 'B77W', way: 'KJFK EGLL KJFK', marks: { case: 'satellite', source: 'ADSBSAT' } },
  { airline: 'EIN', type: 'A333', way: 'KBOS EIDW KBOS', marks: { case: 'estimated', source: 'ESTI' } },
  {
    airline: 'SAA',
    type: 'A343',
    way: 'FAOR SBGR FAOR',
    marks: { case: 'hfdl', source: 'HFDL' },
    everyLeg: true,
  },
  { airline: 'BAW', type: 'B772', way: 'DGAA EGKK DGAA', marks: { case: 'northbound', straight: true } },
  { airline: 'ANZ', type: 'B789', way: 'NZAA KLAX NZAA', marks: { case: 'antimeridian' }, everyLeg: true },
  {
    airline: 'AAL',
    type: 'B779',
    way: 'KJFK EGLL KJFK',
    marks: {},
    registrations: ['N779XY'],
    flightNumber: 106,
    count: 1,
  },
  { airline: 'ADB', type: 'A124', way: 'EDDP OMDW EDDP', marks: {}, registrations: ['UR-82073'], count: 1 },
  { airline: 'ANA', type: 'A388', way: 'RJAA PHNL RJAA', marks: {}, registrations: ['JA382A'], count: 1 },
  // With them Heathrow has flights of every class.
  { airline: 'RRR', type: 'A400', way: 'EGLL EGPH EGLL', marks: {}, count: 1 },
  { type: 'PC12', way: 'EGLL EGJJ EGLL', marks: {}, aircraft: { country: 'gb' }, count: 1 },
  { type: 'H160', way: 'EGLL EGTE EGLL', marks: {}, aircraft: { country: 'gb' }, count: 1 },
]

/**
 * The empty default keeps entries without registrations from adding undefined to the list.
 */
export const reservedRegistrations = shuttles.flatMap(({ registrations = [] }) => registrations)

export function addCases(timetable: Timetable) {
  for (const shuttle of shuttles) addShuttle(timetable, shuttle)
}

const day = 1440

/** Several aircraft on one round, evenly spread. */
export function addShuttle(timetable: Timetable, shuttle: Shuttle) {
  const type = aircraftType(shuttle.type)!
  const operator = shuttle.airline ? airline(shuttle.airline) : undefined
  const round = planRound(shuttle, type)
  // A round of 400 minutes fits into 1 day 3 times, which makes a period of 480. One of 1500
  // minutes takes 2 days and fits once, as does any round longer than a day.
  const days = Math.ceil(round.minutes / day)
  const rounds = Math.floor((days * day) / round.minutes)
  // Rounds of several days are flown by as many aircraft, one day apart.
  const period = days > 1 ? day : day / rounds
  // A given count is taken as it is, without a check that a marked leg is always in the air.
  const count = shuttle.count ?? countFor(round.marked, period)

  // The starts divide one period evenly: with a period of 480 and 4 aircraft they are 0, 120, 240
  // and 360 minutes after the first. Fixed registrations are dealt out in order, as many per turn
  // as the round has days; once they run out, undefined is passed.
  for (let index = 0; index < count; index++) {
    // Each repetition gets copies of the stops, moved by whole periods. The planned stops must
    // stay unchanged, because the next aircraft starts from them again.
    const stops = Array.from({ length: rounds }, (_, number) =>
      round.stops.map(stop => ({ ...stop, takeOff: stop.takeOff! + Math.round(number * period) })),
    ).flat()
    // Asked for anew before each rotation, with 0 for even and 1 for odd.
    if (shuttle.legNumbers) timetable.alignLegs(shuttle.legNumbers === 'even' ? 0 : 1)
    timetable.addRotation({
      airline: operator,
      type,
      stops,
      aircraft: Array.from({ length: days }, (_, place) =>
        timetable.addAircraft({
          type,
          airline: operator,
          class: shuttle.marks.case === 'cargo' ? 'C' : type.class,
          registration: shuttle.registrations?.[index * days + place],
          ...shuttle.aircraft,
        }),
      ),
      start: (shuttle.start ?? 0) + Math.round((index * period) / count),
      flightNumber: shuttle.flightNumber && shuttle.flightNumber + index * stops.length,
    })
  }
}

/** "LFPG EIDW/EGCC LFPG": to Dublin, but diverted to Manchester, and back from there. */
function legsOf(way: string) {
  // Each word becomes a list of one airport, or of two where a diversion is given. A code that
  // does not exist throws here.
  const airports = way.split(' ').map(word => word.split('/').map(knownAirport))
  // Without its first entry the list is one ahead of airports, so airports[index] is the stop
  // before. After a diversion the next leg starts where the aircraft really is: "LFPG EIDW/EGCC
  // LFPG" gives LFPG to EIDW with diversion EGCC, then EGCC to LFPG.
  return airports.slice(1).map(([to, diversion], index) => {
    const [planned, real] = airports[index]!
    return { from: (real ?? planned)!, to: to!, diversion }
  })
}

interface Round {
  stops: Stop[]
  minutes: number
  /** When the marked legs are in the air. */
  marked: [from: number, to: number][]
}

/**
 * While the legs are added, minutes holds the next take-off, counted from leaving the first gate;
 * that is why it begins with the taxi time.
 */
function planRound({ way, marks, everyLeg, ground = 40 }: Shuttle, type: AircraftType): Round {
  const round: Round = { stops: [], minutes: taxiOut, marked: [] }
  for (const [index, leg] of legsOf(way).entries()) {
    const isMarked = index === 0 || everyLeg
    const takeOff = round.minutes
    // The marks come last so that their delay replaces the 0; for an unmarked leg nothing is
    // spread.
    round.stops.push({ ...leg, ground, takeOff, delay: 0, ...(isMarked && marks) })
    const air = flightProfile(type, distance(leg.from, leg.to) + 12, 90).minutes
    // A diverted leg counts only for the first 80 percent of its air time.
    if (isMarked) round.marked.push([takeOff, takeOff + air * (leg.diversion ? 0.8 : 1)])
    // Air and taxi times are rounded up to 5 minutes before the time at the gate is added: 98
    // minutes become 100, and with 40 on the ground the next take-off is 140 later.
    round.minutes += Math.ceil((air + taxiIn + taxiOut) / 5) * 5 + ground
  }
  // The last pass already added the taxi-out of a leg that belongs to the next round. Without it
  // the length runs from gate to gate, time on the ground included.
  round.minutes -= taxiOut
  return round
}

/**
 * Finds the smallest number of evenly spread aircraft that leaves no whole minute of the period
 * without a marked leg in the air. At least one span must be longer than two minutes, or the
 * search never ends.
 */
function countFor(spans: Round['marked'], period: number) {
  const covers = (count: number) => {
    // Takes the time since take-off within the period; adding the period before the second
    // remainder keeps it from being negative. The last two minutes of a span do not count, so
    // neighbours overlap. With a period of 360 and a span from 10 to 100, 88 minutes count: 4
    // aircraft, 90 apart, leave gaps, and 5, 72 apart, do not.
    const isCovered = (minute: number) =>
      Array.from({ length: count }, (_, index) => (index * period) / count).some(start =>
        spans.some(([from, to]) => (((minute - start - from) % period) + period) % period < to - from - 2),
      )
    return Array.from({ length: Math.ceil(period) }, (_, minute) => minute).every(isCovered)
  }
  let count = 1
  while (!covers(count)) count++
  return count
}
