import { aircraftType } from './aircraftTypes'
import { type Operation, operations } from './airlines'
import { knownAirport } from './airports'
import { flightProfile } from './flightProfile'
import { type Connection, chooseDestination } from './network'
import { chance, chooseByWeight } from './noise'
import { type Stop, taxiIn, taxiOut } from './rotation'
import type { Timetable } from './timetable'
import type { AircraftClass, AircraftType } from './types'

const day = 1440
/** Spreads the starts evenly over the day, whatever their number. */
const goldenRatio = 0.618034

const leastGround = (type: AircraftType) => (type.wideBody ? 90 : 45)

/** All aircraft of the airlines fly rounds from their bases. */
export function addNetworks(timetable: Timetable, seed: number) {
  let rounds = 0
  for (const operation of operations)
    for (const { type, count } of operation.fleet)
      for (let used = 0; used < count; ) {
        rounds += 1
        used += addRound(timetable, operation, aircraftType(type)!, (used + 0.5) / count, seed, rounds)
      }
}

/** Plans one round and returns how many aircraft it takes. */
function addRound(
  timetable: Timetable,
  { airline, bases }: Operation,
  type: AircraftType,
  place: number,
  seed: number,
  round: number,
) {
  const base = knownAirport(bases[baseIndex(bases.length, place)]!)
  const choose = (attempt: number) => chooseDestination(airline, base, type, chance(seed, round, attempt))
  const { trips, days } = fill(type, choose)
  if (!trips.length)
    throw new Error(`${airline.name} has nowhere to fly from ${base.icao} with ${type.code}.`)

  const legs = trips.length * 2
  const spare = Math.floor((days * day - trips.reduce((sum, trip) => sum + trip.minutes, 0)) / legs / 5) * 5
  const ground = leastGround(type) + spare
  const stops = trips.flatMap(({ connection }): Stop[] => [
    { from: base, to: connection.airport, ground },
    { from: connection.airport, to: base, ground },
  ])
  const category = classOf(airline.icao, type)
  timetable.addRotation({
    airline,
    type,
    stops,
    class: category,
    aircraft: Array.from({ length: days }, () => timetable.addAircraft({ type, airline, class: category })),
    start: Math.floor(((round * goldenRatio) % 1) * 288) * 5,
  })
  return days
}

const cargoAirlines = ['FDX', 'UPS', 'GTI', 'BCS', 'CLX', 'ADB']
const classOf = (airline: string, type: AircraftType): AircraftClass =>
  cargoAirlines.includes(airline) ? 'C' : type.class

/** The first bases have the most aircraft. */
const baseIndex = (count: number, place: number) =>
  chooseByWeight(
    Array.from({ length: count }, (_, index) => 1 / (index + 1) ** 0.6),
    place,
  )

interface Trip {
  connection: Connection
  /** There and back with the shortest times on the ground. */
  minutes: number
}

const longestWait = 45 // minutes at a gate beyond the least

/** Round trips that together take one day, or two when already the first one is longer. */
function fill(type: AircraftType, choose: (attempt: number) => Connection | undefined) {
  const trips: Trip[] = []
  let days = 1
  let left = day
  for (let attempt = 0; attempt < 24; attempt++) {
    const connection = choose(attempt)
    if (!connection) break
    const { minutes: air } = flightProfile(type, connection.length + 12, 90)
    // Published times are rounded up to full five minutes.
    const minutes = 2 * (taxiOut + air + taxiIn + 5 + leastGround(type))
    if (!trips.length && minutes > day) {
      days = 2
      left += day
    }
    if (minutes > left) continue
    trips.push({ connection, minutes })
    left -= minutes
    if (left <= trips.length * 2 * longestWait) break
  }
  return { trips, days }
}
