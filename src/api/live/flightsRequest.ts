import type { Designator } from '@/api/geo/units'
import { API_FAILED, isCancelled } from '@/api/http/errors'
import { processFlights } from '@/api/markers/processFlights'
import { processRoutes } from '@/api/markers/processRoutes'
import type { FlightMarker, LiveFlightTuple, RouteSegment } from '@/api/markers/types'
import { Flights, type LiveFlight, type LiveLastTrails, PackedFlightsSchema } from './flights_pb'
import { type FlightsQueryInput, flightsQuery } from './flightsQuery'
import { latestCall } from './liveClient'
import { readFlight } from './readFlight'
import { trailPoints } from './trailPoints'

const DEADLINE = 7500

const getFlights = latestCall({ ...Flights.method.getFlights, output: PackedFlightsSchema }, DEADLINE)

/** One aircraft of the answer. `org` and `dst` come in the designator that was asked for. */
function toTuple(flight: LiveFlight, designator: Designator): LiveFlightTuple {
  const { org, dst, orgAlt, dstAlt } = flight
  const isIata = designator === 'iata'
  // biome-ignore format: the slots in their order
  return [
    flight.fn, flight.la, flight.lo, Number(flight.t), flight.alt, flight.act, flight.gs, flight.hd, flight.so,
    flight.acr, org, dst, flight.al, flight.vs, flight.st, flight.estiso, flight.ground, '', '', '',
    flight.sq, flight.eta, flight.th1, flight.depa, undefined, flight.dist, flight.arrIn, flight.ms, '', '', '',
    flight.fir, flight.tkot, undefined, flight.cs, flight.arrau, flight.pr,
    [flight.nextposla, flight.nextposlo], flight.deprel, flight.arrrel,
    isIata ? dst : dstAlt, isIata ? dstAlt : dst, isIata ? org : orgAlt, isIata ? orgAlt : org,
    flight.apdstci, flight.aporgci,
  ]
}

/** The recent track of each flight, drawn up to where its marker stands. */
function lastTracks(lastTrails: LiveLastTrails[], markers: FlightMarker[]) {
  const byId = new Map(lastTrails.length ? markers.map(marker => [marker.id, marker]) : [])
  const tracks: Record<string, RouteSegment[]> = {}
  for (const { fid, trails } of lastTrails) {
    const id = String(fid)
    const { coords, info } = byId.get(id) ?? {}
    const flight = {
      la: coords?.latitude,
      lo: coords?.longitude,
      svd: info?.fch,
      so: info?.source,
      alt: info?.fal,
    }
    const state = coords && info && { ts: info.fch, coords, alt: info.fal, so: info.source }
    tracks[id] = processRoutes(trailPoints(trails), flight, false, state)
  }
  return tracks
}

type MarkersAnswer = [
  markers: FlightMarker[],
  newestTime: number | false | undefined,
  tracks: Record<string, RouteSegment[]>,
]

/** The aircraft of the map. A call that a newer one replaced ends quietly without any. */
export async function ajaxFlights(
  mode: FlightsQueryInput['mode'],
  request: FlightsQueryInput['request'],
  markers: FlightMarker[],
  region: FlightsQueryInput['region'],
  designator: Designator,
  showLastTrails: boolean,
  playback: FlightsQueryInput['playback'],
  bounds: boolean,
  user: FlightsQueryInput['user'],
): Promise<MarkersAnswer> {
  const query = flightsQuery({ mode, request, region, designator, showLastTrails, playback, bounds, user })
  const flights = new Map<string, LiveFlightTuple>()
  let tracks: Record<string, RouteSegment[]> = {}
  try {
    const answer = await getFlights(query)
    for (const packed of answer.flights) {
      const flight = readFlight(packed)
      flights.set(String(flight.fid), toTuple(flight, designator))
    }
    tracks = lastTracks(answer.lastTrails, markers)
  } catch (error) {
    if (!isCancelled(error)) throw new Error(API_FAILED)
  }
  const newestTime = playback.enabled ? undefined : request.timestamp
  return [...processFlights(markers, flights, newestTime, playback), tracks]
}
