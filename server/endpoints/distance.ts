import type { Place } from '../world/types'

const radians = (degrees: number) => (degrees * Math.PI) / 180

/** Along the surface of the earth. */
export function kilometres(a: Place, b: Place) {
  const north = Math.sin(radians(b.lat - a.lat) / 2) ** 2
  const east = Math.sin(radians(b.lon - a.lon) / 2) ** 2
  return 12_742 * Math.asin(Math.sqrt(north + Math.cos(radians(a.lat)) * Math.cos(radians(b.lat)) * east))
}

export const nauticalMiles = (a: Place, b: Place) => kilometres(a, b) / 1.852
