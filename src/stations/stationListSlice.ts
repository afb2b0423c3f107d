/*
 * Keeps two separate lists of receivers, each with its rows, the place where its next page begins
 * and its loading flags. A fetch action marks its list as loading and also carries what the saga
 * needs for the request; a success or failure action then ends the loading. Every action but the
 * discard names its list, so the other one stays untouched.
 */
import type { StationListRow } from '@/contract/stations'

type StationListName = 'ranking' | 'new-units'
export interface StationListFilter {
  country?: string
  stateFilter?: string
  stationType?: string
}

const emptyList = {
  data: [] as StationListRow[],
  lastId: false as number | false, // where the next page begins
  isFetching: false,
  error: false,
}
/**
 * Both lists start from the same object. That works because the reducer builds new objects and
 * never changes this one.
 */
const initialState: Record<StationListName, typeof emptyList> = { ranking: emptyList, 'new-units': emptyList }

export const fetchStationList = (
  list: StationListName,
  filter: 'new-units' | StationListFilter,
  refresh: boolean,
  stateFilter?: string,
  skipCancel?: boolean,
) => ({ type: 'STATION_LIST/FETCHING_DATA', list, filter, refresh, stateFilter, skipCancel }) as const
export const stationListLoaded = (answer: {
  data: StationListRow[]
  lastId: number | false
  list: StationListName
  refresh: boolean
}) => ({ type: 'STATION_LIST/FETCHING_DATA_SUCCESS', ...answer }) as const
export const stationListFailed = (list: StationListName) =>
  ({ type: 'STATION_LIST/FETCHING_DATA_FAILURE', list }) as const
export const discardStationList = () => ({ type: 'STATION_LIST/DISCARD_DATA' }) as const

type Action = ReturnType<
  typeof fetchStationList | typeof stationListLoaded | typeof stationListFailed | typeof discardStationList
>

export function stationList(state = initialState, action: Action): typeof initialState {
  switch (action.type) {
    case 'STATION_LIST/FETCHING_DATA': {
      const list = state[action.list]
      // A refresh empties the rows at once, but lastId keeps its old value until the answer
      // replaces it.
      const data = action.refresh ? [] : list.data
      return { ...state, [action.list]: { ...list, data, isFetching: true, error: false } }
    }
    case 'STATION_LIST/FETCHING_DATA_SUCCESS': {
      // Further pages go below the rows already there: 20 rows and a page of 10 make 30. Nothing
      // is filtered for duplicates here.
      const data = action.refresh ? action.data : [...state[action.list].data, ...action.data]
      return { ...state, [action.list]: { data, lastId: action.lastId, isFetching: false, error: false } }
    }
    case 'STATION_LIST/FETCHING_DATA_FAILURE':
      // Rows and lastId survive a failure, so the same page can be asked for again.
      return { ...state, [action.list]: { ...state[action.list], isFetching: false, error: true } }
    case 'STATION_LIST/DISCARD_DATA':
      return initialState
    default:
      return state
  }
}

declare module '@/store/state' {
  interface RootState {
    stationList: ReturnType<typeof stationList>
  }
}
