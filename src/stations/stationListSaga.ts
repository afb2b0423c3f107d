export function* stationListSaga() {}
