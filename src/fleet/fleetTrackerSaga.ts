export function* fleetTrackerSaga() {}
