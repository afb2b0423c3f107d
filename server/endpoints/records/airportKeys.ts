/*
 * Gives the fields of an airport under a prefix, so that one flight can carry several airports
 * side by side.
 */
import type { AirportKeys, AirportOfFlight, AirportPrefix } from '@/contract/flightRow'
import { zoneAt } from '../../texts/localTime'
import type { Airport, Ms, World } from '../../world/types'

export function airportKeys<P extends AirportPrefix>(
  world: World,
  prefix: P,
  airport: Airport | undefined,
  at: Ms,
): AirportKeys<P> {
  // Spreading the empty object adds no keys, so callers need not check for a missing airport.
  if (!airport) return {} as AirportKeys<P>
  // The zone is taken at a given time because summer time changes its offset and names.
  const zone = zoneAt(airport.zone, at)
  const fields: Partial<AirportOfFlight> = {
    ic: airport.icao,
    ia: airport.iata,
    na: airport.name,
    ci: airport.city,
    co: world.countryName(airport.country),
    la: airport.lat,
    lo: airport.lon,
    tz: zone.hours,
    tzns: zone.short,
    tznl: zone.long,
  }
  // With the prefix `aporg`, `ic` becomes `aporgic`.
  return Object.fromEntries(
    Object.entries(fields).map(([key, value]) => [prefix + key, value]),
  ) as AirportKeys<P>
}
