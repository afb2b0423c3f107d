// The live movements panel of one airport.

import type { AirportDetails, AirportInfoAnswer } from '@/contract/airports'
import type { LiveBoardRow } from '@/contract/flightLists'
import type { RootState } from '@/store/state'

export interface AirportLiveTable {
  dataFrom?: LiveBoardRow[] // arrivals
  dataTo?: LiveBoardRow[] // departures
}

// Whatever airport record the caller had.
export interface LiveAirport
  extends Pick<AirportDetails, 'icao'>,
    Partial<Pick<AirportDetails, 'iata' | 'lat' | 'lon'>>,
    Partial<Pick<AirportInfoAnswer, 'latitude' | 'longitude'>> {
  type?: string
  apttype?: string
}

export const AIRPORT_LIVE_ERROR_LIMIT = 30

/**
 * `airport` is what the panel shows now, `rememberAirport` what a toggle without an airport goes
 * back to after a discard. The casts matter, since `AirportLiveState` is taken from this object
 * and a plain `null` would admit no airport.
 */
export const initialState = {
  data: {} as AirportLiveTable,
  airport: null as LiveAirport | null,
  rememberAirport: null as LiveAirport | null,
  isVisible: false,
  hiddenForFlight: false, // the user looks at a flight of the panel
  isFetching: false,
  error: 0, // failures in a row
}

export type AirportLiveState = typeof initialState

export const fetchAirportLive = (airport: LiveAirport) =>
  ({ type: 'AIRPORTLIVE/FETCHING_DATA', airport }) as const
/**
 * Unlike `fetchAirportLive` this keeps airport, rows and the count of failures, so that failures
 * in a row add up over the repeats.
 */
export const repeatFetchingAirportLive = () => ({ type: 'AIRPORTLIVE/REPEAT_FETCHING' }) as const
/**
 * Carries the airport that was asked for, because the reducer takes the rows only if its `icao` is
 * still that of the state.
 */
export const airportLiveLoaded = (data: AirportLiveTable, airport: LiveAirport) =>
  ({ type: 'AIRPORTLIVE/FETCHING_DATA_SUCCESS', data, airport }) as const
export const airportLiveFailed = (airport: LiveAirport | null) =>
  ({ type: 'AIRPORTLIVE/FETCHING_DATA_FAILURE', airport }) as const
export const toggleAirportLive = (airport?: LiveAirport | null, hiddenForFlight = false) =>
  ({ type: 'AIRPORTLIVE/TOGGLE_VISIBLE', airport, hiddenForFlight }) as const
export const discardAirportLive = (discardRemember = false, keepVisibility = false) =>
  ({ type: 'AIRPORTLIVE/DISCARD_DATA', discardRemember, keepVisibility }) as const

type Action = ReturnType<
  | typeof fetchAirportLive
  | typeof repeatFetchingAirportLive
  | typeof airportLiveLoaded
  | typeof airportLiveFailed
  | typeof toggleAirportLive
  | typeof discardAirportLive
>

/** What an earlier visit left: its rows are out of date, and nothing is under way any more. */
export const restoreAirportLive = (stored: AirportLiveState): AirportLiveState => ({
  ...stored,
  data: {},
  isFetching: false,
})

// Never the rows of another airport.
const boardOf = (state: AirportLiveState, airport: LiveAirport | null) =>
  airport?.icao === state.airport?.icao ? state.data : {}

export function airportLive(state = initialState, action: Action): AirportLiveState {
  switch (action.type) {
    case 'AIRPORTLIVE/FETCHING_DATA':
      // Asking again for the same airport keeps its rows until the new ones come; another `icao`
      // starts with an empty board.
      return {
        ...state,
        data: boardOf(state, action.airport),
        airport: action.airport,
        rememberAirport: action.airport,
        isFetching: true,
        error: 0,
      }
    case 'AIRPORTLIVE/REPEAT_FETCHING':
      return { ...state, isFetching: true }
    case 'AIRPORTLIVE/FETCHING_DATA_SUCCESS':
      // The panel may have closed or turned to another airport while the board was on its way.
      if (state.airport?.icao !== action.airport.icao) return { ...state, isFetching: false }
      return { ...state, data: action.data, isFetching: false, error: 0 }
    case 'AIRPORTLIVE/FETCHING_DATA_FAILURE':
      // The rows stay as they are. Two failures and then a success take `error` to 1, 2 and back
      // to 0.
      return { ...state, isFetching: false, error: state.error + 1 }
    case 'AIRPORTLIVE/DISCARD_DATA':
      // Board, airport, failures and `hiddenForFlight` are reset in any case. `keepVisibility` can
      // leave an open panel open, but never opens a closed one.
      return {
        ...initialState,
        rememberAirport: action.discardRemember ? null : state.rememberAirport,
        isVisible: action.keepVisibility && state.isVisible,
      }
    case 'AIRPORTLIVE/TOGGLE_VISIBLE': {
      // The caller's airport wins, then the remembered one, which is all that can be left after a
      // discard. Visibility flips whichever it is: naming another airport while the panel is open
      // closes it.
      const airport = action.airport ?? state.rememberAirport ?? state.airport
      return {
        ...state,
        airport,
        data: boardOf(state, airport),
        isVisible: !state.isVisible,
        hiddenForFlight: action.hiddenForFlight,
      }
    }
    default:
      return state
  }
}

/**
 * Adds the key of this slice to the shared `RootState` by declaration merging; its type follows
 * what the reducer returns.
 */
declare module '@/store/state' {
  interface RootState {
    airportLive: ReturnType<typeof airportLive>
  }
}

export const selectAirportLive = (state: Pick<RootState, 'airportLive'>) => state.airportLive
