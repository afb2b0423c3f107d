import type { Playback } from '@/playback/playback'
import type { FlightMarker, LiveFlightTuple } from './types'

type Flights = Map<string, LiveFlightTuple>
type NewestTime = number | false | undefined

function makeMarker(id: string, flight: LiveFlightTuple, known?: FlightMarker): FlightMarker {
  // By their numbers: a pattern for lists walks through them with an iterator, a thousand times for each answer.
  // biome-ignore format: the slots in their order
  const {
    0: fn, 1: la, 2: lo, 3: t, 4: alt, 5: act, 6: gs, 7: hd, 8: so, 9: acr, 10: org, 11: dst, 12: al, 13: vs,
    14: st, 15: estiso, 16: ground, 20: sq, 21: eta, 22: th, 23: depa, 24: apdivic, 25: distance, 26: arrivalIn,
    38: departureRelative, 39: arrivalRelative, 40: apdstia, 41: apdstic, 42: aporgia, 43: aporgic,
    44: apdstci, 45: aporgci,
  } = flight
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

  for (const [id, flight] of flights) {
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
