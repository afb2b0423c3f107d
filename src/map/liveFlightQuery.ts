import type { ServerFlight } from '@/api/parsers/serverFlight'
import type { LiveFlightQuery } from './searchSlice'

/** How the map finds a flight by what is known of it. */
export function liveFlightQuery({
  fnia,
  cs,
  acr,
  ms,
}: Pick<ServerFlight, 'fnia' | 'cs' | 'acr' | 'ms'>): LiveFlightQuery {
  const number = fnia || cs
  return number
    ? { key: 'fnia', type: 'flights', query: number }
    : { key: 'acr', type: 'registration', query: acr || ms || '' }
}
