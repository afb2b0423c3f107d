/**
 * Ends as soon as it runs, without yielding a single effect.
 */
export function* fleetTrackerSaga() {}
