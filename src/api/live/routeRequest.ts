import type { Credentials } from '@/api/http/dataHost'
import { processRoutes } from '@/api/markers/processRoutes'
import type { MarkerState } from '@/api/markers/types'
import type { ServerFlight } from '@/api/parsers/serverFlight'
import { Flights } from './flights_pb'
import {
  credentials,
  flightContext,
  keyValues,
  type LiveMode,
  latestCall,
  type PastTraffic,
} from './liveClient'
import { trailPoints } from './trailPoints'

const getRoute = latestCall(Flights.method.getRoute)

/** The route of one flight in the pieces that the map draws. */
export async function ajaxRoute(
  mode: LiveMode,
  flight: ServerFlight,
  fid: string | number,
  markerState: MarkerState | false,
  past: PastTraffic | undefined,
  user: Credentials,
) {
  const { station, t } = flightContext(mode, past)
  const options = keyValues({ mobile: true, t, station })
  const query = { fid: String(fid), options, auth: credentials(user) }
  const { trails, fpla } = await getRoute(query)
  return processRoutes(trailPoints(trails, fpla), flight, false, markerState)
}
