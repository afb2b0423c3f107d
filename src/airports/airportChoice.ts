import type { ServerFlight } from '@/api/parsers/serverFlight'
import type { AirportTuple } from '@/contract/airports'
import { inViewport } from '@/geo/region'
import type { Region } from '@/platform/map/types'

const firstZoom = { l: 5, m: 6, s: 10 }
const CROWD = 20

/** The airports that fit a view. A crowded one shows the large airports alone, with small pins. */
export function airportsInView(airports: AirportTuple[], zoom: number, region: Region) {
  const inView = airports.filter(
    ([, , , latitude, longitude, size]) => zoom >= firstZoom[size] && inViewport(region, latitude, longitude),
  )
  const isCrowded = zoom === 6 && inView.length > CROWD
  return {
    airports: isCrowded ? inView.filter(airport => airport[5] === 'l') : inView,
    hasLargePins: zoom > 5 && !isCrowded,
  }
}

type Place = [
  icao?: string,
  iata?: string,
  name?: string,
  latitude?: number,
  longitude?: number,
  city?: string,
]

/** Origin and destination of a flight, as far as their places are known. */
export function airportsOfFlight(flight: ServerFlight): AirportTuple[] {
  const places: Place[] = [
    [flight.aporgic, flight.aporgia, flight.aporgna, flight.aporgla, flight.aporglo, flight.aporgci],
    [flight.apdstic, flight.apdstia, flight.apdstna, flight.apdstla, flight.apdstlo, flight.apdstci],
  ]
  return places.flatMap(([icao, iata = '', name = '', latitude, longitude, city = null]) =>
    icao && latitude && longitude
      ? [[icao, iata, name, latitude, longitude, 'l', '', city] satisfies AirportTuple]
      : [],
  )
}

/** A list with some more airports, each of them once. */
export const withAirports = (airports: AirportTuple[], more: AirportTuple[]) => [
  ...airports,
  ...more.filter(([icao]) => !airports.some(airport => airport[0] === icao)),
]
