export function* pinnedFlightsWatcherSaga() {}
