export function* flightFeedSaga() {}
