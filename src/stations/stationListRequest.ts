/*
 * Asks the server for one page of receivers and turns every failure, also a cancelled request,
 * into an empty page. Callers therefore need no error handling, but cannot tell a failure from a
 * page without rows.
 */
import { httpClient } from '@/api/http/httpClient'
import { latestRequest } from '@/api/http/latestRequest'
import { url } from '@/api/http/url'
import type { StationListRow } from '@/contract/stations'
import type { StationListFilter } from './stationListSlice'

const latest = latestRequest()

/** One page of a list of receivers; an empty one when it cannot be had. */
export async function ajaxStationList(
  filter: 'new-units' | StationListFilter,
  lastId: number | false,
  locale: string,
  exclude: string[],
  skipCancel = false,
): Promise<StationListRow[]> {
  // For 'new-units' all three fields stay undefined. A filter of { country: 'Spain' } gives the
  // filter 'stations-list' and the search 'Spain'.
  const { country, stateFilter, stationType }: StationListFilter = filter === 'new-units' ? {} : filter
  const params = {
    isMobile: true,
    locale,
    time: lastId || undefined,
    filter: filter === 'new-units' ? filter : (stationType ?? 'stations-list'),
    search: country,
    stateFilter,
    exclude: exclude.length ? exclude : undefined,
  }
  const send = (signal?: AbortSignal) => httpClient.get(url.station.search, { params, signal })
  try {
    // With skipCancel the request goes round the shared latest and gets no signal, so it neither
    // cancels another page nor is cancelled by one.
    const { data } = await (skipCancel ? send() : latest(send))
    return Array.isArray(data) ? data : []
  } catch {
    return []
  }
}
