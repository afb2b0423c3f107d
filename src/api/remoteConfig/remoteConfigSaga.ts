import { call, put, takeLatest } from 'typed-redux-saga'
import { ajaxRemoteConfig } from './remoteConfigRequest'
import { remoteConfigFailed, remoteConfigLoaded } from './remoteConfigSlice'

function* loadRemoteConfig() {
  try {
    yield* put(remoteConfigLoaded(yield* call(ajaxRemoteConfig)))
  } catch {
    yield* put(remoteConfigFailed())
  }
}

export function* remoteConfigSaga() {
  yield* takeLatest('REMOTE_CONFIG/FETCHING_DATA', loadRemoteConfig)
}
