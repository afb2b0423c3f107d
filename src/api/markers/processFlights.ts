import type { FlightMarker } from './types'

type NewestTime = number | false | undefined

/** A reading that the answer lacks stays as it was last. */
function fillIn({ coords, info }: FlightMarker, known: FlightMarker) {
  coords.latitude ||= known.coords.latitude
  coords.longitude ||= known.coords.longitude
  info.fal ||= known.info.fal
  info.angle ||= known.info.angle
}

/**
 * Turns the flights of an answer, by their ids, into the markers of the map and the newest position time. A flight
 * without a position time has not moved and keeps its marker; one that is missing loses it. While playback runs, only
 * flights with a next position are drawn.
 */
export function processFlights(
  previous: FlightMarker[],
  flights: Map<string, FlightMarker>,
  newestTime: NewestTime,
  past?: { playing: boolean },
): [FlightMarker[], NewestTime] {
  const knownMarkers = new Map(previous.map(marker => [marker.id, marker]))
  const markers: FlightMarker[] = []
  let newest = newestTime

  for (const flight of flights.values()) {
    const known = knownMarkers.get(flight.id)
    const time = flight.info.fch
    let marker = flight
    if (known) {
      known.nextposla = undefined
      known.nextposlo = undefined
      if (time) fillIn(flight, known)
      else marker = known
    }
    if (newest !== undefined && time > (newest || 0)) newest = time
    if (!past?.playing || (marker.nextposla && marker.nextposlo)) markers.push(marker)
  }
  return [markers, newest]
}
