/*
 * Turns airports into flat list rows: titles, countries and airports, told apart by their type.
 * groupAirports builds a map from initials to country codes to airports, already in display order,
 * and countryRows and rowsOfCountries merely flatten it, relying on maps to keep the order of
 * insertion. Names and titles are taken in the language current at the call, so callers have to
 * build the rows anew when it changes.
 */
import type { AirportListItem } from '@/api/reference/airports'
import { getLocalCountryName } from '@/api/reference/countries'
import type { GroupedAirports } from '@/core/routeNames'
import type { PickedAirport } from '@/core/searchHistory'
import { fillIn } from '@/i18n/fillIn'
import i18n, { t } from '@/i18n/i18n'
import { initialOf } from './initialOf'

export type AirportListRow =
  | { type: 'title'; data: string }
  | { type: 'country'; data: { countryCode: string } }
  | { type: 'airport'; data: PickedAirport }

// Texts are compared by their code units, which for thousands of names is much faster than by a language's rules.
const compare = (a: string, b: string) => (a < b ? -1 : a > b ? 1 : 0)

/**
 * Sorts a copy, because sort would reorder the caller's array. Airports without a city come first.
 */
export const sortByCity = <Airport extends PickedAirport>(airports: Airport[]) =>
  [...airports].sort((a, b) => compare(a.city ?? '', b.city ?? ''))

export function groupAirports(airports: AirportListItem[], withAirports: boolean): GroupedAirports {
  const ofCountries = new Map<string, AirportListItem[]>()
  for (const airport of airports) {
    // Airports without a country drop out, so they are found by a query but never below a country.
    if (!airport.country) continue
    const code = airport.country_code ?? ''
    const ofCountry = ofCountries.get(code) ?? []
    if (withAirports) ofCountry.push(airport)
    // Stored even when it stays empty: without airports the key alone makes the country appear.
    ofCountries.set(code, ofCountry)
  }

  // By code units "É" comes after "Z", so Égypte would stand behind every plain letter; the
  // collator puts it before Espagne.
  const inOrder = i18n.language === 'en' ? compare : new Intl.Collator(i18n.language).compare
  const countries = [...ofCountries]
    .map(([code, ofCountry]) => ({ code, ofCountry, name: getLocalCountryName(code) ?? '' }))
    .sort((a, b) => inOrder(a.name, b.name))

  const groups: GroupedAirports = new Map()
  // The countries arrive sorted, so each initial is inserted when its first country comes and both
  // levels of the map end up in order. Map.set returns the map, which lets one line create or
  // extend a group: P starts with pe and then gains pt.
  for (const { code, ofCountry, name } of countries) {
    const initial = initialOf(name, i18n.language)
    groups.set(initial, (groups.get(initial) ?? new Map()).set(code, ofCountry))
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
  [...groups].flatMap(([initial, countries]): AirportListRow[] => [
    ...(initial ? [{ type: 'title' as const, data: initial }] : []),
    ...[...countries.keys()].map(countryCode => ({ type: 'country' as const, data: { countryCode } })),
  ])

/** Only English joins the two words without another between them. */
function titleOf(countryCode: string) {
  const country = getLocalCountryName(countryCode)
  if (i18n.language === 'en') return `${country} ${t('airports')}`
  // The em tags go first, since a title is plain text and would show them as they are.
  return fillIn(t('airportsFromCountry').replace(/<\/?em>/g, ''), { country })
}

/** "Portugal Airports" and the airports themselves. */
export const rowsOfCountries = (groups: GroupedAirports): AirportListRow[] =>
  [...groups.values()]
    .flatMap(countries => [...countries])
    .flatMap(([code, airports]) => titledRows(titleOf(code), airports))

/**
 * These names are also the translation keys of the titles. airportGroups follows the order of the
 * object's keys, so its caller decides which list comes first.
 */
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
