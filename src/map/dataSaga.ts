export function* dataSaga() {}
