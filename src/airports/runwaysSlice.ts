/*
 * Holds the runways for the map, with the actions that change them. A success replaces the list, a
 * failure keeps the old one and raises `error`, and clearing goes back to the start.
 */
import type { RunwayRecord } from '@/contract/airports'
import type { Region } from '@/platform/map/types'

const initialState = { data: [] as RunwayRecord[], isFetching: false, error: false }

export const fetchRunways = (region: Region) => ({ type: 'RUNWAYS/FETCHING_RUNWAYS', region }) as const
export const runwaysLoaded = (data: RunwayRecord[]) =>
  ({ type: 'RUNWAYS/FETCHING_RUNWAYS_SUCCESS', data }) as const
export const runwaysFailed = () => ({ type: 'RUNWAYS/FETCHING_RUNWAYS_FAILURE' }) as const
export const clearRunways = () => ({ type: 'RUNWAYS/CLEAR_RUNWAYS' }) as const

/**
 * `fetchRunways` is left out because the reducer has no case for it; the saga listens for that
 * action.
 */
type Action = ReturnType<typeof runwaysLoaded | typeof runwaysFailed | typeof clearRunways>

// A request alone changes nothing: the runways stay on the map until the answer.
export function runways(state = initialState, action: Action): typeof initialState {
  switch (action.type) {
    case 'RUNWAYS/FETCHING_RUNWAYS_SUCCESS':
      return { data: action.data, isFetching: false, error: false }
    case 'RUNWAYS/FETCHING_RUNWAYS_FAILURE':
      return { ...state, isFetching: false, error: true }
    case 'RUNWAYS/CLEAR_RUNWAYS':
      return initialState
    default:
      return state
  }
}

/**
 * Adds the key to the type of the state only; it registers no reducer at run time.
 */
declare module '@/store/state' {
  interface RootState {
    runways: ReturnType<typeof runways>
  }
}
