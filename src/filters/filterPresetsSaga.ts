export function* filterSetsWatcherSaga() {}
