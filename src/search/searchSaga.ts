/**
 * Ends at once when run, without yielding an effect.
 */
export function* searchSaga() {}
