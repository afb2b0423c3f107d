import { zoneAt } from '../../texts/localTime'
import type { Airport, Ms, World } from '../../world/types'

type Prefix = 'aporg' | 'apdst' | 'apdiv'
type TextKey = 'ic' | 'ia' | 'na' | 'ci' | 'co' | 'tzns' | 'tznl'

/** Airport fields that stand flat in flight records: origin, destination or diversion airport. */
export type AirportKeys<P extends Prefix> = { [K in `${P}${TextKey}`]?: string } & {
  [K in `${P}${'la' | 'lo' | 'tz'}`]?: number
}

export function airportKeys<P extends Prefix>(
  world: World,
  prefix: P,
  airport: Airport | undefined,
  at: Ms,
): AirportKeys<P> {
  if (!airport) return {} as AirportKeys<P>
  const zone = zoneAt(airport.zone, at)
  const fields = {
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
  return Object.fromEntries(
    Object.entries(fields).map(([key, value]) => [prefix + key, value]),
  ) as AirportKeys<P>
}
