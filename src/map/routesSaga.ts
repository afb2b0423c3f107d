import { call, put, race, select, take } from 'typed-redux-saga'
import { ajaxRoute } from '@/api/live/routeRequest'
import { ajaxReplay, type ReplayData } from '@/api/playback/replayRequest'
import { takeEvery } from '@/store/effects'
import type { RootState } from '@/store/state'
import { selectLiveContext } from './liveContext'
import {
  type fetchReplay,
  type fetchRoute,
  replayFailed,
  replayLoaded,
  routeFailed,
  routeLoaded,
} from './mapRoutesSlice'

function* loadRoute({ fid, markerState }: ReturnType<typeof fetchRoute>) {
  const isOpen = ({ mapCards }: RootState) => Number(mapCards.data.fid) === Number(fid)
  // One that comes after its page, its card or the fleet has closed would stay on the map for good.
  const isWanted = (state: RootState) =>
    state.mapRoutes.held.includes(String(fid)) || state.settings.map === 'fleet-tracker' || isOpen(state)
  try {
    const state = yield* select((root: RootState) => root)
    // The card's position and destination bend the route, so only those of this very flight may.
    const card = isOpen(state) ? state.mapCards.data : {}
    const route = yield* call(ajaxRoute, fid, card, markerState, selectLiveContext(state))
    yield* put((yield* select(isWanted)) ? routeLoaded(route, fid) : routeFailed())
  } catch {
    yield* put(routeFailed())
  }
}

const isLoaded = (replay: object): replay is ReplayData => Object.keys(replay).length > 0

function* requestReplay(action: ReturnType<typeof fetchReplay>) {
  try {
    for (let attempt = 0; attempt < 2; attempt++) {
      const replay = yield* call(ajaxReplay, action)
      if (isLoaded(replay)) {
        yield* put(replayLoaded(replay))
        return
      }
    }
    yield* put(replayFailed())
  } catch {
    yield* put(replayFailed())
  }
}

/** What comes after its page has closed would show on the page of the next flight. */
function* loadReplay(action: ReturnType<typeof fetchReplay>) {
  yield* race([call(requestReplay, action), take('MAPROUTES/DISCARD_REPLAY')])
}

export function* routesSaga() {
  yield* takeEvery('MAPROUTES/FETCHING_DATA', loadRoute)
  yield* takeEvery('MAPROUTES/FETCHING_REPLAY', loadReplay)
}
