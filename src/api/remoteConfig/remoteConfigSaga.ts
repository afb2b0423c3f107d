export function* remoteConfigSaga() {}
