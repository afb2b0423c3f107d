import { processRoutes } from '@/api/markers/processRoutes'
import type { MarkerState } from '@/api/markers/types'
import type { ServerFlight } from '@/api/parsers/serverFlight'
import type { MapMode } from '@/core/settingsSlice'
import type { UserAccount } from '@/core/userSlice'
import type { Playback } from '@/playback/playback'
import { Flights } from './flights_pb'
import { credentials, flightContext, keyValues, latestCall } from './liveClient'
import { trailPoints } from './trailPoints'

const getRoute = latestCall(Flights.method.getRoute)

/** The route of one flight in the pieces that the map draws. */
export async function ajaxRoute(
  mode: MapMode,
  flight: ServerFlight,
  fid: string | number,
  markerState: MarkerState | false,
  playback: Playback,
  user: UserAccount,
) {
  const { station, t } = flightContext(mode, playback, user)
  const options = keyValues({ mobile: true, t, station })
  const query = { fid: String(fid), options, auth: credentials(user) }
  const { trails, fpla } = await getRoute(query)
  return processRoutes(trailPoints(trails, fpla), flight, false, markerState)
}
