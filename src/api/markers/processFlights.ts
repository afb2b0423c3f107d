import type { Playback } from '@/map/playback'
import type { FlightMarker, LiveFlightTuple } from './types'

type Flights = Record<string, LiveFlightTuple>
type NewestTime = number | false | undefined

function makeMarker(id: string, flight: LiveFlightTuple, known?: FlightMarker): FlightMarker {
  // biome-ignore format: the slots in their order
  const [
    fn, la, lo, t, alt, act, gs, hd, so, acr, org, dst, al, vs, st, estiso, ground, , , ,
    sq, eta, th, depa, apdivic, distance, arrivalIn, , , , , , , , , , , ,
    departureRelative, arrivalRelative, apdstia, apdstic, aporgia, aporgic, apdstci, aporgci,
  ] = flight
  return {
    id,
    coords: {
      latitude: la || known?.coords.latitude || '',
      longitude: lo || known?.coords.longitude || '',
    },
    info: {
      fn,
      fch: t,
      fal: alt || known?.info.fal || '',
      model: act,
      speed: gs,
      angle: hd || known?.info.angle || '',
      source: so,
      acr,
      org,
      dst,
      air: al,
      vspeed: vs,
      st,
      estiso,
      ground,
      sq,
      eta,
      th,
      depa,
      apdivic,
      distance,
      arrivalIn,
      departureRelative,
      arrivalRelative,
      apdstia,
      apdstic,
      aporgia,
      aporgic,
      apdstci,
      aporgci,
    },
    fakePos: false,
  }
}

/**
 * Turns the flights of an answer into the markers of the map and the newest position time. A flight without a
 * position time has not moved and keeps its marker; one that is missing loses it. While playback runs, only
 * flights with a next position are drawn.
 */
export function processFlights(
  previous: FlightMarker[],
  flights: Flights,
  newestTime: NewestTime,
  playback?: Pick<Playback, 'enabled' | 'playing'>,
): [FlightMarker[], NewestTime]
export function processFlights(
  previous: FlightMarker[],
  flights: Flights | undefined,
  newestTime: NewestTime,
  playback?: Pick<Playback, 'enabled' | 'playing'>,
): [FlightMarker[], NewestTime] | false
export function processFlights(
  previous: FlightMarker[],
  flights: Flights | undefined,
  newestTime: NewestTime,
  playback?: Pick<Playback, 'enabled' | 'playing'>,
) {
  if (!flights) return false
  const knownMarkers = new Map(previous.map(marker => [marker.id, marker]))
  const markers: FlightMarker[] = []
  let newest = newestTime

  for (const [id, flight] of Object.entries(flights)) {
    const known = knownMarkers.get(id)
    if (known) {
      known.nextposla = undefined
      known.nextposlo = undefined
    }
    const time = flight[3]
    const marker = known && !time ? known : makeMarker(id, flight, known)
    if (marker !== known) {
      if (newest !== undefined && time > (newest || 0)) newest = time
      const [nextLatitude, nextLongitude] = flight[37]
      if (playback?.enabled && nextLatitude && nextLongitude) {
        marker.nextposla = nextLatitude
        marker.nextposlo = nextLongitude
      }
    }
    if (!playback?.playing || (marker.nextposla && marker.nextposlo)) markers.push(marker)
  }
  return [markers, newest]
}
