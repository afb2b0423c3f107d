/*
 * Turns a stored search into the key of a translated text and the values to fill into it. Quick
 * and airline searches have a fixed key, while for routes and airports the fields that are present
 * choose it.
 */
import { localCountry } from '@/api/reference/countries'
import { getAirlineName } from '@/api/reference/labels'
import type { AirportSearch, RecentSearch, RouteSearch } from '@/core/searchHistory'
import type { Designator } from '@/format/unitChoice'
import { formatDesignator } from '@/format/units'
import type { TextKey, TextValues } from '@/i18n/i18n'

interface RecentText {
  key: TextKey
  values: TextValues
}

function routeText(
  { airline, flight, origin, destination }: RouteSearch,
  designator: Designator,
): RecentText | undefined {
  // From here on a missing destination means that there is an origin, which the choice of `where`
  // relies on.
  if (!origin && !destination) return undefined
  const code = (icao?: string, iata?: string) => formatDesignator(icao, iata, designator).primary ?? ''
  // Trimming matters when the city is missing: the text is then '(EGLL)' without a leading space.
  const place = (airport: RouteSearch['origin']) =>
    airport && `${airport.city ?? ''} (${code(airport.icao, airport.iata)})`.trim()

  // The two parts join into one key: an airline with a flight and both ends gives
  // 'airlineFlightFromOriginToDestination'. A flight without an airline counts as plain 'flights'.
  const what = !airline ? 'flights' : flight ? 'airlineFlight' : 'airlineFlights'
  const where = !destination ? 'FromOrigin' : origin ? 'FromOriginToDestination' : 'ToDestination'
  return {
    key: `${what}${where}`,
    values: {
      airline: airline && (getAirlineName(airline) ?? airline.alic),
      flight: airline && code(airline.alic, airline.alia) + flight,
      origin: place(origin),
      destination: place(destination),
    },
  }
}

function airportText({ filter, selectedCountry }: AirportSearch): RecentText | undefined {
  const country = selectedCountry && localCountry(selectedCountry)
  const values = { country, keyword: filter }
  // Tests the name and not the stored code, so a code that yields no name falls through to the
  // keyword.
  if (country) {
    return { key: filter ? 'airportsFromCountryContainingKeyword' : 'airportsFromCountry', values }
  }
  return filter ? { key: 'airportsContainingKeyword', values } : undefined
}

/** What a recent search was for; nothing for a damaged entry. */
export function recentSearchText(
  { type, query }: RecentSearch,
  designator: Designator,
): RecentText | undefined {
  if (type === 'quick') return { key: 'searchByKeyword', values: { keyword: query } }
  if (type === 'byAirline') return { key: 'airlinesContainingKeyword', values: { keyword: query } }
  return type === 'byRoute' ? routeText(query, designator) : airportText(query)
}
