/*
 * Waits for the fetch action, calls the request and puts its result into the store. The request
 * turns its own connection errors into a record, so these arrive as loaded data and not through
 * the failed action.
 */
import { call, put } from 'typed-redux-saga'
import { takeLatest } from '@/store/effects'
import { ajaxRemoteConfig } from './remoteConfigRequest'
import { type fetchRemoteConfig, remoteConfigFailed, remoteConfigLoaded } from './remoteConfigSlice'

function* loadRemoteConfig() {
  try {
    yield* put(remoteConfigLoaded(yield* call(ajaxRemoteConfig)))
  } catch {
    yield* put(remoteConfigFailed())
  }
}

export function* remoteConfigSaga() {
  yield* takeLatest<ReturnType<typeof fetchRemoteConfig>>('REMOTE_CONFIG/FETCHING_DATA', loadRemoteConfig)
}
