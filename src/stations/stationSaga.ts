/*
 * Answers the fetch actions for a station and for its coverage, and runs the station mode of the
 * map beside them. Both loaders take the station from the settings, ask for it, and look at the
 * settings again before they store anything.
 */
import { call, fork, put, select } from 'typed-redux-saga'
import type { StationMapTarget } from '@/core/settingsSlice'
import { selectUser } from '@/core/userSlice'
import { takeLatest } from '@/store/effects'
import type { RootState } from '@/store/state'
import { stationModeSaga } from './stationModeSaga'
import { ajaxStationData, ajaxStationRange } from './stationRequest'
import {
  type fetchStation,
  type fetchStationRange,
  stationFailed,
  stationLoaded,
  stationRangeFailed,
  stationRangeLoaded,
  stationTargeted,
} from './stationSlice'

// An empty record once the map shows no station any more.
const selectTarget = ({ settings }: Pick<RootState, 'settings'>) =>
  (typeof settings.map === 'object' ? settings.map : {}) as StationMapTarget

function* loadStation() {
  try {
    const user = yield* select(selectUser)
    const target = yield* select(selectTarget)
    // Shows what the map already knows while the record is under way, and lets the mode saga react
    // before the answer.
    yield* put(stationTargeted(target))
    const station = yield* call(ajaxStationData, target, user)
    // A failed request gives an empty list, which has no sn. A record of A is also refused when
    // the map holds B by now.
    const isShown = 'sn' in station && (yield* select(selectTarget)).sn === station.sn
    yield* put(isShown ? stationLoaded(station) : stationFailed())
  } catch {
    yield* put(stationFailed())
  }
}

function* loadCoverage() {
  try {
    const user = yield* select(selectUser)
    const coverage = yield* call(ajaxStationRange, yield* select(selectTarget), user)
    const isShown = 'range' in coverage && (yield* select(selectTarget)).sn === coverage.sn
    yield* put(isShown ? stationRangeLoaded(coverage.range) : stationRangeFailed())
  } catch {
    yield* put(stationRangeFailed())
  }
}

export function* stationSaga() {
  // The mode saga must listen before the loaders put their first action. A fork returns at once,
  // so the lines below are reached however long it runs.
  yield* fork(stationModeSaga)
  yield* takeLatest<ReturnType<typeof fetchStation>>('STATION/FETCHING_DATA', loadStation)
  yield* takeLatest<ReturnType<typeof fetchStationRange>>('STATION/FETCHING_RANGE', loadCoverage)
}
