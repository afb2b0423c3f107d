/*
 * Answers a request action with either the loaded runways or a failure. The user is read from the
 * store at that moment, and a newer request replaces one still running.
 */
import { call, put, select } from 'typed-redux-saga'
import { selectUser } from '@/core/userSlice'
import { takeLatest } from '@/store/effects'
import { ajaxRunways } from './runwaysRequest'
import { type fetchRunways, runwaysFailed, runwaysLoaded } from './runwaysSlice'

function* loadRunways({ region }: ReturnType<typeof fetchRunways>) {
  try {
    const user = yield* select(selectUser)
    yield* put(runwaysLoaded(yield* call(ajaxRunways, region, user)))
  } catch {
    yield* put(runwaysFailed())
  }
}

export function* runwaysSaga() {
  yield* takeLatest('RUNWAYS/FETCHING_RUNWAYS', loadRunways)
}
