export function* followedFlightsSaga() {}
