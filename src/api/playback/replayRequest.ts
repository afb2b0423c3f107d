/*
 * Fetches the track of a flight and turns it into a marker at the start, route segments and the
 * raw points. ajaxReplay sends the request and hands the answer to makeReplay, which throws when
 * there is no track to show. A failed request and a missing track both end as an empty record, so
 * callers must check for the marker before using it.
 */
import { httpClient } from '@/api/http/httpClient'
import { url } from '@/api/http/url'
import { processRoutes } from '@/api/markers/processRoutes'
import type { FlightMarker, MarkerInfo, RouteSegment, TrailPoint } from '@/api/markers/types'
import type { ReplayAnswer, ReplayFlight } from '@/contract/flightInfo'
import { convert } from '@/geo/geometry'
import type { LatLng } from '@/platform/capabilities'

export interface ReplayMarker extends FlightMarker {
  info: MarkerInfo & { fnia?: string; cs?: string; orgicao?: string; dsticao?: string }
  originCoords?: LatLng
  destinationCoords?: LatLng
  origin?: string
  destination?: string
  /**
   * Both airports, where their positions are known, and the points of the track.
   */
  fitCoords: LatLng[] // what the camera is to show
}

export interface ReplayData {
  marker: ReplayMarker
  route: RouteSegment[]
  /** Points by time in milliseconds: latitude, longitude, feet, heading, knots. */
  rawRoute: Record<string, TrailPoint>
}

// Somewhere in the Mediterranean, for a track without any position.
const FALLBACK_POSITION = { latitude: 38, longitude: 9 }

/**
 * The order is the priority: the flight's first position, its last one, then the first point of
 * the track. A falsy result of convert passes the choice on to the next.
 */
function startOf(flight: ReplayFlight, first: TrailPoint): LatLng {
  return (
    convert(flight.firstla, flight.firstlo) ||
    convert(flight.lastla, flight.lastlo) ||
    convert(first[0], first[1]) ||
    FALLBACK_POSITION
  )
}

function makeReplay(fid: string, { flight, trails = {}, fpla }: ReplayAnswer): ReplayData {
  const points = Object.values(trails)
  // Millisecond keys of present-day size are too large to be sorted as array indexes, so the
  // points keep the order of the answer, and the one listed first counts as the start.
  const [first] = points
  // The catch in ajaxReplay turns this into the empty record.
  if (!flight || !first) throw new Error('A replay without a track')
  // A zero altitude or heading counts as missing below and gives way to the flight's own value,
  // while a missing speed becomes 0.
  const [, , altitude, heading, speed] = first
  const originCoords = convert(flight.aporgla, flight.aporglo) || undefined
  const destinationCoords = convert(flight.apdstla, flight.apdstlo) || undefined
  const track = points.map(([latitude, longitude]) => ({ latitude, longitude }))
  const marker: ReplayMarker = {
    id: fid,
    coords: startOf(flight, first),
    info: {
      fn: flight.fnia ?? '',
      fnia: flight.fnia,
      cs: flight.cs,
      fch: (flight.lastlalot || flight.svd || 0) / 1000,
      fal: altitude || flight.alt || '',
      model: flight.act ?? '',
      speed: Number(speed) || 0,
      angle: Number(heading) || flight.hd || '',
      source: flight.so ?? '',
      acr: flight.acr ?? '',
      org: flight.aporgia ?? '',
      orgicao: flight.aporgic,
      dst: flight.apdstia ?? '',
      dsticao: flight.apdstic,
      air: flight.alia ?? '',
    },
    fakePos: false,
    originCoords,
    destinationCoords,
    origin: flight.aporgna || flight.aporgia,
    destination: flight.apdstna || flight.apdstia,
    fitCoords: [originCoords, destinationCoords, ...track].filter(point => !!point),
  }
  return { marker, route: processRoutes({ pos: trails, fpla }, flight, true, false), rawRoute: trails }
}

/** The whole track of a finished flight; an empty record when there is none. */
export async function ajaxReplay({
  fid,
}: {
  fid: string | number
}): Promise<ReplayData | Record<string, never>> {
  try {
    const address = `${url.replay}?mobile=true&fid=${encodeURIComponent(fid)}`
    const { data } = await httpClient.get<ReplayAnswer>(address, { timeout: 30_000 })
    return makeReplay(String(fid), data)
  } catch {
    return {}
  }
}
