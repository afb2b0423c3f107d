import type { ServerFlight } from './serverFlight'

/** Tells whether a flight's position comes from a receiver that has a page of its own. */
export const isStation = ({ st, stconla, stconlo }: ServerFlight): boolean =>
  /^(EXT|PGA|PP-)/.test(st ?? '') && !!stconla && !!stconlo
