import { Flights } from './flights_pb'
import { credentials, flightContext, keyValues, type LiveContext, latestCall } from './liveClient'

const getFlight = latestCall(Flights.method.getFlight)

/** One flight for the flight card; an empty record when the service does not know it. */
export async function ajaxFlightCard(fid: string, context: LiveContext, locale = 'en') {
  const { station, t } = flightContext(context)
  const options = keyValues({ locale: locale || undefined, station, t })
  const flight = await getFlight({ fid, options, auth: credentials(context.user) })
  if (!flight.fid) return {}
  const time = Number(flight.t)
  // The answer's whole numbers of 64 bits cannot be written as JSON.
  const statusLabel = flight.statusLabel && { ...flight.statusLabel, ts: Number(flight.statusLabel.ts ?? 0) }
  return { ...flight, fid: Number(flight.fid), t: time, svd: time, statusLabel }
}
