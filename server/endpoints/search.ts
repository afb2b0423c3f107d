/*
 * Finds airports, airlines, aircraft types, aircraft and flights by typed text. The finders hand
 * their records to searchRecords with the codes and names to match, cut the result to the limit
 * and turn it into rows, so the ranking is decided there and must not be disturbed afterwards.
 * Flights take a second pass over the legs when those in the air do not fill the limit. One route
 * joins five finders; the others offer a single one.
 */
import type { AircraftTypeRef, RegistrationRow } from '@/contract/aircraft'
import type { QuickSearchAnswer, Suggestions } from '@/contract/search'
import { count, optional, text, withDefault } from '../http/input'
import { route } from '../http/route'
import type { Asked } from '../texts/asked'
import type { Aircraft, AircraftType, Airline, Airport, Flight, Leg } from '../world/types'
import { airlineRow, airportRow, typeRow } from './records/airportRow'
import { flightRow } from './records/flightRow'
import { registrationRow } from './records/registrationRow'
import { searchRecords } from './searchWords'

/**
 * A missing q becomes empty text, for which searchRecords returns nothing, so a search without
 * text gives empty lists instead of an error.
 */
const typed = { q: withDefault(text, ''), limit: withDefault(count, 10) }

interface Search extends Asked {
  query: { q: string; limit: number }
}

/** Large ones first. */
const findAirports = ({ query, world }: Search) =>
  searchRecords(
    world.airports,
    query.q,
    ({ city, country, iata, icao, name }: Airport) => ({
      codes: [iata, icao],
      names: [name, city, world.countryName(country)],
    }),
    ({ size }) => size === 'l',
  )
    .slice(0, query.limit)
    .map(airport => airportRow(world, airport))

const findAirlines = ({ query, world }: Search) =>
  searchRecords(world.airlines, query.q, ({ iata, icao, name }: Airline) => ({
    codes: [iata, icao],
    names: [name],
  }))
    .slice(0, query.limit)
    .map(airlineRow)

const findTypes = ({ query, world }: Search) =>
  searchRecords(world.aircraftTypes, query.q, ({ code, name }: AircraftType) => ({
    codes: [code],
    names: [name],
  }))
    .slice(0, query.limit)
    .map(typeRow)

/** Those in the air first. */
export function findAircraft({ now, world }: Asked, typedText: string) {
  // Membership goes by object identity: an aircraft counts as flying only if the flight refers to
  // the same object that world.aircraft holds. Flights without an aircraft add undefined, which
  // matches none.
  const flying = new Set(world.live(now).map(({ aircraft }) => aircraft))
  return searchRecords(
    world.aircraft,
    typedText,
    ({ model, registration }: Aircraft) => ({ codes: [registration], names: [model] }),
    aircraft => flying.has(aircraft),
  )
}

const findRegistrations = (search: Search) =>
  findAircraft(search, search.query.q)
    .slice(0, search.query.limit)
    .map(aircraft => registrationRow(search, aircraft))

/** By number, callsign or registration: those in the air, then the next or last flight of other numbers. */
function findFlights(search: Search) {
  const { now, query, world } = search
  // Blocked flights are removed before the search, so they take no places within the limit.
  const live = searchRecords(
    world.live(now).filter(({ blocked }) => !blocked),
    query.q,
    ({ aircraft, leg }: Flight) => ({ codes: [...numbersOf(leg), aircraft?.registration], names: [] }),
  ).slice(0, query.limit)
  // Numbers already listed as live, so that the second pass does not add another flight of the
  // same number.
  const shown = new Set(live.map(({ leg }) => leg.flightNumber?.icao))
  const others =
    live.length < query.limit
      ? searchRecords(world.legs({}), query.q, leg => ({ codes: numbersOf(leg), names: [] }))
      : []
  // Several legs can share one number, and each number is tried once, even if it has no current
  // flight or a blocked one. With a limit of 10 and 3 live flights, at most 7 are added. The live
  // array is the copy made by slice, so pushing to it leaves the world's own list alone.
  for (const { flightNumber } of others) {
    if (live.length >= query.limit) break
    if (!flightNumber || shown.has(flightNumber.icao)) continue
    shown.add(flightNumber.icao)
    const flight = world.currentFlight({ number: flightNumber.icao }, now)
    if (flight && !flight.blocked) live.push(flight)
  }
  return live.map(flight => flightRow(search, flight))
}

const numbersOf = ({ callsign, flightNumber }: Leg) => [flightNumber?.iata, flightNumber?.icao, callsign]

/** Airlines that fly from or to an airport, or between two. */
function airlinesOfRoute(
  { query, world }: Search,
  origin: string | undefined,
  destination: string | undefined,
) {
  // An airline flies many legs, and the set keeps it once; legs without an airline leave an
  // undefined, which the next line removes.
  const airlines = new Set(world.legs({ origin, destination }).map(({ airline }) => airline))
  const rows = [...airlines].filter(airline => airline !== undefined)
  // Without text all airlines of the route are listed by name, as searchRecords would return none.
  // It also remembers the codes and names of a record from its first reading, so this description
  // has to stay equal to the one in findAirlines.
  const matching = query.q
    ? searchRecords(rows, query.q, ({ iata, icao, name }) => ({ codes: [iata, icao], names: [name] }))
    : rows.sort((a, b) => a.name.localeCompare(b.name))
  return matching.slice(0, query.limit).map(airlineRow)
}

export const searchRoutes = [
  route({
    method: 'GET',
    host: 'site',
    path: '/search/advanced',
    query: typed,
    // The limit counts for each list separately: with the default of 10, up to 50 rows come back.
    answer: (search): QuickSearchAnswer => ({
      flights: findFlights(search),
      registrations: findRegistrations(search),
      airports: findAirports(search),
      airlines: findAirlines(search),
      aircraft: findTypes(search),
    }),
  }),
  route({
    method: 'GET',
    host: 'site',
    path: '/search/suggestions/registration',
    query: typed,
    answer: (search): Suggestions<RegistrationRow> => ({ data: findRegistrations(search) }),
  }),
  route({
    method: 'GET',
    host: 'site',
    path: '/search/suggestions/aircraft',
    query: typed,
    answer: (search): Suggestions<AircraftTypeRef> => ({ data: findTypes(search) }),
  }),
  route({
    method: 'GET',
    host: 'site',
    path: '/search/airlines',
    query: { ...typed, origin: optional(text), destination: optional(text) },
    answer: search => {
      const { destination, origin } = search.query
      // One end is enough to narrow the search, and an empty one counts as not given.
      return origin || destination ? airlinesOfRoute(search, origin, destination) : findAirlines(search)
    },
  }),
  route({ method: 'GET', host: 'site', path: '/search/airports', query: typed, answer: findAirports }),
]
