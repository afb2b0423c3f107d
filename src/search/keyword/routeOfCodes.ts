import { getAirport } from '@/api/reference/airports'
import type { PickedAirport } from '@/core/searchHistory'

const codes = /^([a-z]{3,4})-([a-z]{3,4})$/i

/** The airports of "LIS-LHR"; nothing for any other text. */
export async function routeOfCodes(
  text: string,
): Promise<{ origin: PickedAirport; destination: PickedAirport } | undefined> {
  const [, from = '', to = ''] = text.trim().toUpperCase().match(codes) ?? []
  if (!from || from.length !== to.length) return undefined
  // Without the list of airports the text is a keyword as any other.
  const [origin, destination] = await Promise.all([getAirport(from), getAirport(to)]).catch(() => [])
  return origin && destination ? { origin, destination } : undefined
}
