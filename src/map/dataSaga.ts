/*
 * Keeps the aircraft on the map current. Each pass of the loop reads the state, asks for the
 * flights and stores the answer, whose newest time goes back into the filters and is sent along
 * with the next request. Playback and live traffic share this loop and differ in the interval, in
 * whether the map has to be in use and in when the loop ends. Two further sagas fill the lists of
 * flights whose ids join the same request while their animations are switched on.
 */
import { call, delay, put, select } from 'typed-redux-saga'
import { hasEntityFilter, hasUserFilters, mapDefaults } from '@/api/constants/mapFilter'
import type { FlightsRequest } from '@/api/live/flightsQuery'
import { ajaxFlights } from '@/api/live/flightsRequest'
import { MARKERS_LIVE_FETCH_INTERVAL, MARKERS_PLAYBACK_FETCH_INTERVAL } from '@/api/live/liveClient'
import { shouldUpdateMap } from '@/core/navigation'
import { untilInFront } from '@/loading/inFront'
import { crashReporter } from '@/platform/crashReporter'
import { takeLatest } from '@/store/effects'
import type { RootState } from '@/store/state'
import { getMaxVisibleLabels } from './labelSize'
import { selectLiveContext } from './liveContext'
import { ajaxLiveEmergencies, ajaxLiveMostTracked } from './liveListsRequest'
import { updateFilterTimestamp, updateMapFilter } from './mapFiltersSlice'
import {
  type fetchData,
  type fetchLiveEmergenciesFlights,
  type fetchLiveMostTrackedFlights,
  liveEmergenciesLoaded,
  liveMostTrackedLoaded,
  markersFailed,
  markersLoaded,
  repeatFetching,
  selectIsEmptied,
  setLastMapUpdate,
} from './mapMarkersSlice'
import { lastTrailsLoaded } from './mapRoutesSlice'

const MOST_EMPTY_ANSWERS = 6

/** What the live request is given of the state. */
function getMarkersArgs(state: RootState) {
  const { settings, mapFilters, mapMarkers, mapRegion, mapOptions } = state
  const { filters, enabled, timestamp, zoom } = mapFilters
  // Switched-off filters give way to the defaults, but `station`, `flightid` and `ff` are taken
  // from the user's filters either way. They have to come after the spread, or the defaults could
  // overwrite them.
  const request: FlightsRequest = {
    ...(enabled ? filters : mapDefaults.filter),
    station: filters.station,
    flightid: [
      filters.flightid,
      ...(mapOptions.showMostTrackedAnimation ? mapMarkers.liveMostTrackedFlights : []),
      ...(mapOptions.showEmergencyAnimation ? mapMarkers.liveEmergenciesFlights : []),
    ],
    ff: filters.ff,
    timestamp,
    zoom,
    vehicles: mapOptions.showGroundVehicles,
  }
  return {
    ...selectLiveContext(state),
    request,
    markers: mapMarkers.data,
    region: mapRegion.region,
    designator: settings.units.designator,
    showLastTrails: mapOptions.showLastTrails,
  }
}

function reportEmptyMap(state: RootState, answer: unknown) {
  // Only an empty map without user filters, at zoom 5 or below, is reported: closer in, a region
  // may well hold no aircraft.
  if (hasUserFilters(state.mapFilters.filters) || state.mapFilters.zoom > 5) return
  crashReporter.setAttributes({
    filters: JSON.stringify(state.mapFilters),
    region: JSON.stringify(state.mapRegion.region),
    markers_request_data: JSON.stringify(answer),
  })
  crashReporter.recordError(new Error('MARKERS_ERROR: empty map with no filters selected'))
}

/** One request and what follows from its answer. Answers how many empty answers came in a row. */
function* updateMarkers(bounds: boolean, emptyAnswers: number) {
  const state = yield* select((root: RootState) => root)
  const args = getMarkersArgs(state)
  const { mode, request } = args
  let answer = yield* call(ajaxFlights, { ...args, bounds })
  // The map is to move to the flights of a filter: when none is in view, they are looked for everywhere.
  const isFitWanted = state.mapMarkers.fitElements && hasEntityFilter(state.mapFilters.filters)
  // The second answer replaces the first one whole, its time and trails included. A request that
  // already went out without bounds is not repeated.
  if (bounds && isFitWanted && !answer[0].length)
    answer = yield* call(ajaxFlights, { ...args, bounds: false })
  const [markers, newestTime, trails] = answer

  // Read again, since the map or its options may have changed while the request ran; `state` still
  // holds what was asked for.
  const { mapOptions, mapFilters, mapRegion } = yield* select((root: RootState) => root)
  yield* put(markersLoaded(answer, getMaxVisibleLabels(mapOptions)))
  // Where the map has moved on meanwhile, the next answer has to hold every aircraft, also still ones.
  const isWhole = mapRegion.region === state.mapRegion.region
  // A newest time of 0, or none, becomes false as well.
  yield* put(updateFilterTimestamp((isWhole && newestTime) || false))
  if (!markers.length) reportEmptyMap(state, answer)
  // They may have been switched off meanwhile.
  if (args.showLastTrails && mapOptions.showLastTrails)
    yield* put(lastTrailsLoaded(trails, mapFilters.filters.flightid))

  // After five empty answers a sixth makes 6 and switches `ff` off if it was set. A seventh finds
  // 6 already reached and starts again at 0, as does an answer with markers.
  const inARow = !markers.length && emptyAnswers < MOST_EMPTY_ANSWERS ? emptyAnswers + 1 : 0
  if (inARow === MOST_EMPTY_ANSWERS && request.ff && mode !== 'fleet-tracker')
    yield* put(updateMapFilter({ ff: false }))
  yield* put(setLastMapUpdate(Date.now()))
  return inARow
}

function* markersFailure() {
  // The failure is stored first, because `selectIsEmptied` below has to see the state it leaves.
  yield* put(markersFailed())
  // The map is empty from the third failure on: the next answer has to hold every aircraft, also still ones.
  if (yield* select(selectIsEmptied)) yield* put(updateFilterTimestamp(false))
}

const isMapInUse = (state: RootState) => shouldUpdateMap() && !state.search.randomSearch

function* markersLoop({ bounds, playback, forceStop }: ReturnType<typeof fetchData>) {
  // Lives as long as the loop. A failed request leaves it as it was, since `updateMarkers` then
  // returns nothing.
  let emptyAnswers = 0
  while (true) {
    // The user may have paused since the last pass.
    const stored = yield* select((state: RootState) => state.mapCards.playback)
    // A playback handed over with the action wins over the stored one.
    const { enabled, playing } = playback ?? stored
    yield* put(repeatFetching())
    try {
      if (enabled || forceStop || (yield* select(isMapInUse)))
        emptyAnswers = yield* updateMarkers(bounds, emptyAnswers)
      // One successful pass is enough for a forced fetch or a paused playback. A request that
      // throws skips this line, so even those are tried again after the delay.
      if (forceStop || (enabled && !playing)) return
    } catch {
      yield* markersFailure()
    }
    yield* delay(enabled ? MARKERS_PLAYBACK_FETCH_INTERVAL : MARKERS_LIVE_FETCH_INTERVAL)
    yield* call(untilInFront)
  }
}

function* loadMostTracked() {
  const flights = yield* call(ajaxLiveMostTracked)
  const listed = Array.isArray(flights) ? flights : []
  // Keyed by the same string ids as the list. An entry without `order` counts as 0: { fid: 7 }
  // gives { '7': 0 }.
  const views = Object.fromEntries(listed.map(({ fid, order }) => [String(fid), order ?? 0]))
  yield* put(
    liveMostTrackedLoaded(
      listed.map(({ fid }) => String(fid)),
      views,
    ),
  )
}

function* loadEmergencies() {
  const flights = yield* call(ajaxLiveEmergencies)
  yield* put(liveEmergenciesLoaded(Array.isArray(flights) ? flights.map(({ fid }) => String(fid)) : []))
}

export function* dataSaga() {
  yield* takeLatest('MAPMARKER/FETCHING_DATA', markersLoop)
  yield* takeLatest<ReturnType<typeof fetchLiveMostTrackedFlights>>(
    'MAPMARKER/FETCHING_LIVE_MOST_TRACKED_FLIGHTS',
    loadMostTracked,
  )
  yield* takeLatest<ReturnType<typeof fetchLiveEmergenciesFlights>>(
    'MAPMARKER/FETCHING_LIVE_EMERGENCIES_FLIGHTS',
    loadEmergencies,
  )
}
