export function* loginWatcherSaga() {}
