/*
 * Ranks receivers by how many airborne aircraft they hear, in the whole world and within their
 * country. A place depends on all other receivers, so rankAll builds the full table at once, and
 * stationRank keeps it per world until the next step of time.
 */
import type { Ms, Receiver, World } from '../world/types'

interface Rank {
  global: number
  country: number
}

const known = new WeakMap<World, { at: Ms; ranks: Map<string, Rank> }>()
const fiveMinutes = 300_000

/** Place of a receiver by the number of aircraft that it hears; worked out anew every 5 minutes. */
export function stationRank(world: World, receiver: Receiver, now: Ms): Rank {
  // Rounded down, so that all calls within a step share one table: 12:07 counts as 12:05.
  const at = Math.floor(now / fiveMinutes) * fiveMinutes
  let found = known.get(world)
  if (found?.at !== at) {
    found = { at, ranks: rankAll(world, at) }
    known.set(world, found)
  }
  // The receiver must be one of world.receivers, or there is no entry.
  return found.ranks.get(receiver.serial)!
}

function rankAll(world: World, at: Ms) {
  const positions = world
    .live(at)
    .map(flight => world.position(flight, at))
    .filter(position => position !== undefined && !position.onGround)
  const heard = new Map(
    world.receivers.map(receiver => [
      receiver,
      positions.filter(position => world.hears(receiver, position!)).length,
    ]),
  )
  // Receivers that hear equally many keep their order in the world.
  const sorted = [...heard].sort((a, b) => b[1] - a[1]).map(([receiver]) => receiver)
  return new Map(
    sorted.map((receiver, index) => [
      receiver.serial,
      {
        global: index + 1,
        country: sorted.filter(({ country }) => country === receiver.country).indexOf(receiver) + 1,
      },
    ]),
  )
}
