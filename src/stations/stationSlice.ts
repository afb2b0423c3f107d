/*
 * Holds the one station that the map shows, along with the outline of its coverage. Its data
 * changes in steps: the fetch leaves it alone, the target fills it and the full record then
 * replaces the target. The coverage is loaded on its own and has its own flags, so its failure
 * does not touch the record.
 */
import type { StationInfo } from '@/contract/stations'
import type { StationMapTarget } from '@/core/settingsSlice'
import type { LatLng } from '@/platform/capabilities'
import type { RootState } from '@/store/state'

const initialState = {
  data: {} as Partial<StationInfo | StationMapTarget>, // the target, then the station's own record
  isFetching: false,
  error: false,
  range: [] as LatLng[], // outline of the coverage
  isFetchingRange: false,
  errorRange: false,
}

export const fetchStation = () => ({ type: 'STATION/FETCHING_DATA' }) as const
export const stationTargeted = (data: StationMapTarget) =>
  ({ type: 'STATION/STATION_PRE_DATA', data }) as const
export const stationLoaded = (data: StationInfo) => ({ type: 'STATION/FETCHING_DATA_SUCCESS', data }) as const
export const stationFailed = () => ({ type: 'STATION/FETCHING_DATA_FAILURE' }) as const
export const fetchStationRange = () => ({ type: 'STATION/FETCHING_RANGE' }) as const
export const stationRangeLoaded = (range: LatLng[]) =>
  ({ type: 'STATION/FETCHING_RANGE_SUCCESS', range }) as const
export const stationRangeFailed = () => ({ type: 'STATION/FETCHING_RANGE_FAILURE' }) as const
export const discardStation = () => ({ type: 'STATION/DISCARD_DATA' }) as const

type Action = ReturnType<
  | typeof fetchStation
  | typeof stationTargeted
  | typeof stationLoaded
  | typeof stationFailed
  | typeof fetchStationRange
  | typeof stationRangeLoaded
  | typeof stationRangeFailed
  | typeof discardStation
>

export function station(state = initialState, action: Action): typeof initialState {
  switch (action.type) {
    case 'STATION/FETCHING_DATA':
      // The old outline goes at once, since it may belong to another station.
      return { ...state, range: [], isFetching: true, error: false }
    case 'STATION/STATION_PRE_DATA':
      return { ...state, data: action.data }
    case 'STATION/FETCHING_DATA_SUCCESS':
      // The record is not merged with the target: { sn: 'A', country: 'Portugal' } followed by {
      // sn: 'A', city: 'Lisbon' } leaves no country.
      return { ...state, isFetching: false, data: action.data }
    case 'STATION/FETCHING_DATA_FAILURE':
      // The target goes too, so no half-known station remains beside the error.
      return { ...state, data: {}, range: [], isFetching: false, error: true }
    case 'STATION/FETCHING_RANGE':
      return { ...state, range: [], isFetchingRange: true, errorRange: false }
    case 'STATION/FETCHING_RANGE_SUCCESS':
      return { ...state, isFetchingRange: false, range: action.range }
    case 'STATION/FETCHING_RANGE_FAILURE':
      // The range is already empty here, because the fetch cleared it.
      return { ...state, isFetchingRange: false, errorRange: true }
    case 'STATION/DISCARD_DATA':
      // Clears both errors and both loading flags as well.
      return initialState
    default:
      return state
  }
}

declare module '@/store/state' {
  interface RootState {
    station: ReturnType<typeof station>
  }
}

/**
 * Asks for no more than this slice, so a caller that holds only part of the state can use it.
 */
export const selectStation = (state: Pick<RootState, 'station'>) => state.station
