/*
 * Keeps a user's latest searches as plain data; the functions never change the history they are
 * given. Picked things go into one list per kind, while texts, routes and airport filters share
 * the `recent` list. Adding puts the newest entry first, drops its older twin and cuts the list to
 * five. Removing works on `recent` alone.
 */
import type { AirportListItem } from '@/api/reference/airports'
import type { AircraftTypeRef, RegistrationRow } from '@/contract/aircraft'
import type { AirlineRef } from '@/contract/airlines'
import type { FlightRow } from '@/contract/flightRow'

// The searches that a user made lately, newest first.

const maxEntries = 5

// Lists of picked things, each with the field that tells its entries apart.
const typedLists = {
  airports: 'icao',
  airlines: 'alic',
  flights: 'cs',
  registrations: 'acr',
  aircraftTypes: 'act',
} as const

type TypedSearch = keyof typeof typedLists
type TextSearch = 'quick' | 'byAirline'
type RecordSearch = 'byRoute' | 'byAirport'
export type SearchKind = TypedSearch | TextSearch | RecordSearch

/** An airport as searches find it. */
export type PickedAirport = Pick<AirportListItem, 'icao'> & Partial<AirportListItem>

/** What the pickers return. */
interface PickedRecords {
  airports: PickedAirport
  airlines: AirlineRef
  flights: FlightRow
  registrations: RegistrationRow
  aircraftTypes: AircraftTypeRef
}

export interface RouteSearch {
  origin?: PickedAirport
  destination?: PickedAirport
  airline?: Partial<AirlineRef>
  flight?: string
  date?: number // seconds
  /**
   * Written by withKey on storing; comparisons build it again from the other fields.
   */
  key?: string
}
export interface AirportSearch {
  filter?: string
  selectedCountry?: string
  key?: string
}

interface SearchQueries extends PickedRecords {
  quick: string
  byAirline: string
  byRoute: RouteSearch
  byAirport: AirportSearch
}
export type SearchQuery<Kind extends SearchKind = SearchKind> = SearchQueries[Kind]

/** The recent searches are of these kinds. */
type RecentKind = TextSearch | RecordSearch
/**
 * Pairs each kind with its own query type, so that checking `type` also narrows `query`.
 */
export type RecentSearch = { [Kind in RecentKind]: { type: Kind; query: SearchQuery<Kind> } }[RecentKind]

export type SearchHistory = { [Kind in TypedSearch]: PickedRecords[Kind][] } & {
  /**
   * May be absent, which `without` takes for an empty list.
   */
  recent?: RecentSearch[]
  // Empty, as earlier versions left them.
  quick: unknown[]
  byRoute: unknown[]
  byAirline: unknown[]
  byAirport: unknown[]
}

export const emptySearchHistory: SearchHistory = {
  airports: [],
  airlines: [],
  flights: [],
  registrations: [],
  aircraftTypes: [],
  recent: [],
  quick: [],
  byRoute: [],
  byAirline: [],
  byAirport: [],
}

// Who has no IATA code comes with an empty one.
const placeCode = (place: RouteSearch['origin']) => place?.iata || place?.icao || ''

/**
 * From LIS to an airport with only the ICAO code EGLL gives 'LIS-EGLL--', the last two parts being
 * airline and flight. The date is left out, so the same route on another day replaces the earlier
 * entry.
 */
const routeKey = ({ origin, destination, airline, flight }: RouteSearch) =>
  [placeCode(origin), placeCode(destination), airline?.alia || airline?.alic || '', flight || ''].join('-')

const airportKey = ({ filter, selectedCountry }: AirportSearch) =>
  [filter ?? '', selectedCountry ?? ''].join('-')

/** Tells searches by several fields apart; a search for a text needs no key. */
function buildHistoryKey({ search, history }: { search: SearchKind; history: SearchQuery }) {
  if (search === 'byRoute') return routeKey(history as RouteSearch)
  return search === 'byAirport' ? airportKey(history as AirportSearch) : null
}

/**
 * A text has no key and stands for itself.
 */
const identity = ({ type, query }: RecentSearch) => buildHistoryKey({ search: type, history: query }) ?? query

/**
 * A route needs at least one airport: an airline or a flight alone is not kept.
 */
function isEmpty(search: RecentSearch) {
  if (!search.query) return true
  if (search.type === 'byRoute') return !search.query.origin && !search.query.destination
  return search.type === 'byAirport' && !search.query.filter && !search.query.selectedCountry
}

const recentKinds: SearchKind[] = ['quick', 'byAirline', 'byRoute', 'byAirport']
const isRecent = (search: { type: SearchKind }): search is RecentSearch => recentKinds.includes(search.type)

/**
 * The kind is compared too, since the same text may be both a quick and an airline search.
 */
const without = (recent: RecentSearch[] = [], search: RecentSearch) =>
  recent.filter(other => other.type !== search.type || identity(other) !== identity(search))

function withKey({ type, query }: RecentSearch) {
  const key = buildHistoryKey({ search: type, history: query })
  return { type, query: key === null ? query : { ...(query as RouteSearch), key } } as RecentSearch
}

/**
 * The older twin goes before the cut, so repeating D in F, E, D, C, B gives D, F, E, C, B and
 * loses nothing.
 */
function addPicked<Row extends object>(rows: Row[], picked: Row, field: keyof Row) {
  return [picked, ...rows.filter(row => row[field] !== picked[field])].slice(0, maxEntries)
}

export function addSearch(history: SearchHistory, type: SearchKind, query: SearchQuery): SearchHistory {
  const search = { type, query }
  if (isRecent(search)) {
    if (isEmpty(search)) return history
    const recent = [withKey(search), ...without(history.recent, search)].slice(0, maxEntries)
    return { ...history, recent }
  }
  const list = type as TypedSearch
  // A history without this list is returned unchanged.
  if (!history[list]) return history
  const rows = addPicked(history[list] as object[], query as object, typedLists[list] as never)
  return { ...history, [list]: rows }
}

export function removeSearch(history: SearchHistory, type: SearchKind, query: SearchQuery): SearchHistory {
  const search = { type, query }
  // Picked things cannot be removed here; the same history comes back.
  return isRecent(search) ? { ...history, recent: without(history.recent, search) } : history
}
