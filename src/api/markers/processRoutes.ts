/*
 * Turns the time-keyed points of a track into the coloured line pieces of the map. The position of
 * the aircraft is settled first, because it both cuts off a track that runs ahead of it and forms
 * the end of the line. The points are then read and grouped into runs of close positions and gaps,
 * and finally a flight plan or a destination line is put in front.
 */
import { isEstimated } from '@/api/constants/sources'
import type { ServerFlight } from '@/api/parsers/serverFlight'
import { convert, validate } from '@/geo/geometry'
import type { LatLng } from '@/platform/capabilities'
import { getAltitudeColor } from './altitudeColor'
import { destinationColor, estimatedColor, planColor, trackColor } from './routeColors'
import type { MarkerState, Reading, RoutePoint, RouteSegment, TrailPoints } from './types'

const LONGEST_STEP = 15 // minutes between two positions that belong together

type RouteFlight = Pick<ServerFlight, 'la' | 'lo' | 'svd' | 'alt' | 'so' | 'apdstla' | 'apdstlo'>

/**
 * Unreadable input becomes the empty text, the sign for "no reading", while 0 stays a number.
 */
function wholeNumber(value: unknown): Reading {
  const number = Number.parseInt(String(value), 10)
  return Number.isNaN(number) ? '' : number
}

/** Where the aircraft is: what its marker tells, else what its record tells. */
function currentPoint(flight: RouteFlight, state: Partial<MarkerState>, historic: boolean) {
  // Time comes in as milliseconds and leaves as seconds, to match the keys of a live track.
  // Without a readable time it is 0, and trackPoints then cuts nothing off.
  const point = (position: LatLng, time: unknown, altitude: unknown, so?: string) => ({
    latitude: Number(position.latitude),
    longitude: Number(position.longitude),
    ts: Math.trunc(Number(time) / 1000) || 0,
    alt: wholeNumber(altitude),
    so,
  })
  if (validate(state.coords)) return point(state.coords, state.ts, state.alt, state.so)
  // A replay does not fall back on the record, whose position is not part of the replayed track.
  const reported = !historic && convert(flight.la, flight.lo)
  return reported ? point(reported, flight.svd, flight.alt, flight.so) : undefined
}

interface TrackPoint {
  point: RoutePoint
  color: string
  seconds: number
}

/**
 * JavaScript lists whole-number keys below about 4.29 billion in rising order, which sorts live
 * tracks in seconds. Millisecond keys are larger and keep the order in which they were added, so a
 * replay has to be filled in order of time.
 */
function trackPoints(pos: TrailPoints['pos'] = {}, historic: boolean, current?: RoutePoint): TrackPoint[] {
  const points: TrackPoint[] = []
  for (const [time, values] of Object.entries(pos)) {
    const ts = Number.parseInt(time, 10)
    // The track may be ahead of the marker; the line then ends at the marker.
    const ahead = !!current?.ts && ts > current.ts
    // A point ahead of the marker, or one without usable coordinates, takes the position of the
    // aircraft. Without an aircraft it is skipped.
    const own = !ahead && convert(values[0], values[1])
    const position =
      own || (current && { latitude: current.latitude, longitude: current.longitude, so: current.so })
    if (!position) continue
    points.push({
      point: { ...position, ts, alt: wholeNumber(values[2]), speed: wholeNumber(values[historic ? 4 : 3]) },
      color: getAltitudeColor(values[2]),
      seconds: historic ? Number(time) / 1000 : Number(time),
    })
  }
  return points
}

/** Splits a track into coloured pieces and the gaps between them. */
function trackPieces(track: TrackPoint[], end?: { point: RoutePoint; estimated: boolean }) {
  const pieces: RouteSegment[] = []
  // Within the loop only one of the two runs is open at a time, since each branch closes the other
  // before it adds points.
  let reported: Omit<TrackPoint, 'seconds'>[] = []
  let gap: RoutePoint[] = []

  const closeReported = () => {
    if (!reported.length) return
    const coords = reported.map(({ point }) => point)
    pieces.push({ coords, color: trackColor, colors: reported.map(({ color }) => color) })
    reported = []
  }
  const closeGap = () => {
    if (!gap.length) return
    pieces.push({ coords: gap, color: estimatedColor, colors: [] })
    gap = []
  }

  // Because the first point is sliced off, index refers to the point just before "to" in the full
  // track.
  track.slice(1).forEach((to, index) => {
    const from = track[index]!
    // Whole minutes are compared, so a step of 15.9 minutes still counts as 15 and stays
    // connected.
    const minutes = Math.trunc((to.seconds - from.seconds) / 60)
    if (Number.isNaN(minutes)) return
    if (minutes <= LONGEST_STEP) {
      closeGap()
      // Both ends of each step are added, so inner points appear twice: three close points give
      // 1,2,2,3. The colours are doubled along with them and stay one per point.
      reported.push(from, to)
    } else {
      closeReported()
      gap.push(from.point, to.point)
    }
  })

  // An estimated aircraft is joined to the last track point by a gap line, as the stretch between
  // them was not reported.
  if (end?.estimated) {
    const last = track.at(-1)
    if (last) gap.push(last.point)
    gap.push(end.point)
  } else if (end) {
    reported.push({ point: end.point, color: getAltitudeColor(end.point.alt) })
  }
  // Both runs can be open by now. This order puts the reported piece before the gap.
  closeReported()
  closeGap()
  return pieces
}

/**
 * A waypoint without exactly two usable fields is left out and its neighbours are joined directly.
 */
function flightPlan(text = ''): LatLng[] {
  return text
    .split(';')
    .map(waypoint => waypoint.split(','))
    .map(fields => fields.length === 2 && convert(fields[0], fields[1]))
    .filter(point => point !== false)
}

/**
 * Turns the track of a flight into the pieces that the map draws. In front stands the flight plan, else the
 * line from the aircraft to its destination. A replay (`historic`) has neither aircraft nor destination line.
 */
export function processRoutes(
  route: TrailPoints | null | undefined,
  flight: RouteFlight = {},
  historic = false,
  markerState: Partial<MarkerState> | false = false,
): RouteSegment[] {
  if (!route) return []
  const state = markerState || {}
  const current = currentPoint(flight, state, historic)
  const end = current && !historic ? { point: current, estimated: isEstimated(state.so) } : undefined
  const pieces = trackPieces(trackPoints(route.pos, historic, current), end)

  const plan = flightPlan(route.fpla)
  // A flight plan takes the place of the destination line, so the two are not drawn together.
  if (plan.length) return [{ coords: plan, color: planColor, colors: [], fpla: true }, ...pieces]

  const destination = !historic && convert(flight.apdstla, flight.apdstlo)
  // Without an aircraft the line starts at the last point of the last piece. If there is no piece
  // either, nothing is drawn towards the destination.
  const start = current ?? pieces.at(-1)?.coords.at(-1)
  if (!destination || !start) return pieces
  return [{ coords: [start, destination], color: destinationColor, colors: [], dst: true }, ...pieces]
}
