import type { TrailPoint } from '@/api/markers/types'
import { getBearing, lerp, travel } from '@/geo/geometry'
import { distance } from '@/geo/region'
import type { LatLng } from '@/platform/capabilities'

/** The recorded positions of a flight, oldest first. */
interface Track {
  times: number[] // milliseconds since 1970
  points: TrailPoint[]
}

/** An aircraft at one moment of its flight. */
export interface Moment extends LatLng {
  time: number
  heading: number
  altitude: number // feet
  speed: number // knots
  verticalSpeed?: number // feet per minute, 0 in level flight
}

export const makeTrack = (points: Record<string, TrailPoint>): Track => ({
  times: Object.keys(points).map(Number),
  points: Object.values(points),
})

const LONG_GAP = 15 * 60_000 // ms

/** Degrees of longitude, -180 to 180. */
export const wrap = (longitude: number) => ((((longitude + 180) % 360) + 360) % 360) - 180

export function recordedMoment({ times, points }: Track, index: number): Moment {
  const [latitude, longitude, altitude, heading, speed, verticalSpeed] = points[index]!
  return {
    time: times[index]!,
    latitude,
    longitude,
    heading: Number(heading) || 0,
    altitude: Number(altitude) || 0,
    speed: Number(speed) || 0,
    verticalSpeed: verticalSpeed === undefined || verticalSpeed === '' ? undefined : Number(verticalSpeed),
  }
}

/** Where the aircraft was at a time after the point `index`. Its readings are those of the next point. */
export function getInterpolatedPosition(track: Track, index: number, time: number): Moment {
  const from = recordedMoment(track, index)
  const to = recordedMoment(track, index + 1)
  const gap = to.time - from.time
  const part = gap && (time - from.time) / gap
  const way = gap > LONG_GAP ? greatCircle(from, to) : straight(from, to)
  const { latitude, longitude } = way.at(part)
  return {
    ...to,
    time: Math.trunc(time),
    latitude,
    longitude: wrap(longitude),
    // North and no direction at all look the same.
    heading: way.heading(part) || to.heading,
  }
}

const pair = ({ latitude, longitude }: LatLng) => [latitude, longitude] as const

function straight(from: LatLng, to: LatLng) {
  const east = wrap(to.longitude - from.longitude)
  return {
    at: (part: number) => ({
      latitude: lerp(from.latitude, to.latitude, part),
      longitude: from.longitude + east * part,
    }),
    heading: (_part: number) => getBearing(pair(from), pair(to)),
  }
}

function greatCircle(from: LatLng, to: LatLng) {
  const start = getBearing(pair(from), pair(to))
  const kilometres = distance(...pair(from), ...pair(to), 'K')
  const at = (part: number) => travel(from, start, kilometres * part)
  return { at, heading: (part: number) => getBearing(pair(at(part - 0.001)), pair(at(part))) }
}

/** How much of the track's time has passed, in percent. */
export function progressAt({ times }: Track, time: number) {
  const [first = 0] = times
  const span = times.at(-1)! - first
  return span ? ((time - first) * 100) / span : 0
}

/** The reverse: the moment at a share of the track's time, and the last point before it. */
export function momentAt(track: Track, progress: number) {
  const { times } = track
  const [first = 0] = times
  const last = times.length - 1
  const time = first + ((times[last]! - first) * progress) / 100
  const next = times.findIndex(one => one > time)
  if (next < 0) return { index: Math.max(0, last - 1), moment: recordedMoment(track, last) }
  return { index: next - 1, moment: getInterpolatedPosition(track, next - 1, time) }
}
