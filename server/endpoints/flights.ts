/*
 * Answers the details of one flight, the list of flights under a name, and the replay of a flight.
 * Details and lists turn a name into a query with `byName`; the replay needs a `fid` and builds
 * its answer from the flown track and the plan. Flights that are not found give an empty record,
 * or an empty list in the search.
 */
import type { ReplayAnswer, ReplayFlight } from '@/contract/flightInfo'
import type { FlightListAnswer } from '@/contract/flightLists'
import { oneOf, optional, text, wholeNumber, withDefault } from '../http/input'
import { route } from '../http/route'
import type { Flight, FlightQuery, Ms, World } from '../world/types'
import { flightInfo } from './records/flightInfo'
import { flightRow } from './records/flightRow'

const day = 86_400_000
const pageSize = 30

/**
 * Only "acr" means a registration; both "fnia" and "cs" are looked up as a flight number.
 */
const byName = (key: string, name: string): FlightQuery =>
  key === 'acr' ? { registration: name } : { number: name }

/**
 * A blocked flight shows the same word for callsign and registration, and neither its number nor
 * its airline.
 */
function identity({ aircraft, blocked, leg }: Flight): ReplayFlight {
  if (blocked) return { cs: 'BLOCKED', acr: 'BLOCKED' }
  return {
    fnia: leg.flightNumber?.iata,
    cs: leg.callsign,
    acr: aircraft?.registration,
    alia: leg.airline?.iata,
  }
}

/**
 * The track has a point every 30 seconds. From 10,000 feet up only those with an even index stay:
 * of 40, 41 and 42 it keeps 40 and 42, a minute apart. The last point is always kept, since the
 * position below is taken from it.
 */
function replay(world: World, flight: Flight, at: Ms): ReplayAnswer {
  // Every half minute up to 10,000 feet, above it once a minute.
  const points = world
    .track(flight, at, 30_000)
    .filter(({ altitude }, index, { length }) => altitude < 10_000 || index % 2 === 0 || index === length - 1)
  const [first] = points
  const last = points.at(-1)
  // Without a single point there is nothing to replay, and the flight's names are left out too.
  if (!first || !last) return {}
  const { destination, origin } = flight.leg
  // Position, height and heading are those of the last point, so they always match the end of
  // `trails`. The trail is keyed by the time of each point.
  return {
    flight: {
      ...identity(flight),
      act: flight.aircraft?.type.code,
      so: last.source,
      alt: last.altitude,
      hd: last.heading,
      firstla: first.lat,
      firstlo: first.lon,
      lastla: last.lat,
      lastlo: last.lon,
      lastlalot: last.at,
      svd: last.at,
      aporgia: origin?.iata,
      aporgic: origin?.icao,
      aporgna: origin?.name,
      aporgla: origin?.lat,
      aporglo: origin?.lon,
      apdstia: destination?.iata,
      apdstic: destination?.icao,
      apdstna: destination?.name,
      apdstla: destination?.lat,
      apdstlo: destination?.lon,
    },
    trails: Object.fromEntries(
      points.map(({ altitude, at, climb, heading, lat, lon, speed }) => [
        at,
        [lat, lon, altitude, heading, speed, climb],
      ]),
    ),
    fpla: world
      .plan(flight)
      ?.map(({ lat, lon }) => `${lat},${lon}`)
      .join(';'),
  }
}

export const flightRoutes = [
  route({
    method: 'GET',
    host: 'site',
    path: '/data/flights/info/',
    query: { type: oneOf('fnia', 'acr'), query: withDefault(text, ''), fid: optional(wholeNumber) },
    // A `fid` wins over `type` and `query` and finds exactly that flight; a name finds the current
    // flight that bears it.
    answer(request) {
      const { now, query, world } = request
      const flight =
        query.fid === undefined
          ? world.currentFlight(byName(query.type, query.query), now)
          : world.flight(query.fid)
      return flight ? flightInfo(request, flight) : {}
    },
  }),
  route({
    method: 'GET',
    host: 'site',
    path: '/data/flights/search',
    query: { key: oneOf('fnia', 'acr', 'cs'), id: text, page: withDefault(wholeNumber, 1) },
    answer(request): FlightListAnswer {
      const { now, query, world } = request
      // "BLOCKED" is the word that `identity` puts in place of a name, so it must not be searched
      // as one.
      if (query.id === 'BLOCKED' || query.id.trim() === '') return { list: [], hasMore: false }
      // From 14 days ago to 3 days ahead, turned round before it is cut into pages.
      const flights = world.flights(byName(query.key, query.id), now - 14 * day, now + 3 * day).reverse()
      // Pages count from 1, and anything lower is taken as 1. Page 2 starts at 30 and shows rows
      // 30 to 59; there are more if the list is longer than 60.
      const start = (Math.max(1, query.page) - 1) * pageSize
      const page = flights.slice(start, start + pageSize)
      return {
        list: page.map(flight => flightRow(request, flight)),
        hasMore: flights.length > start + pageSize,
      }
    },
  }),
  route({
    method: 'GET',
    host: 'site',
    path: '/data/get-replay',
    query: { fid: wholeNumber },
    answer({ now, query, world }) {
      const flight = world.flight(query.fid)
      return flight ? replay(world, flight, now) : {}
    },
  }),
]
