export function* airportLiveSaga() {}
