import type { AirportListItem } from '@/api/reference/airports'
import { getCountryName } from '@/api/reference/countries'
import type { GroupedAirports } from '@/core/routeNames'
import type { PickedAirport } from '@/core/searchHistory'
import { t } from '@/i18n/i18n'

export type AirportListRow =
  | { type: 'title'; data: string }
  | { type: 'country'; data: { countryCode: string } }
  | { type: 'airport'; data: PickedAirport }

// Texts are compared by their code units, which for thousands of names is much faster than by a language's rules.
const compare = (a: string, b: string) => (a < b ? -1 : a > b ? 1 : 0)

export const sortByCity = <Airport extends PickedAirport>(airports: Airport[]) =>
  airports.toSorted((a, b) => compare(a.city ?? '', b.city ?? ''))

export function groupAirports(airports: AirportListItem[], withAirports: boolean): GroupedAirports {
  const groups: GroupedAirports = new Map()
  const located = airports.filter(airport => airport.country)
  for (const airport of located.sort((a, b) => compare(a.country!, b.country!))) {
    const letter = airport.country!.charAt(0)
    const code = airport.country_code ?? ''
    const countries = groups.get(letter) ?? new Map<string, AirportListItem[]>()
    const ofCountry = countries.get(code) ?? []
    if (withAirports) ofCountry.push(airport)
    groups.set(letter, countries.set(code, ofCountry))
  }
  return groups
}

export const airportRows = (airports: PickedAirport[]): AirportListRow[] =>
  airports.map(airport => ({ type: 'airport', data: airport }))

/** Nothing at all for an empty group. */
export const titledRows = (title: string, airports: PickedAirport[]): AirportListRow[] =>
  airports.length ? [{ type: 'title', data: title }, ...airportRows(airports)] : []

/** All countries, below the first letters of their names. */
export const countryRows = (groups: GroupedAirports): AirportListRow[] =>
  [...groups].flatMap(([letter, countries]): AirportListRow[] => [
    { type: 'title', data: letter },
    ...[...countries.keys()].map(countryCode => ({ type: 'country' as const, data: { countryCode } })),
  ])

/** "Portugal Airports" and the airports themselves. */
export const rowsOfCountries = (groups: GroupedAirports): AirportListRow[] =>
  [...groups.values()]
    .flatMap(countries => [...countries])
    .flatMap(([code, airports]) => titledRows(`${getCountryName(code)} ${t('airports')}`, airports))

type GroupTitle = 'recentSearches' | 'nearbyAirports' | 'searchResults'

/** Lists of airports below their titles, without one airport. */
export const airportGroups = (
  groups: Partial<Record<GroupTitle, PickedAirport[]>>,
  filterOut?: PickedAirport,
): AirportListRow[] =>
  Object.entries(groups).flatMap(([title, airports]) =>
    titledRows(
      t(title as GroupTitle),
      airports.filter(({ icao }) => icao !== filterOut?.icao),
    ),
  )
