/*
 * Answers requests for an airline's details and statistics from the simulated world. Both routes
 * look the airline up by its ICAO code and answer an empty object if there is none. The figures
 * come from the legs of the timetable, taken as flown daily and multiplied by a number of days,
 * and only today's flights are really counted. A few airlines deliberately get another shape of
 * answer, chosen by the two sets of codes below.
 */
import type { AirlineAircraft, AirlineAirport, AirlineDetails, AirlineStatistics } from '@/contract/airlines'
import { asSentence } from '@/i18n/asSentence'
import { route } from '../http/route'
import { type Language, say, textIn } from '../texts/language'
import type { Aircraft, Airline, Ms, World } from '../world/types'
import { airlineRow } from './records/airportRow'
import { tally } from './tally'

const day = 86_400_000

/** Some airlines answer their fleet as a record, some have no statistics. */
const keyedFleets = new Set(['THY'])
const withoutStatistics = new Set(['ADB'])

/**
 * An empty fleet becomes undefined rather than an empty list. In the keyed form the registration
 * is the key, so of two rows with the same registration the later one would win.
 */
function fleet(aircraft: Aircraft[], isKeyed: boolean) {
  if (aircraft.length === 0) return undefined
  const rows = aircraft.map(
    ({ model, photos, registration, type }): AirlineAircraft => ({
      acr: registration,
      acd: model,
      act: type.code,
      th1: photos[0]?.file,
    }),
  )
  return isKeyed ? Object.fromEntries(rows.map(row => [row.acr, row])) : rows
}

function airlineDetails(world: World, airline: Airline): AirlineDetails {
  // Owners are compared as objects, not by code, so the airline must be the very one that the
  // world holds. Blocked aircraft stay out of the fleet.
  const aircraft = world.aircraft.filter(({ airline: owner, blocked }) => owner === airline && !blocked)
  return {
    ...airlineRow(airline),
    alia: airline.iata,
    movements: world.legs({ airline: airline.icao }).length * 7,
    fleet: fleet(aircraft, keyedFleets.has(airline.icao)),
  }
}

/** "Last 7 days"; the app's text stands in brackets. */
const lastDays = (days: number, language: Language) =>
  asSentence(textIn(language, 'lastNDays', { days }).slice(1, -1), language)

function airlineStatistics(world: World, airline: Airline, now: Ms, language: Language): AirlineStatistics {
  if (withoutStatistics.has(airline.icao)) return { utilization: 'mock', airports: 'mock' }
  const legs = world.legs({ airline: airline.icao })
  // Rounds down to midnight UTC, whatever the time zone of the airline or the reader.
  const today = Math.floor(now / day) * day
  // A leg counts once for its origin and once for its destination. Unknown ends are dropped here,
  // so that the tally below can read the fields of every airport.
  const airports = legs.flatMap(leg => [leg.origin, leg.destination]).filter(airport => airport !== undefined)
  return {
    utilization: {
      [say(language, 'today')]: { flights: world.flights({ airline: airline.icao }, today, now).length },
      [lastDays(7, language)]: { flights: legs.length * 7 },
      [lastDays(30, language)]: { flights: legs.length * 30 },
    },
    airports: tally(airports).map(
      ([{ city, iata = '', icao }, count]): AirlineAirport => ({
        city,
        icao,
        iata,
        count: count * 365,
      }),
    ),
  }
}

export const airlineRoutes = [
  route({
    method: 'GET',
    host: 'site',
    path: '/data/airlines/info/:icao',
    answer({ path, world }) {
      const airline = world.airline(path.icao)
      return airline ? airlineDetails(world, airline) : {}
    },
  }),
  route({
    method: 'GET',
    host: 'site',
    path: '/data/airlines/statistics/:icao',
    answer({ language, now, path, world }) {
      const airline = world.airline(path.icao)
      return airline ? airlineStatistics(world, airline, now, language) : {}
    },
  }),
  route({ method: 'GET', host: 'site', path: '/data/aircraft/statistics/:registration', answer: () => ({}) }),
]
