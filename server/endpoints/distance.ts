import type { Place } from '../world/types'

const radians = (degrees: number) => (degrees * Math.PI) / 180

/** Along the surface of the earth. */
export function kilometres(a: Place, b: Place) {
  const north = Math.sin(radians(b.lat - a.lat) / 2) ** 2
  const east = Math.sin(radians(b.lon - a.lon) / 2) ** 2
  return 12_742 * Math.asin(Math.sqrt(north + Math.cos(radians(a.lat)) * Math.cos(radians(b.lat)) * east))
}

export const nauticalMiles = (a: Place, b: Place) => kilometres(a, b) / 1.852

/** The point so many nautical miles away in a direction. */
export function pointAt({ lat, lon }: Place, heading: number, miles: number): Place {
  const way = miles / 3440
  const start = radians(lat)
  const end = Math.asin(
    Math.sin(start) * Math.cos(way) + Math.cos(start) * Math.sin(way) * Math.cos(radians(heading)),
  )
  const east = Math.atan2(
    Math.sin(radians(heading)) * Math.sin(way) * Math.cos(start),
    Math.cos(way) - Math.sin(start) * Math.sin(end),
  )
  return { lat: round((end * 180) / Math.PI), lon: round(((lon + (east * 180) / Math.PI + 540) % 360) - 180) }
}

/** A coordinate of exactly 0 would count as missing. */
const round = (degrees: number) => Math.round(degrees * 10_000) / 10_000 || 0.0001
