/*
 * Keeps the flight records of the fleet, one for each aircraft, with a loading and an error flag.
 * Answers come in batches, so each is merged into what is there; a discard goes back to the empty
 * start.
 */
import type { FleetRecord } from '@/contract/fleet'

const initialState = { data: [] as FleetRecord[], isFetching: false, error: false }

export const fetchFleetTracker = () => ({ type: 'FLEETTRACKER/FETCHING_DATA' }) as const
export const fleetTrackerLoaded = (data: FleetRecord[]) =>
  ({ type: 'FLEETTRACKER/FETCHING_DATA_SUCCESS', data }) as const
export const fleetTrackerFailed = () => ({ type: 'FLEETTRACKER/FETCHING_DATA_FAILURE' }) as const
export const discardFleetTracker = () => ({ type: 'FLEETTRACKER/DISCARD_DATA' }) as const

type Action = ReturnType<
  | typeof fetchFleetTracker
  | typeof fleetTrackerLoaded
  | typeof fleetTrackerFailed
  | typeof discardFleetTracker
>

// One record for each aircraft; newer fields replace older ones.
function mergeByAircraft(records: FleetRecord[]): FleetRecord[] {
  const merged = new Map<string | undefined, FleetRecord>()
  // Fields missing in the newer record survive: fid 1 with progress 10, then progress 20 alone,
  // give fid 1 with progress 20. Records without acr share one entry.
  for (const record of records) merged.set(record.acr, { ...merged.get(record.acr), ...record })
  return [...merged.values()]
}

export function fleetTracker(state = initialState, action: Action): typeof initialState {
  switch (action.type) {
    case 'FLEETTRACKER/FETCHING_DATA':
      return { ...state, isFetching: true }
    case 'FLEETTRACKER/FETCHING_DATA_SUCCESS':
      return { data: mergeByAircraft([...state.data, ...action.data]), isFetching: false, error: false }
    case 'FLEETTRACKER/FETCHING_DATA_FAILURE':
      // The known records stay, so a failed batch does not empty the list.
      return { ...state, isFetching: false, error: true }
    case 'FLEETTRACKER/DISCARD_DATA':
      return initialState
    default:
      return state
  }
}

declare module '@/store/state' {
  interface RootState {
    fleetTracker: ReturnType<typeof fleetTracker>
  }
}
