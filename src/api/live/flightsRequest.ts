/*
 * Asks the live service for the map's aircraft and merges the answer into the markers the map
 * already has. flightsQuery encodes the input, readMarkers turns the raw records into markers by
 * id, and lastTracks builds the recent tracks from the earlier markers, not the new ones.
 * processFlights then joins old and new.
 */
import { API_FAILED, isCancelled } from '@/api/http/errors'
import { processFlights } from '@/api/markers/processFlights'
import { processRoutes } from '@/api/markers/processRoutes'
import type { FlightMarker, RouteSegment } from '@/api/markers/types'
import { Flights, type LiveLastTrails, PackedFlightsSchema } from './flights_pb'
import { type FlightsQueryInput, flightsQuery } from './flightsQuery'
import { latestCall } from './liveClient'
import { readMarkers } from './readMarkers'
import { trailPoints } from './trailPoints'

const DEADLINE = 7500

/**
 * The output schema is swapped so that each aircraft arrives as undecoded bytes, the form
 * readMarkers takes.
 */
const getFlights = latestCall({ ...Flights.method.getFlights, output: PackedFlightsSchema }, DEADLINE)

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
    // A flight without an earlier marker leaves this undefined, and the fields of the record above
    // too.
    const state = coords && info && { ts: info.fch, coords, alt: info.fal, so: info.source }
    tracks[id] = processRoutes(trailPoints(trails), flight, false, state)
  }
  return tracks
}

interface FlightsInput extends FlightsQueryInput {
  markers: FlightMarker[] // as the last answer left them
}

type MarkersAnswer = [
  markers: FlightMarker[],
  newestTime: number | false | undefined,
  tracks: Record<string, RouteSegment[]>,
]

/** The aircraft of the map. A call that a newer one replaced ends quietly without any. */
export async function ajaxFlights({ markers, ...input }: FlightsInput): Promise<MarkersAnswer> {
  const { request, designator, past } = input
  const query = flightsQuery(input)
  let flights = new Map<string, FlightMarker>()
  let tracks: Record<string, RouteSegment[]> = {}
  try {
    const answer = await getFlights(query)
    flights = readMarkers(answer.flights, designator)
    tracks = lastTracks(answer.lastTrails, markers)
  } catch (error) {
    // A replaced call goes on with an empty map and no tracks; other errors, also those of reading
    // the answer, become API_FAILED.
    if (!isCancelled(error)) throw new Error(API_FAILED)
  }
  return [...processFlights(markers, flights, past ? undefined : request.timestamp, past), tracks]
}
