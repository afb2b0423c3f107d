import { httpClient } from '@/api/http/httpClient'
import { latestRequest } from '@/api/http/latestRequest'
import { url } from '@/api/http/url'
import type { RadioStationsAnswer, StationCity } from '@/contract/stations'

// Both questions share this: only the newest is answered.
const latest = latestRequest()

async function ask(address: string) {
  try {
    const { data } = await latest(signal => httpClient.get(address, { signal }))
    return data && typeof data === 'object' ? data : {} // some faults come as a text
  } catch {
    return {}
  }
}

/** Nothing when it cannot be had. */
export async function ajaxVHFList(): Promise<RadioStationsAnswer> {
  const answer: object = await ask(url.vhf)
  return Object.fromEntries(Object.entries(answer).filter(([, stations]) => Array.isArray(stations)))
}

/** The cities of a country's receivers; an empty record when they cannot be had. */
export const ajaxVHFSearch = (term: string): Promise<StationCity[] | object> =>
  ask(`${url.vhfSearch}?filter=vhf-units&term=${encodeURIComponent(term)}`)
