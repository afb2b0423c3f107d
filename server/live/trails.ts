/*
 * Turns the track of a flight into messages, either for one flight together with its plan or point
 * by point for the short trails of the map. The time of a point goes from milliseconds to whole
 * seconds; rounding down is required because BigInt throws on a fraction, and 1999 becomes 1.
 */
import type { MessageInitShape } from '@bufbuild/protobuf'
import { type TrailSchema, type Trails, TrailsSchema } from '@/api/live/flights_pb'
import type { Flight, Ms, TrackPoint, World } from '../world/types'
import { makeMessage } from './message'

export const trailOf = ({
  altitude,
  at,
  lat,
  lon,
  source,
  speed,
}: TrackPoint): MessageInitShape<typeof TrailSchema> => ({
  t: BigInt(Math.floor(at / 1000)),
  la: lat,
  lo: lon,
  alt: altitude,
  gs: speed,
  so: source,
})

/** Track and flight plan of one flight; the empty message before it has left. */
export function trailsAnswer(world: World, flight: Flight | undefined, at: Ms): Trails {
  const track = flight ? world.track(flight, at) : []
  if (!flight || track.length < 2) return makeMessage(TrailsSchema)
  // A blocked flight shows where it has been, but its plan is left out.
  const plan = flight.blocked ? undefined : world.plan(flight)
  return makeMessage(TrailsSchema, {
    trails: track.map(trailOf),
    fpla: plan?.map(({ lat, lon }) => `${lat.toFixed(4)},${lon.toFixed(4)}`).join(';'),
  })
}
