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

export type TypedSearch = keyof typeof typedLists
export type TextSearch = 'quick' | 'byAirline'
export type RecordSearch = 'byRoute' | 'byAirport'
export type SearchKind = TypedSearch | TextSearch | RecordSearch

// A record as the pickers return it.
export type PickedRecord = { [field: string]: any }

interface RoutePlace {
  iata?: string | null
  icao?: string | null
}
export interface RouteSearch {
  origin?: (RoutePlace & PickedRecord) | null
  destination?: (RoutePlace & PickedRecord) | null
  airline?: ({ alia?: string | null; alic?: string | null } & PickedRecord) | null
  flight?: string | null
  date?: unknown
  key?: string
}
export interface AirportSearch {
  filter?: string
  selectedCountry?: string
  key?: string
}

export type RecentSearch =
  | { type: TextSearch; query: string }
  | { type: 'byRoute'; query: RouteSearch }
  | { type: 'byAirport'; query: AirportSearch }

export type SearchHistory = Record<TypedSearch, PickedRecord[]> & {
  recent?: RecentSearch[]
  // Kept for stored records only.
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

export type HistoryEntry = string | PickedRecord | RouteSearch | AirportSearch | null | undefined

const placeCode = (place?: RoutePlace | null) => place?.iata ?? place?.icao ?? ''

export function buildHistoryKey({ search, history }: { search: string; history?: HistoryEntry }) {
  if (search === 'byRoute') {
    const { origin, destination, airline, flight } = (history ?? {}) as RouteSearch
    return [
      placeCode(origin),
      placeCode(destination),
      airline?.alia ?? airline?.alic ?? '',
      flight || '',
    ].join('-')
  }
  if (search === 'byAirport') {
    const { filter, selectedCountry } = (history ?? {}) as AirportSearch
    return [filter ?? '', selectedCountry ?? ''].join('-')
  }
  return null
}

const identity = (type: string, query: HistoryEntry) =>
  type === 'byRoute' || type === 'byAirport' ? buildHistoryKey({ search: type, history: query }) : query

const isRecent = (search: string): search is TextSearch | RecordSearch =>
  ['quick', 'byAirline', 'byRoute', 'byAirport'].includes(search)

function isEmpty(search: TextSearch | RecordSearch, entry: HistoryEntry) {
  if (!entry) return true
  if (search === 'byRoute') return !(entry as RouteSearch).origin && !(entry as RouteSearch).destination
  if (search === 'byAirport')
    return !(entry as AirportSearch).filter && !(entry as AirportSearch).selectedCountry
  return false
}

function withoutRecent(recent: RecentSearch[] | undefined, search: string, query: HistoryEntry) {
  const wanted = identity(search, query)
  return (recent ?? []).filter(entry => entry.type !== search || identity(entry.type, entry.query) !== wanted)
}

export function addSearch(history: SearchHistory, search: SearchKind, entry: HistoryEntry): SearchHistory {
  if (isRecent(search)) {
    if (isEmpty(search, entry)) return history
    const key = buildHistoryKey({ search, history: entry })
    const query = key === null ? entry : { ...(entry as RouteSearch | AirportSearch), key }
    const recent = [{ type: search, query } as RecentSearch, ...withoutRecent(history.recent, search, entry)]
    return { ...history, recent: recent.slice(0, maxEntries) }
  }
  const field = typedLists[search]
  if (!field || !history[search]) return history
  const picked = entry as PickedRecord
  const others = history[search].filter(old => old[field] !== picked[field])
  return { ...history, [search]: [picked, ...others].slice(0, maxEntries) }
}

export function removeSearch(history: SearchHistory, search: string, query: HistoryEntry): SearchHistory {
  if (!isRecent(search)) return history
  return { ...history, recent: withoutRecent(history.recent, search, query) }
}
