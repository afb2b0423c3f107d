export function* routesSaga() {}
