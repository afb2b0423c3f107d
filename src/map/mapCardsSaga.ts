export function* mapCardsSaga() {}
