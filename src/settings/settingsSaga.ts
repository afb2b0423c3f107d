export function* settingsWatcherSaga() {}
