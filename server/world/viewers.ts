import { chance } from './noise'
import type { Flight } from './types'

/** Few flights have many viewers, most have a handful. */
export function viewersOf({ fid, leg }: Flight) {
  const roll = chance(fid % 1_000_000, Math.floor(fid / 1_000_000), 12)
  if (leg.case === 'tracked') return 1500 + Math.floor(roll * 300)
  return Math.min(1400, Math.floor(4 * roll ** -0.7))
}
