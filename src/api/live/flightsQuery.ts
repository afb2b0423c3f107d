import { AIRCRAFT_CLASSES, type AircraftClass } from '@/api/constants/aircraftClasses'
import type { MapFilter } from '@/api/constants/mapFilter'
import { SOURCE_FILTERS } from '@/api/constants/sources'
import type { Designator } from '@/format/unitChoice'
import { regionToBounds } from '@/geo/region'
import { device } from '@/platform/device'
import type { Region } from '@/platform/map/types'
import {
  credentials,
  keyValues,
  type LiveContext,
  MARKERS_PLAYBACK_FETCH_INTERVAL,
  MARKERS_PLAYBACK_FETCH_TS_BUFFER,
} from './liveClient'

/** The map filter in use with what the live loop adds. */
export interface FlightsRequest extends Omit<Partial<MapFilter>, 'flightid'> {
  flightid?: (number | string | null | undefined)[] // the selected flight or nothing, then the highlighted ones
  timestamp?: number | false // newest position time of the last answer
  zoom: number
  vehicles: boolean
}

// The service knows more sources than the map filter offers.
const LIVE_SOURCES = new Set([
  ...Object.keys(SOURCE_FILTERS),
  ...['adsc', 'fpla', 'ectl', 'adsbg', 'adsbx', 'satradar', 'vari'],
])

export interface FlightsQueryInput extends LiveContext {
  request: FlightsRequest
  region: Region
  designator: Designator
  showLastTrails: boolean
  bounds: boolean
}

const isClass = (key: string): key is AircraftClass => Object.hasOwn(AIRCRAFT_CLASSES, key)

/** Encodes the map filter and the state of the map into the request for the aircraft of the map. */
export function flightsQuery(input: FlightsQueryInput) {
  const { mode, request, region, designator, showLastTrails, past, user } = input
  const { altitude, speed, duration, distance, routes, ...filter } = request // the map applies the first two itself

  const isRadioReceiver = !!request.station?.startsWith('EXTVHF') // it hears voices, no aircraft
  const isStationMode = typeof mode === 'object'
  const needsBounds =
    (mode === 'live' && input.bounds) || (isStationMode && !request.station) || isRadioReceiver

  const fields: Record<string, unknown> = {
    ...filter,
    flightid: request.flightid?.join(','),
    station: isRadioReceiver ? undefined : request.station,
    durationFrom: duration?.[0],
    durationTo: duration?.[1],
    distanceFrom: distance?.[0],
    distanceTo: distance?.[1],
    v: 1,
    os: device.os,
    mobile: true,
    designator,
    showLastTrails,
    route: routes,
    bounds: needsBounds ? regionToBounds(region).join(',') : undefined,
    class: Object.keys(AIRCRAFT_CLASSES).filter(key => isClass(key) && request[key] === true),
  }
  if (past) {
    fields.timestamp = undefined
    fields.t = Math.trunc(past.t) - MARKERS_PLAYBACK_FETCH_TS_BUFFER
    fields.pastFlightsInterval = MARKERS_PLAYBACK_FETCH_INTERVAL * past.rate
  }

  const entries = Object.entries(fields).filter(([key, value]) => !isClass(key) && (value || value === 0))
  const switches = entries.filter(([, value]) => value === true).map(([key]) => key)
  return {
    sources: switches.filter(key => LIVE_SOURCES.has(key)),
    options: switches.filter(key => !LIVE_SOURCES.has(key)),
    filters: keyValues(Object.fromEntries(entries.filter(([, value]) => value !== true))),
    auth: credentials(user),
  }
}
