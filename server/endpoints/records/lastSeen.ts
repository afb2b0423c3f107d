import type { LastSeen } from '../../contract/flightRecords'
import { ago } from '../../texts/duration'
import type { Flight, Ms, World } from '../../world/types'
import { placeName } from './placeName'

/** Where the aircraft of a flight was last heard: in the air, or at the airport where its latest flight ended. */
export function lastSeen(world: World, flight: Flight, at: Ms): LastSeen {
  const hasLeft = at >= flight.real.departure && !flight.canceled
  const latest = hasLeft ? flight : world.previousFlight(flight)
  const position = latest && world.position(latest, at)
  if (!position) return {}
  const place = placeName(world, position)
  return {
    aclastlalotRelative: ago(at - position.at),
    acstatus: world.isLive(latest, at) ? 'live' : 'landed',
    aclastlaloci: place.city,
    aclastlalost: place.state,
    aclastlaloco: place.country,
  }
}
