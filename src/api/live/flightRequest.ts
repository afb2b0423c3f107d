import type { Credentials } from '@/api/http/dataHost'
import { Flights } from './flights_pb'
import {
  credentials,
  flightContext,
  keyValues,
  type LiveMode,
  latestCall,
  type PastTraffic,
} from './liveClient'

const getFlight = latestCall(Flights.method.getFlight)

/** One flight for the flight card; an empty record when the service does not know it. */
export async function ajaxFlightCard(
  mode: LiveMode,
  fid: string,
  past: PastTraffic | undefined,
  user: Credentials,
  locale = 'en',
) {
  const { station, t } = flightContext(mode, past)
  const options = keyValues({ locale: locale || undefined, station, t })
  const flight = await getFlight({ fid, options, auth: credentials(user) })
  if (!flight.fid) return {}
  const time = Number(flight.t)
  // The answer's whole numbers of 64 bits cannot be written as JSON.
  const statusLabel = flight.statusLabel && { ...flight.statusLabel, ts: Number(flight.statusLabel.ts ?? 0) }
  return { ...flight, fid: Number(flight.fid), t: time, svd: time, statusLabel }
}
