/*
 * Stores the aircraft on the map along with the state of their loading. A fetch only raises
 * `isFetching`; the answer or the failure lowers it again and settles the error count. The old
 * aircraft stay during a fetch and through the first two failures, so that a short break does not
 * empty the map. The lists of tracked flights and emergencies are kept beside them and do not
 * touch that count.
 */
import type { FlightMarker } from '@/api/markers/types'
import type { Playback } from '@/api/playback/playback'
import type { RootState } from '@/store/state'

const initialState = {
  data: [] as FlightMarker[],
  liveMostTrackedFlights: [] as string[],
  liveMostTrackedViews: {} as Record<string, number>,
  liveEmergenciesFlights: [] as string[],
  isFetching: false,
  error: false,
  errorCount: 0, // failures in a row, at most 4
  fitElements: false, // asks the next fit of the camera to show all markers
  lastMapUpdate: 0,
}
export type MapMarkersState = typeof initialState

/** `playback` stands in for the stored playback; `forceStop` makes a single pass that always asks. */
export const fetchData = (bounds = true, playback: Playback | null = null, forceStop = false) =>
  ({ type: 'MAPMARKER/FETCHING_DATA', bounds, playback, forceStop }) as const
export const repeatFetching = () => ({ type: 'MAPMARKER/REPEAT_FETCHING' }) as const
/**
 * The reducer uses only the first element of `data`, whatever else the answer brings.
 */
export const markersLoaded = (
  data: [markers: FlightMarker[], ...rest: unknown[]],
  maxVisibleLabels: number,
) => ({ type: 'MAPMARKER/FETCHING_DATA_SUCCESS', data, maxVisibleLabels }) as const
export const markersFailed = () => ({ type: 'MAPMARKER/FETCHING_DATA_FAILURE' }) as const
export const clearMarkers = () => ({ type: 'MAPMARKER/CLEAR_MARKERS' }) as const
/**
 * Raised to ask for a fit and lowered by the camera once it begins one.
 */
export const setFitElements = (fitElements: boolean) =>
  ({ type: 'MAPMARKER/SET_FIT_ELEMENTS', fitElements }) as const
export const setLastMapUpdate = (lastMapUpdate: number) =>
  ({ type: 'MAPMARKER/LAST_MAP_UPDATE', lastMapUpdate }) as const
export const fetchLiveMostTrackedFlights = () =>
  ({ type: 'MAPMARKER/FETCHING_LIVE_MOST_TRACKED_FLIGHTS' }) as const
export const liveMostTrackedLoaded = (
  liveMostTrackedFlights: string[],
  liveMostTrackedViews: Record<string, number>,
) =>
  ({
    type: 'MAPMARKER/FETCHING_LIVE_MOST_TRACKED_FLIGHTS_SUCCESS',
    liveMostTrackedFlights,
    liveMostTrackedViews,
  }) as const
export const fetchLiveEmergenciesFlights = () =>
  ({ type: 'MAPMARKER/FETCHING_LIVE_EMERGENCIES_FLIGHTS' }) as const
export const liveEmergenciesLoaded = (liveEmergenciesFlights: string[]) =>
  ({ type: 'MAPMARKER/FETCHING_LIVE_EMERGENCIES_FLIGHTS_SUCCESS', liveEmergenciesFlights }) as const

/**
 * The two creators that request the live lists are absent, because this reducer reacts only to
 * their results.
 */
type Action = ReturnType<
  | typeof fetchData
  | typeof repeatFetching
  | typeof markersLoaded
  | typeof markersFailed
  | typeof clearMarkers
  | typeof setFitElements
  | typeof setLastMapUpdate
  | typeof liveMostTrackedLoaded
  | typeof liveEmergenciesLoaded
>

// An aircraft keeps its last altitude and speed while an answer lacks them.
function withKnownReadings(markers: FlightMarker[], known: FlightMarker[]): FlightMarker[] {
  // Indexing by id avoids searching all known aircraft again for each new one.
  const byId = new Map(known.map(marker => [marker.id, marker]))
  return markers.map(marker => {
    const { fal, speed } = marker.info
    const old = byId.get(marker.id)
    // Complete markers and those not seen before pass through as the same object.
    if ((fal && speed) || !old) return marker
    // Each reading is filled by itself. After 30000 and 450, an answer with an empty altitude and
    // a speed of 460 gives 30000 and 460. If neither side knows a value it becomes null.
    const info = { ...marker.info, fal: fal || old.info.fal || null, speed: speed || old.info.speed || null }
    // Copies the marker, as neither the answer nor the old state may be changed.
    return { ...marker, info: info as FlightMarker['info'] }
  })
}

export function mapMarkers(state = initialState, action: Action): MapMarkersState {
  switch (action.type) {
    case 'MAPMARKER/FETCHING_DATA':
    case 'MAPMARKER/REPEAT_FETCHING':
      return { ...state, isFetching: true }
    case 'MAPMARKER/FETCHING_DATA_SUCCESS': {
      // The list replaces the old one, so an aircraft missing from the answer leaves the map.
      const [markers] = action.data
      // With more aircraft than labels the readings are not shown.
      const data = markers.length > action.maxVisibleLabels ? markers : withKnownReadings(markers, state.data)
      // A single good answer ends the row of failures, however long it was.
      return { ...state, data, isFetching: false, error: false, errorCount: 0 }
    }
    case 'MAPMARKER/FETCHING_DATA_FAILURE':
      // `errorCount` is still the number before this failure, so 2 means this is the third. The
      // count then goes 3, 4 and stays at 4, which keeps `selectIsEmptied` true until an answer
      // arrives or the markers are cleared.
      return {
        ...state,
        data: state.errorCount === 2 ? [] : state.data,
        isFetching: false,
        error: true,
        errorCount: Math.min(state.errorCount + 1, 4),
      }
    case 'MAPMARKER/CLEAR_MARKERS':
      // Resets everything here, including the live lists, a pending fit and `lastMapUpdate`.
      return initialState
    case 'MAPMARKER/SET_FIT_ELEMENTS':
      return { ...state, fitElements: action.fitElements }
    case 'MAPMARKER/LAST_MAP_UPDATE':
      return { ...state, lastMapUpdate: action.lastMapUpdate }
    case 'MAPMARKER/FETCHING_LIVE_MOST_TRACKED_FLIGHTS_SUCCESS':
      // Both parts change in one step, so the views always belong to the same answer as the
      // flights.
      return {
        ...state,
        liveMostTrackedFlights: action.liveMostTrackedFlights,
        liveMostTrackedViews: action.liveMostTrackedViews,
      }
    case 'MAPMARKER/FETCHING_LIVE_EMERGENCIES_FLIGHTS_SUCCESS':
      return { ...state, liveEmergenciesFlights: action.liveEmergenciesFlights }
    default:
      return state
  }
}

/**
 * Makes `state.mapMarkers` known to the shared type, so that the selectors below can pick it.
 */
declare module '@/store/state' {
  interface RootState {
    mapMarkers: ReturnType<typeof mapMarkers>
  }
}

export const selectIsFetching = (state: Pick<RootState, 'mapMarkers'>) => state.mapMarkers.isFetching
/** After so many failures in a row that the aircraft were taken off the map. */
export const selectIsEmptied = (state: Pick<RootState, 'mapMarkers'>) => state.mapMarkers.errorCount >= 3
