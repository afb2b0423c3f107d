import type { LatLng } from '@/platform/capabilities'
import type { AircraftClass } from './aircraftClasses'
import { SOURCE_FILTERS, type SourceKey } from './sources'

export type FilterRange = [minimum: number, maximum: number]

export interface MapFilter extends Record<SourceKey, boolean>, Record<AircraftClass, boolean> {
  preset: number | string | null // the applied filter set
  altitude: FilterRange // feet
  speed: FilterRange // knots
  duration: FilterRange // hours
  distance: FilterRange // kilometres
  ff: boolean | null // only the fleet and the selected flight
  flightid: number | null // the selected flight
  station: string | null
  // Lists are texts joined by commas.
  airport: string | null
  airline: string | null
  aircraft: string | null
  routes: string | null // "LHR-JFK,LIS-,-LIS"
  country: string | null
  squawk: string | null
  fn: string | null
  far: string | null // registrations of the fleet
  fms: string | null
  ground: boolean
  onair: boolean
  diverted: boolean
  delayed: boolean
  blocked: boolean
}

const filter: MapFilter = {
  preset: null,
  altitude: [-1500, 70000],
  speed: [0, 700],
  duration: [0, 14],
  distance: [0, 16000],
  ff: false,
  flightid: null,
  station: null,
  airport: null,
  airline: null,
  aircraft: null,
  routes: null,
  country: null,
  squawk: null,
  fn: null,
  far: null,
  fms: null,
  ...SOURCE_FILTERS,
  A: true,
  B: true,
  G: true,
  C: true,
  M: true,
  H: true,
  '?': true,
  ground: true,
  onair: true,
  diverted: false,
  delayed: false,
  blocked: false,
}

const worldRing: [latitude: number, longitude: number][] = [
  [85, 90],
  [85, 0],
  [85, -90],
  [85, -179.999999],
  [0, -179.999999],
  [-85, -179.999999],
  [-85, -90],
  [-85, 0],
  [-85, 90],
  [-85, 179.999999],
  [0, 179.999999],
  [85, 179.999999],
  [85, 179.999999],
]

export const mapDefaults: { WORLD_WIDTH: LatLng[]; filter: MapFilter } = {
  WORLD_WIDTH: worldRing.map(([latitude, longitude]) => ({ latitude, longitude })),
  filter,
}

// What the map sets by itself is no filter of the user.
const setByTheMap = new Set(['station', 'flightid', 'ff', 'far', 'fn', 'zoom'])
const userKeys = (record: object) =>
  Object.keys(record)
    .filter(key => !setByTheMap.has(key))
    .sort()

const sameValue = (a: unknown, b: unknown) =>
  Array.isArray(a) && Array.isArray(b)
    ? a.length === b.length && a.every((value, index) => value === b[index])
    : a === b

export function hasUserFilters(current: Partial<MapFilter>): boolean {
  const keys = userKeys(current)
  const defaults = mapDefaults.filter as unknown as Record<string, unknown>
  const values = current as Record<string, unknown>
  return keys.join() !== userKeys(defaults).join() || keys.some(key => !sameValue(values[key], defaults[key]))
}

/** What leaves an airport and what reaches it, as a filter of routes. */
export const routesAt = (airport: string) => `${airport}-,-${airport}`

export const isAirportFiltered = ({ airport, routes }: MapFilter, code?: string) =>
  !!code && (airport === code || routes === routesAt(code))

/** Whether only the flights of certain airlines, aircraft, airports or routes show. */
export const hasEntityFilter = ({ routes, airport, airline, aircraft }: MapFilter) =>
  !!(routes || airport || airline || aircraft)
