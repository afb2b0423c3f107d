/**
 * An empty generator: running it handles no action and ends at once.
 */
export function* settingsWatcherSaga() {}
