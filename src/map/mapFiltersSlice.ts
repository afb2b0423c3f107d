/*
 * Keeps the filter of the map together with the time of the last answer, which decides between a
 * full request and one for changes. Whatever alters the filter, the zoom or the on/off switch
 * therefore also sets `timestamp` to false, as changes since an answer to another question would
 * not add up. Only the timestamp's own action leaves the rest alone.
 */
import { type MapFilter, mapDefaults } from '@/api/constants/mapFilter'
import type { RootState } from '@/store/state'

// A live flight chosen from a search also brings the zoom of that search.
type ActiveMapFilter = MapFilter & { zoom?: number }

const initialState = {
  filters: mapDefaults.filter as ActiveMapFilter,
  // Newest position time of the last answer in ms. False asks for a full answer, not for the changes since.
  timestamp: false as number | false,
  enabled: true,
  zoom: 3,
}
type MapFiltersState = typeof initialState

const UPDATE_MAP_FILTER = 'MAPFILTERS/UPDATE_MAP'

/**
 * Giving a `timestamp` here keeps it; leaving it out clears the held one.
 */
export const updateFilter = (filter: Partial<Pick<MapFiltersState, 'zoom' | 'enabled' | 'timestamp'>>) =>
  ({ type: 'MAPFILTERS/UPDATE', filter }) as const
export const updateMapFilter = (filter: Partial<ActiveMapFilter>) =>
  ({ type: UPDATE_MAP_FILTER, filter }) as const
export const updateFilterTimestamp = (timestamp: number | false) =>
  ({ type: 'MAPFILTERS/UPDATE_TS', timestamp }) as const
export const resetFilter = () => ({ type: 'MAPFILTERS/RESET' }) as const
export const toggleFilter = () => ({ type: 'MAPFILTERS/TOGGLE' }) as const

type Action = ReturnType<
  | typeof updateFilter
  | typeof updateMapFilter
  | typeof updateFilterTimestamp
  | typeof resetFilter
  | typeof toggleFilter
>

export function mapFilters(state = initialState, action: Action): MapFiltersState {
  switch (action.type) {
    case 'MAPFILTERS/UPDATE':
      // False comes before the spread, so a timestamp in the action wins.
      return { ...state, timestamp: false, ...action.filter }
    case 'MAPFILTERS/UPDATE_MAP':
      // A changed filter no longer matches its preset, so that is cleared, unless the action
      // itself names one. Fields that are not given keep their values.
      return { ...state, timestamp: false, filters: { ...state.filters, preset: null, ...action.filter } }
    case 'MAPFILTERS/UPDATE_TS':
      return { ...state, timestamp: action.timestamp }
    case 'MAPFILTERS/RESET':
      // The zoom survives, since it is not part of what the user filtered by.
      return { ...initialState, zoom: state.zoom }
    case 'MAPFILTERS/TOGGLE':
      return { ...state, timestamp: false, enabled: !state.enabled }
    default:
      return state
  }
}

declare module '@/store/state' {
  interface RootState {
    mapFilters: ReturnType<typeof mapFilters>
  }
}

export const selectMapFilter = (state: Pick<RootState, 'mapFilters'>) => state.mapFilters.filters
