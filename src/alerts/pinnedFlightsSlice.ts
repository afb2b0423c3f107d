/*
 * Keeps the flights that the user has pinned, keyed by fid, with the state of their refresh. Pins
 * are added and deleted directly in the reducer, while an update only raises isFetching here; the
 * saga then answers with a complete new record or with a failure.
 */
import type { FlightInfo } from '@/contract/flightInfo'
import type { RootState } from '@/store/state'

export interface PinnedFlight {
  key: 'fnia' | 'acr' // the kind of flight information asked for
  query: string
  fid: number | string
  /**
   * Filled in by a refresh, so it can be missing on a new pin.
   */
  flight?: FlightInfo
}

const initialState = { data: {} as Record<string, PinnedFlight>, isFetching: false, error: false }

export const addPinnedFlight = (flightData: PinnedFlight) =>
  ({ type: 'PINNED_FLIGHTS/ADD_PINNED_FLIGHT', flightData }) as const
export const deletePinnedFlight = (fid: number | string) =>
  ({ type: 'PINNED_FLIGHTS/DELETE_PINNED_FLIGHT', fid }) as const
export const updatePinnedFlights = () => ({ type: 'PINNED_FLIGHTS/UPDATE_PINNED_FLIGHTS' }) as const
export const pinnedFlightsUpdated = (data: Record<string, PinnedFlight>) =>
  ({ type: 'PINNED_FLIGHTS/UPDATE_PINNED_FLIGHTS_SUCCESS', data }) as const
export const pinnedFlightsFailed = () => ({ type: 'PINNED_FLIGHTS/UPDATE_PINNED_FLIGHTS_FAILURE' }) as const

type Action = ReturnType<
  | typeof addPinnedFlight
  | typeof deletePinnedFlight
  | typeof updatePinnedFlights
  | typeof pinnedFlightsUpdated
  | typeof pinnedFlightsFailed
>

export function pinnedFlights(state = initialState, action: Action): typeof initialState {
  switch (action.type) {
    case 'PINNED_FLIGHTS/ADD_PINNED_FLIGHT':
      // Pinning the same fid again replaces the entry.
      return { ...state, data: { ...state.data, [action.flightData.fid]: action.flightData } }
    case 'PINNED_FLIGHTS/DELETE_PINNED_FLIGHT': {
      // Copies all entries but this one. A numeric fid matches too, as object keys are strings; an
      // unknown one removes nothing.
      const { [action.fid]: _removed, ...data } = state.data
      return { ...state, data }
    }
    case 'PINNED_FLIGHTS/UPDATE_PINNED_FLIGHTS':
      return { ...state, isFetching: true, error: false }
    case 'PINNED_FLIGHTS/UPDATE_PINNED_FLIGHTS_SUCCESS':
      // Replaces the whole record, which is how flights left out by the refresh disappear.
      return { data: action.data, isFetching: false, error: false }
    case 'PINNED_FLIGHTS/UPDATE_PINNED_FLIGHTS_FAILURE':
      // The last known flights stay visible beside the error.
      return { ...state, isFetching: false, error: true }
    default:
      return state
  }
}

declare module '@/store/state' {
  interface RootState {
    pinnedFlights: ReturnType<typeof pinnedFlights>
  }
}

export const selectPinnedFlights = (state: Pick<RootState, 'pinnedFlights'>) => state.pinnedFlights
