import type { Action } from 'redux'
import { call, put, race, select, take } from 'typed-redux-saga'
import { ajaxRoute } from '@/api/live/routeRequest'
import { ajaxReplay, type ReplayData } from '@/api/playback/replayRequest'
import { takeEvery } from '@/store/effects'
import type { RootState } from '@/store/state'
import { selectLiveContext } from './liveContext'
import {
  type discardRoute,
  type fetchReplay,
  type fetchRoute,
  replayFailed,
  replayLoaded,
  routeFailed,
  routeLoaded,
} from './mapRoutesSlice'

function* requestRoute({ fid, markerState, skipFlightCheck }: ReturnType<typeof fetchRoute>) {
  const isOpen = ({ mapCards }: RootState) => Number(mapCards.data.fid) === Number(fid)
  try {
    const state = yield* select((root: RootState) => root)
    // The card's position and destination bend the route, so only those of this very flight may.
    const card = isOpen(state) ? state.mapCards.data : {}
    const route = yield* call(ajaxRoute, fid, card, markerState, selectLiveContext(state))
    const isWanted =
      skipFlightCheck || (route && (state.settings.map === 'fleet-tracker' || (yield* select(isOpen))))
    yield* put(isWanted ? routeLoaded(route, fid) : routeFailed())
  } catch {
    yield* put(routeFailed())
  }
}

type Discard = ReturnType<typeof discardRoute>

/** A route that comes after its page or card has closed would stay on the map for good. */
function* loadRoute(action: ReturnType<typeof fetchRoute>) {
  const isItsDiscard = (other: Action) =>
    other.type === 'MAPROUTES/DISCARD_DATA' && Number((other as Discard).fid) === Number(action.fid)
  const { discarded } = yield* race({ answer: call(requestRoute, action), discarded: take(isItsDiscard) })
  if (discarded) yield* put(routeFailed())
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
