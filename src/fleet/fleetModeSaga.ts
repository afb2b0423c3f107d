import type { Action } from 'redux'
import { call, delay, fork, put, race, select, take, takeLeading } from 'typed-redux-saga'
import { setMapInit } from '@/core/settingsSlice'
import { type accountStatusLoaded, selectUser } from '@/core/userSlice'
import { hideControls, returnControls } from '@/map/controlsVisibility'
import { discardRoute, fetchRoute } from '@/map/mapRoutesSlice'
import { followMode } from '@/map/modeSaga'
import { takeEvery } from '@/store/effects'
import type { RootState } from '@/store/state'
import { fleetSize, fleetText } from './fleet'
import { ajaxFleet } from './fleetTrackerRequest'
import { discardFleetTracker } from './fleetTrackerSlice'
import { showFleet } from './showFleet'

const largestWithRoutes = 9
const patience = 10_000

const selectIsFleetMode = ({ settings }: RootState) => settings.map === 'fleet-tracker'

/** The fleet may have changed on the web site. Without an answer the known one goes on. */
function* refreshFleet() {
  try {
    const user = yield* select(selectUser)
    const fleet = fleetText(yield* call(ajaxFleet, user))
    if (fleet !== (user.fleet ?? '')) yield* call(showFleet, fleet)
  } catch {}
}

/** A small fleet shows the route of each aircraft on the map. */
function* keepRoutes() {
  const { mapMarkers, mapRoutes, user } = yield* select((state: RootState) => state)
  const shown = new Set(mapMarkers.data.map(({ id }) => id))
  for (const fid of Object.keys(mapRoutes.data)) if (!shown.has(fid)) yield* put(discardRoute(fid))
  if (fleetSize(user.data.fleet) > largestWithRoutes) return
  for (const fid of shown) {
    if (mapRoutes.data[fid]) continue
    yield* put(fetchRoute(fid, false))
    // Each request for a route cancels the one before.
    yield* race({
      answer: take(['MAPROUTES/FETCHING_DATA_SUCCESS', 'MAPROUTES/FETCHING_DATA_FAILURE']),
      late: delay(patience),
    })
  }
}

function* keepMode() {
  // The main sheet would cover the fleet's bar.
  yield* call(hideControls)
  yield* fork(refreshFleet)
  yield* takeLeading('MAPMARKER/FETCHING_DATA_SUCCESS', keepRoutes)
}

function* leaveMode() {
  const { mapRoutes } = yield* select((state: RootState) => state)
  for (const fid of Object.keys(mapRoutes.data)) yield* put(discardRoute(fid))
  yield* put(discardFleetTracker())
  yield* call(returnControls)
}

function* leaveWithoutAccount({ user }: ReturnType<typeof accountStatusLoaded>) {
  if (!user.email && (yield* select(selectIsFleetMode))) yield* put(setMapInit({ map: 'live' }))
}

const isModeChange = ({ type }: Action) => type === 'SETTINGS/SET_MAP_INIT'

/** What the map does for the fleet as long as it shows nothing else. */
export function* fleetModeSaga() {
  yield* takeEvery('ACCOUNT/FETCHING_STATUS_SUCCESS', leaveWithoutAccount)
  yield* followMode({ isOn: selectIsFleetMode, isChange: isModeChange, keep: keepMode, leave: leaveMode })
}
