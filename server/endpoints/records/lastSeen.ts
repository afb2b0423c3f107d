import type { LastSeen } from '@/contract/flightInfo'
import type { Asked } from '../../texts/asked'
import { ago } from '../../texts/duration'
import type { Flight, Ms, World } from '../../world/types'
import { placeName } from './placeName'

/** The flight itself once it has left, else the latest one that its aircraft has made before. */
export function latestFlown(world: World, flight: Flight | undefined, at: Ms): Flight | undefined {
  let latest = flight
  while (latest && (latest.canceled || at < latest.real.departure)) latest = world.previousFlight(latest)
  return latest
}

/** Where the aircraft of a flight was last heard: in the air, or at the airport where its latest flight ended. */
export function lastSeen({ language, now, world }: Asked, flight: Flight): LastSeen {
  const latest = latestFlown(world, flight, now)
  const position = latest && world.position(latest, now)
  if (!position) return {}
  const place = placeName(world, position)
  return {
    aclastlalotRelative: ago(now - position.at, language),
    acstatus: world.isLive(latest, now) ? 'live' : 'landed',
    aclastlaloci: place.city,
    aclastlalost: place.state,
    aclastlaloco: place.country,
  }
}
