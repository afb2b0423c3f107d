export function* stationSaga() {}
