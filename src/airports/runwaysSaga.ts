export function* runwaysSaga() {}
