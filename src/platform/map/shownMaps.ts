import type { WebMap } from './webMap'

/** The maps on the page by their test names. */
export const shownMaps = new Map<string, WebMap>()
