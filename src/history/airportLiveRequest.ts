import { type Credentials, stationOwnerFields } from '@/api/http/dataHost'
import { bodyOf, requestError } from '@/api/http/errors'
import { httpClient } from '@/api/http/httpClient'
import { latestRequest } from '@/api/http/latestRequest'
import { url } from '@/api/http/url'
import type { LiveBoardAnswer } from '@/contract/flightLists'
import type { AirportLiveTable } from '@/map/airportLiveSlice'

const timeout = 20_000

// Shared with the updates of an airport's flight lists: only the newest board is answered.
const latest = latestRequest()

// The server may send a list as a record whose keys are the places in it.
const asList = <T>(rows: T[] | Record<string, T>): T[] => (Array.isArray(rows) ? rows : Object.values(rows))

/** How many flights a live board holds each way: more once the server has told that the airport is large. */
export const liveRowsOf = ({ type, apttype }: { type?: string; apttype?: string }) =>
  type === 'large_airport' || apttype === 'large_airport' ? 20 : 10

/** What arrives at an airport and what leaves it right now. */
export async function ajaxAirportLiveRequest(
  airport: string, // ICAO code
  locale: string,
  user: Credentials,
  limit: number,
): Promise<AirportLiveTable> {
  const address = `${url.liveNext}/${encodeURIComponent(airport)}?type=table&limit=${limit}`
  const params = { airport, locale, ...stationOwnerFields(user) }
  try {
    const options = { params, headers: url.origin, withCredentials: true, timeout }
    const ask = (signal: AbortSignal) => httpClient.get<LiveBoardAnswer>(address, { ...options, signal })
    const { dataFrom, dataTo } = bodyOf(await latest(ask, timeout)) || {}
    return {
      ...(dataFrom && { dataFrom: asList(dataFrom) }),
      ...(dataTo && { dataTo: asList(dataTo) }),
    }
  } catch (error) {
    throw requestError(error)
  }
}
