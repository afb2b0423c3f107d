import type { FlightRecord } from '@/api/parsers/flightRecord'
import { parseAPiFlightInfo } from '@/api/parsers/parseApiFlightInfo'
import type { FeedFlight } from '@/contract/flightInfo'
import { calculateNewPosition } from '@/geo/geometry'
import type { LatLng } from '@/platform/capabilities'

/** A flight of the augmented-reality view, at the place to which it is moving. */
export interface ARFlight extends FlightRecord {
  coords: LatLng
  order: number // kilometres from the user
  svd: number // ms, when it was last heard
}

interface Limits {
  range: number // kilometres
  altitude: number // feet
}

/** The view moves an aircraft by itself, and is told where it will be by then. */
const ahead = 20_000

/** What of the nearby flights lies within the limits. Slow aircraft, and those without a heading, stay out. */
export function arFlights(nearby: FeedFlight[], { range, altitude }: Limits, now: number): ARFlight[] {
  return nearby.flatMap(entry => {
    const { alt, la, lo, hd, svd = now, ground } = entry
    const order = Number(entry.order)
    const motion = { speed: Number(entry.gs), heading: hd }
    if (!(order < range) || alt === undefined || Number(alt) > altitude) return []
    const then = ground ? now : now + ahead
    const coords = calculateNewPosition({ latitude: la, longitude: lo }, motion, then - svd, false)
    return coords ? [{ ...parseAPiFlightInfo(entry), coords, order, svd }] : []
  })
}
