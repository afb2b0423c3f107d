import type { LastSeen } from '@/contract/flightInfo'
import { ago } from '../../texts/duration'
import type { Language } from '../../texts/language'
import type { Flight, Ms, World } from '../../world/types'
import { placeName } from './placeName'

/** The flight itself once it has left, else the latest one that its aircraft has made before. */
export function latestFlown(world: World, flight: Flight | undefined, at: Ms): Flight | undefined {
  let latest = flight
  while (latest && (latest.canceled || at < latest.real.departure)) latest = world.previousFlight(latest)
  return latest
}

/** Where the aircraft of a flight was last heard: in the air, or at the airport where its latest flight ended. */
export function lastSeen(world: World, flight: Flight, at: Ms, language: Language): LastSeen {
  const latest = latestFlown(world, flight, at)
  const position = latest && world.position(latest, at)
  if (!position) return {}
  const place = placeName(world, position)
  return {
    aclastlalotRelative: ago(at - position.at, language),
    acstatus: world.isLive(latest, at) ? 'live' : 'landed',
    aclastlaloci: place.city,
    aclastlalost: place.state,
    aclastlaloco: place.country,
  }
}
