/*
 * Loads the airports at start and answers questions about them: by code, by nearness to a place,
 * and for their runways. The list and the code index are built while the module loads, so a
 * missing or broken airports.json stops the import. Runway data waits until the first airport is
 * asked for its runways; it is then read once for all airports, and each airport keeps its own
 * result. An airport without runway data gets an invented runway, so callers always find two ends
 * at least.
 */
import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { chance } from './noise'
import { bearing, earthRadius, heading, metersPerMile, moved, toPlace, toVector, type Vector } from './sphere'
import type { Airport, Place, RunwayEnd } from './types'

type AirportRow = [
  icao: string,
  iata: string,
  name: string,
  city: string,
  state: string,
  country: string,
  lat: number,
  lon: number,
  elevation: number,
  size: 's' | 'm' | 'l',
  zone: string,
  unlisted?: 1,
]
type Runway = [
  length: number,
  name: string,
  lat: number,
  lon: number,
  oppositeName: string,
  oppositeLat: number,
  oppositeLon: number,
]

const read = (file: string) => JSON.parse(readFileSync(join(__dirname, 'data', file), 'utf8'))

/** The runways are only worked out for airports that somebody asks about. */
class ListedAirport implements Airport {
  readonly lat: number
  readonly lon: number
  readonly vector: Vector
  readonly icao: string
  readonly iata?: string
  readonly name: string
  readonly city: string
  readonly state?: string
  readonly fullName: string
  readonly country: string
  readonly elevation: number
  readonly size: 's' | 'm' | 'l'
  readonly zone: string
  readonly unlisted?: true
  /**
   * Stays undefined until the runways getter is first used; afterwards the same array is handed
   * out each time.
   */
  private ends?: RunwayEnd[]

  constructor([
    icao,
    iata,
    name,
    city,
    state,
    country,
    lat,
    lon,
    elevation,
    size,
    zone,
    unlisted,
  ]: AirportRow) {
    this.icao = icao
    this.iata = iata || undefined
    this.name = name
    this.city = city
    this.state = state || undefined
    this.fullName = state ? `${city}, ${state}` : city
    this.country = country
    this.lat = lat
    this.lon = lon || 0.0001 // the app reads a 0 as missing
    this.elevation = elevation
    this.size = size
    this.zone = zone
    // Turns the 1 of the row into true and leaves a missing value undefined.
    this.unlisted = unlisted && true
    // Has to come after lat and lon are set, since toVector reads them from this object.
    this.vector = toVector(this)
  }

  get runways() {
    this.ends ??= runwaysOf(this)
    return this.ends
  }
}

let runways: Map<string, Runway[]> | undefined

function readRunways() {
  const byAirport = new Map<string, Runway[]>()
  // One row is one runway, so an airport with several has several rows, which are gathered here
  // under its ICAO code.
  for (const [icao, ...runway] of read('runways.json') as [string, ...Runway][])
    byAirport.set(icao, [...(byAirport.get(icao) ?? []), runway])
  return byAirport
}

function runwaysOf(airport: ListedAirport): RunwayEnd[] {
  runways ??= readRunways()
  return runways.get(airport.icao)?.flatMap(bothEnds) ?? inventedRunway(airport)
}

/**
 * Makes two ends of one runway, each naming the other as its opposite. The heading is worked out
 * from the two positions, not from the names.
 */
function bothEnds([length, name, lat, lon, oppositeName, oppositeLat, oppositeLon]: Runway): RunwayEnd[] {
  const one = { lat, lon }
  const other = { lat: oppositeLat, lon: oppositeLon }
  const direction = heading(bearing(toVector(one), toVector(other)))
  return [
    { name, ...one, heading: direction, length, opposite: oppositeName },
    { name: oppositeName, ...other, heading: heading(direction + 180), length, opposite: name },
  ]
}

function inventedRunway(airport: ListedAirport) {
  // With a chance from 0 up to but not including 1 this is 1 to 18, so number + 18 names the other
  // end: 9 gives "09" and "27".
  const number = 1 + Math.floor(18 * chance(Math.round(airport.lat * 1000), Math.round(airport.lon * 1000)))
  const length = airport.size === 'l' ? 9800 : 5200
  // The end used in a direction lies half a runway back from the middle, hence the + 180. Feet
  // become meters and then miles: 5200 ft are about 1585 m, so each end is some 792 m away.
  const end = (direction: number) =>
    toPlace(moved(airport.vector, direction + 180, (length * 0.3048) / 2 / metersPerMile))
  const name = (ten: number) => String(ten).padStart(2, '0')
  const [one, other] = [end(number * 10), end(number * 10 + 180)]
  return bothEnds([length, name(number), one.lat, one.lon, name(number + 18), other.lat, other.lon])
}

export const airports: ListedAirport[] = (read('airports.json') as AirportRow[]).map(
  row => new ListedAirport(row),
)

const byCode = new Map<string, ListedAirport>()
// Of airports that share an IATA code the first in the list wins. ICAO codes are set afterwards
// and without a check, so they win over an equal IATA code.
for (const airport of airports)
  if (airport.iata && !byCode.has(airport.iata)) byCode.set(airport.iata, airport)
for (const airport of airports) byCode.set(airport.icao, airport)

/** By IATA or ICAO code in any letter case. */
export const airport = (code: string) => byCode.get(code.toUpperCase())

export const knownAirport = (code: string) => {
  const found = airport(code)
  if (!found) throw new Error(`There is no airport ${code}.`)
  return found
}

export function nearestAirports(place: Place, count: number) {
  const [x, y, z] = toVector(place)
  return airports
    .map(airport => {
      const [ax, ay, az] = airport.vector
      // The straight line through the globe grows with the way along its surface, so it is enough
      // for sorting, and only the airports that remain need the arcsine. A chord of 1 on the unit
      // sphere is an angle of 60 degrees.
      return { airport, chord: Math.hypot(ax - x, ay - y, az - z) }
    })
    .sort((a, b) => a.chord - b.chord)
    .slice(0, count)
    .map(({ airport, chord }) => ({
      airport,
      meters: Math.round(2 * Math.asin(chord / 2) * earthRadius * metersPerMile),
    }))
}
