import type { Services } from '../services'
import { chance } from '../world/noise'
import { distance } from '../world/sphere'
import type { Place } from '../world/types'
import type { Seen } from './mapFilter'
import type { Bounds, MapQuery } from './mapQuery'

/** Most aircraft on the map by its zoom. */
const mostAt = (zoom: number) => (zoom <= 3 ? 400 : zoom <= 5 ? 600 : 1500)

/** A fixed order: aircraft that come and go with each answer would flicker. */
const rankOf = ({ flight }: Seen) => chance(Number.parseInt(flight.aircraft!.modeS, 16), 13)

export function thinned(seen: Seen[], { wanted, zoom }: MapQuery) {
  const most = mostAt(zoom)
  if (seen.length <= most) return seen
  const rank = (each: Seen) => (wanted.has(each.flight.fid) ? -1 : rankOf(each))
  return seen
    .map(each => ({ each, rank: rank(each) }))
    .sort((a, b) => a.rank - b.rank)
    .slice(0, most)
    .map(({ each }) => each)
}

function middleOf({ north, east, south, west }: Bounds): Place {
  const width = (east - west + 360) % 360 || 360
  return { lat: (north + south) / 2, lon: west + width / 2 }
}

/** The aircraft nearest to the middle of the map, for tests that need a certain number of them. */
export function limited(
  seen: Seen[],
  everywhere: Seen[],
  bounds: Bounds | undefined,
  limits: Services['mapLimits'],
) {
  const { exactly, most = exactly } = limits
  if (most === undefined) return seen
  const middle = bounds ? middleOf(bounds) : { lat: 50, lon: 0 }
  return (exactly === undefined ? seen : everywhere)
    .map(each => ({ each, away: distance(middle, each.position) }))
    .sort((a, b) => a.away - b.away)
    .slice(0, most)
    .map(({ each }) => each)
}
