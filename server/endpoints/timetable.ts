import type { BoardOrder, Flight, FlightQuery, Ms, World } from '../world/types'

const day = 86_400_000
const earliest = 365 * day
const latest = 3 * day

interface Timetable {
  world: World
  query: FlightQuery
  order: BoardOrder
  now: Ms
}

interface Stretch {
  /** Ascending by ordering time. */
  flights: Flight[]
  hasMore: boolean
}

/** Days that hold so many matching flights for certain: every leg is flown once a day. */
const daysFor = ({ query, world }: Timetable, count: number) =>
  Math.ceil(count / Math.max(1, world.legs(query).length)) + 1

/** The flights next before an ordering time (seconds), never ending between two of equal time. */
export function flightsBefore(timetable: Timetable, seconds: number, limit: number): Stretch {
  const { now, order, query, world } = timetable
  const end = seconds * 1000
  const start = Math.max(now - earliest, end - daysFor(timetable, limit + 1) * day)
  if (start >= end) return { flights: [], hasMore: false }
  const found = world.flights(query, start, end, order)
  let first = Math.max(0, found.length - limit)
  while (first > 0 && isSameTime(timetable, found[first - 1], found[first])) first--
  return { flights: found.slice(first), hasMore: first > 0 }
}

/** The flights next after an ordering time (seconds). */
export function flightsAfter(timetable: Timetable, seconds: number, limit: number): Stretch {
  const { now, order, query, world } = timetable
  const start = Math.max(now - earliest, (seconds + 1) * 1000)
  const end = Math.min(now + latest, start + daysFor(timetable, limit + 1) * day)
  if (start >= end) return { flights: [], hasMore: false }
  const found = world.flights(query, start, end, order)
  let last = Math.min(found.length, limit)
  while (last < found.length && isSameTime(timetable, found[last - 1], found[last])) last++
  return { flights: found.slice(0, last), hasMore: last < found.length }
}

const isSameTime = ({ order, world }: Timetable, a: Flight | undefined, b: Flight | undefined) =>
  a !== undefined && b !== undefined && world.orderingTime(a, order) === world.orderingTime(b, order)
