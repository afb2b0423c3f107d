/**
 * A generator with an empty body: it ends at its first step and yields nothing.
 */
export function* historySaga() {}
