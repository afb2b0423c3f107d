/**
 * An empty generator: it starts no watcher and ends at once.
 */
export function* bookmarksWatcherSaga() {}
