// The mailbox through which any screen asks the map to show something.

import type { AirportInfo } from '@/api/reference/airports'

/** Locates a live flight, and opens its page when it is not live. */
export interface LiveFlightQuery {
  key: 'fnia' | 'acr'
  type: 'flights' | 'registration' | 'airports'
  query: string
  fnia?: string
  acr?: string
  fid?: number | string
}

/** An empty list stands for a code that names no airport. */
export type FoundAirport = AirportInfo | []

export type FilterMapKind = 'airport' | 'aircraft' | 'airline'

/**
 * The requests at rest: 0 or an empty list means that nothing is asked. Kept apart from the
 * initial state so that `discardChecker` can clear just these.
 */
const noRequests = {
  checkLive: 0 as number | string, // flight id
  checkAirport: 0 as 0 | FoundAirport,
  checkLocation: 0 as 0 | [latitude: number, longitude: number],
  filterMap: [] as [] | [kind: FilterMapKind, id: string],
  setMapZoom: 0,
}
const initialState = {
  ...noRequests,
  searchHistory: '' as '' | LiveFlightQuery, // the last one that was not found
  randomSearch: null as true | null,
  searchByRoute: null as unknown,
  isFetching: false,
  results: null as number | false | null,
}
type SearchState = typeof initialState

export const checkLive = (fid: number | string) => ({ type: 'SEARCH/CHECK_LIVE', checkLive: fid }) as const
/** The effect finds the airport of the code. */
export const checkAirport = (id: string) => ({ type: 'SEARCH/CHECK_AIRPORT', id }) as const
/**
 * Sent by the saga once the lookup for `checkAirport` has been answered.
 */
export const airportFound = (airport: FoundAirport) =>
  ({ type: 'SEARCH/AIRPORT_INFO', checkAirport: airport }) as const
export const checkLocation = (position: [latitude: number, longitude: number]) =>
  ({ type: 'SEARCH/CHECK_LOCATION', checkLocation: position }) as const
export const filterMap = (kind: FilterMapKind, id: string) =>
  ({ type: 'SEARCH/FILTER_MAP', filterMap: [kind, id] as [FilterMapKind, string] }) as const
/**
 * Clears all pending requests at once, whichever of them was set.
 */
export const discardChecker = () => ({ type: 'SEARCH/DISCARD_CHECKER' }) as const
/**
 * Starts the lookup in the saga and leaves the zoom for when the flight is found.
 */
export const searchLiveFlight = (search: LiveFlightQuery, zoom: number | null = 0) =>
  ({ type: 'SEARCH/SEARCH_LIVE_FLIGHT', search, zoom }) as const
export const liveFlightFound = (id: number) => ({ type: 'SEARCH/SEARCH_LIVE_FLIGHT_SUCCESS', id }) as const
export const liveFlightNotFound = (search: LiveFlightQuery) =>
  ({ type: 'SEARCH/SEARCH_LIVE_FLIGHT_NOT_FOUND', search }) as const
export const startRandomSearch = () => ({ type: 'SEARCH/START_RANDOM_SEARCH' }) as const
export const discardRandomSearch = () => ({ type: 'SEARCH/DISCARD_RANDOM_SEARCH' }) as const
/**
 * Truthy values start a search; a falsy one withdraws it.
 */
export const searchByRoute = (values: unknown) => ({ type: 'SEARCH/SEARCH_BY_ROUTE', values }) as const
export const searchCompleted = (results: number | false) =>
  ({ type: 'SEARCH/SEARCH_COMPLETED', results }) as const

/**
 * `checkAirport` is not among these, since it only wakes the saga and changes no state by itself.
 */
type Action = ReturnType<
  | typeof checkLive
  | typeof airportFound
  | typeof checkLocation
  | typeof filterMap
  | typeof discardChecker
  | typeof searchLiveFlight
  | typeof liveFlightFound
  | typeof liveFlightNotFound
  | typeof startRandomSearch
  | typeof discardRandomSearch
  | typeof searchByRoute
  | typeof searchCompleted
>

export function search(state = initialState, action: Action): SearchState {
  switch (action.type) {
    case 'SEARCH/CHECK_LIVE':
      return { ...state, checkLive: action.checkLive }
    case 'SEARCH/AIRPORT_INFO':
      // An empty list is truthy, so a code without an airport can still be told from 0, where
      // nothing was asked.
      return { ...state, checkAirport: action.checkAirport }
    case 'SEARCH/CHECK_LOCATION':
      return { ...state, checkLocation: action.checkLocation }
    case 'SEARCH/FILTER_MAP':
      return { ...state, filterMap: action.filterMap }
    case 'SEARCH/DISCARD_CHECKER':
      // The last search not found, the random search and the search by route are left as they
      // were.
      return { ...state, ...noRequests }
    case 'SEARCH/SEARCH_LIVE_FLIGHT':
      // Set before the answer is known: a search with zoom 8 stores 8 at once, and the id follows
      // with the success action. A null zoom becomes 0, so the zoom of an earlier search does not
      // linger.
      return { ...state, setMapZoom: action.zoom ?? 0 }
    case 'SEARCH/SEARCH_LIVE_FLIGHT_SUCCESS':
      // Uses the same field as `checkLive`, so a flight found by name is shown in the same way as
      // one asked for by id. The zoom from the search stays.
      return { ...state, checkLive: action.id }
    case 'SEARCH/SEARCH_LIVE_FLIGHT_NOT_FOUND':
      // A new record each time, so that the same search opens its page again.
      return { ...state, searchHistory: { ...action.search } }
    case 'SEARCH/START_RANDOM_SEARCH':
      return { ...state, randomSearch: true }
    case 'SEARCH/DISCARD_RANDOM_SEARCH':
      return { ...state, randomSearch: null }
    case 'SEARCH/SEARCH_BY_ROUTE':
      // Old results go as soon as a new search starts, so null means that no answer is there yet.
      return { ...state, isFetching: !!action.values, searchByRoute: action.values, results: null }
    case 'SEARCH/SEARCH_COMPLETED':
      // Dropping the values marks the search as done; `results` then holds a number or false.
      return { ...state, isFetching: false, searchByRoute: null, results: action.results }
    default:
      return state
  }
}

/**
 * Adds this slice to the global state type, so selectors elsewhere can read `state.search` with
 * its types.
 */
declare module '@/store/state' {
  interface RootState {
    search: ReturnType<typeof search>
  }
}
