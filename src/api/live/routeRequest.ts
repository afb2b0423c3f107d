/*
 * Asks the live service for the track of one flight and turns the answer into route pieces. The
 * raw trails first become points keyed by time, and processRoutes then splits and colours them
 * around the last state of the marker.
 */
import { processRoutes } from '@/api/markers/processRoutes'
import type { MarkerState } from '@/api/markers/types'
import type { ServerFlight } from '@/api/parsers/serverFlight'
import { Flights } from './flights_pb'
import { credentials, flightContext, keyValues, type LiveContext, latestCall } from './liveClient'
import { trailPoints } from './trailPoints'

const getRoute = latestCall(Flights.method.getRoute)

/** The route of one flight in the pieces that the map draws. */
export async function ajaxRoute(
  fid: string | number,
  flight: ServerFlight,
  markerState: MarkerState | false,
  context: LiveContext,
) {
  // The false passed to processRoutes below marks a live track, whose time stamps are in seconds.
  const { station, t } = flightContext(context)
  const options = keyValues({ mobile: true, t, station })
  const query = { fid: String(fid), options, auth: credentials(context.user) }
  const { trails, fpla } = await getRoute(query)
  return processRoutes(trailPoints(trails, fpla), flight, false, markerState)
}
