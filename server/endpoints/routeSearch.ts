/*
 * Answers two flight searches, one over a window of departure or arrival times and one for the
 * latest flights. Both turn their flights into rows through routeRow, which refines the badge, and
 * both fetch more than they show to tell whether further flights exist. Times in the query are in
 * seconds, while the clock and the bounds given to world.flights are in milliseconds.
 */
import type { RouteSearchAnswer } from '@/contract/flightLists'
import type { FlightRow } from '@/contract/flightRow'
import { count, flag, list, optional, text, wholeNumber, withDefault } from '../http/input'
import { route } from '../http/route'
import type { Asked } from '../texts/asked'
import { diversionOf, lateFrom } from '../texts/flightStatus'
import type { Flight } from '../world/types'
import { flightRow } from './records/flightRow'
import { flightsAfter } from './timetable'

const day = 86_400_000

/** The badge of these rows also knows flights that are diverted or late. */
function routeRow(asked: Asked, flight: Flight): FlightRow {
  const { now } = asked
  const row = flightRow(asked, flight)
  const hasLanded = now >= flight.real.landing
  // Canceled and landed flights keep the badge of flightRow. Diversion is tested before lateness,
  // so a flight that is both shows as diverted.
  if (flight.canceled || hasLanded) return row
  if (diversionOf(flight, now)) return { ...row, status: 'diverted' }
  return (row.arrdelay ?? 0) > lateFrom ? { ...row, status: 'delayed' } : row
}

const ends = { origin: optional(text), destination: optional(text), airline: optional(text) }

export const routeSearchRoutes = [
  route({
    method: 'GET',
    host: 'site',
    path: '/search/flights',
    query: {
      ...ends,
      mindeps: optional(wholeNumber),
      maxdeps: optional(wholeNumber),
      minarrs: optional(wholeNumber),
      maxarrs: optional(wholeNumber),
      first: withDefault(count, 15),
      ignoreFids: list(wholeNumber),
    },
    answer(request): RouteSearchAnswer {
      const { now, query, world } = request
      const { airline, destination, first, ignoreFids, origin } = query
      // A single arrival bound switches the whole search to arrival times, and the departure
      // bounds are then not read.
      const order = query.minarrs === undefined && query.maxarrs === undefined ? 'departure' : 'arrival'
      // Without bounds the window runs from 24 hours ago to 24 hours ahead. With a lower bound
      // alone it ends 48 hours after that bound.
      const from = (order === 'departure' ? query.mindeps : query.minarrs) ?? Math.floor(now / 1000) - 86_400
      const to = (order === 'departure' ? query.maxdeps : query.maxarrs) ?? from + 2 * 86_400
      const known = new Set(ignoreFids)
      const timetable = { world, query: { origin, destination, airline }, order, now } as const
      // The ignored flights may all come first, so their number is added to the limit, and one
      // more flight reveals a later page: 15 shown and 4 ignored ask for 20. flightsAfter begins
      // one second after the time it gets, so from - 1 keeps flights at exactly from.
      const { flights } = flightsAfter(timetable, from - 1, known.size + first + 1)
      const found = flights.filter(
        flight => !known.has(flight.fid) && world.orderingTime(flight, order) <= to,
      )
      return {
        list: found.slice(0, first).map(flight => routeRow(request, flight)),
        hasLater: found.length > first,
      }
    },
  }),
  route({
    method: 'GET',
    host: 'site',
    path: '/search/latest',
    query: { ...ends, flight: optional(text), limit: withDefault(count, 15), showHasMore: flag },
    answer(request): RouteSearchAnswer {
      const { now, query, world } = request
      const { airline, destination, flight: number, limit, origin } = query
      // Reversed before the cut, so that the limit drops the earliest flights and hasEarlier
      // reports them.
      const flights = world
        .flights({ origin, destination, airline, number }, now - 2 * day, now + day)
        .reverse()
      return {
        list: flights.slice(0, limit).map(flight => routeRow(request, flight)),
        hasLater: false,
        hasEarlier: flights.length > limit,
      }
    },
  }),
]
