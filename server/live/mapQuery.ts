/*
 * Translates the key and value pairs of a map request into a typed query that the filters and the
 * thinning can use directly. Numbers, lists and ranges are parsed by small helpers that turn
 * missing input into undefined, which later means that the filter is not set. Airport codes are
 * brought to ICAO here, because the filters compare nothing else.
 */
import type { FlightsQuery, KeyValue } from '@/api/live/flights_pb'
import type { World } from '../world/types'

export interface Bounds {
  north: number
  east: number
  south: number
  west: number
}

/** What the map asks for; a missing filter lets everything pass. */
export interface MapQuery {
  sources: Set<string>
  options: Set<string>
  /** The selected flight. */
  selected?: number
  /** Most-tracked flights and emergencies: never thinned out. */
  wanted: Set<number>
  bounds?: Bounds
  station?: string
  registrations?: Set<string>
  airports?: Set<string>
  routes?: { origin?: string; destination?: string }[]
  airlines?: Set<string>
  types?: Set<string>
  countries?: Set<string>
  squawks?: Set<number>
  classes?: Set<string>
  /** Planned duration in hours and distance in km; an open end has no limit. */
  duration: Range
  distance: Range
  zoom: number
  /** Newest position of the last answer. */
  timestamp?: number
  playback?: { at: number; interval: number }
  designator: 'iata' | 'icao'
}

export interface Range {
  from: number
  to: number
}

/**
 * Upper ends from which a range counts as open: at 14 hours or 16,000 km the limit disappears, so
 * longer flights stay on the map too.
 */
const widest = { duration: 14, distance: 16_000 }

/**
 * When a key occurs twice, the later pair wins.
 */
export const valuesOf = (pairs: KeyValue[]) => new Map(pairs.map(({ k, v }) => [k, v]))

export function readMapQuery({ filters, options, sources }: FlightsQuery, world: World): MapQuery {
  const values = valuesOf(filters)
  const number = (key: string) => {
    // Number('') would be 0, so an empty text is turned into NaN first and ends as undefined. The
    // text 0 is not empty and stays 0.
    const value = Number(values.get(key) || Number.NaN)
    return Number.isFinite(value) ? value : undefined
  }
  const list = (key: string) => values.get(key)?.split(',')
  const set = (key: string) => (values.get(key) ? new Set(list(key)) : undefined)
  const range = (name: 'duration' | 'distance'): Range => {
    const to = number(`${name}To`)
    // A durationTo of 8 gives a limit of 8, while 14, 20 or no value give infinity.
    const isOpen = to === undefined || to >= widest[name]
    return { from: number(`${name}From`) ?? 0, to: isOpen ? Number.POSITIVE_INFINITY : to }
  }
  // Both code systems occur.
  const icao = (code: string) => world.airport(code)?.icao ?? code
  // The first number is the selected flight and the others are merely wanted: 12,34,56 selects 12
  // and keeps all three from being thinned out first.
  const [selected, ...wanted] = (list('flightid') ?? []).map(Number)
  // The order is north, east, south, west. With fewer than four numbers west is undefined and the
  // query has no bounds.
  const [north, east, south, west] = (list('bounds') ?? []).map(Number)
  const at = number('t')

  // The class filter tests whether the key is present, not whether it has text. An empty class
  // therefore stays a filter, whose set holds just the empty text.
  return {
    sources: new Set(sources),
    options: new Set(options),
    selected: selected || undefined,
    wanted: new Set([selected ?? 0, ...wanted]),
    bounds: west === undefined ? undefined : { north: north!, east: east!, south: south!, west },
    station: values.get('station'),
    registrations: set('far'),
    airports: values.get('airport') ? new Set(list('airport')!.map(icao)) : undefined,
    routes: values.get('route') ? list('route')!.map(text => routeOf(text, icao)) : undefined,
    airlines: set('airline'),
    types: set('aircraft'),
    countries: set('country'),
    squawks: values.get('squawk') ? new Set(list('squawk')!.map(Number)) : undefined,
    classes: values.has('class') ? new Set(list('class')) : undefined,
    duration: range('duration'),
    distance: range('distance'),
    zoom: number('zoom') ?? 6,
    timestamp: number('timestamp'),
    playback: at === undefined ? undefined : { at, interval: number('pastFlightsInterval') ?? 0 },
    designator: values.get('designator') === 'icao' ? 'icao' : 'iata',
  }
}

/** "LHR-JFK", "LIS-", "-LIS": an empty side matches every airport. */
function routeOf(text: string, icao: (code: string) => string) {
  // An empty side skips the lookup and stays empty, which the filter reads as no condition. For
  // -LIS only the destination is converted, to LPPT.
  const [origin, destination] = text.split('-')
  return { origin: origin && icao(origin), destination: destination && icao(destination) }
}
