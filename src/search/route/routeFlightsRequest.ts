/*
 * Asks the server for the flights of a route, page by page, and for the airlines that fly it.
 * There is no page number: each request for flights is derived from the rows shown so far, which
 * the caller passes in full and in order of departure.
 */
import { foundRows, listOf, recordOf } from '@/api/http/bodies'
import { httpClient } from '@/api/http/httpClient'
import { url } from '@/api/http/url'
import type { AirlineRef } from '@/contract/airlines'
import type { RouteSearchAnswer } from '@/contract/flightLists'
import type { FlightRow } from '@/contract/flightRow'
import { http } from '@/platform/http'

export interface RouteQuery {
  origin: string // ICAO codes
  destination: string
  date: number // seconds since 1970
}

const DAY = 86_400

/** Asks for the flights of a UTC day that follow those of the list. */
function nextFlights(flights: FlightRow[], date: number) {
  // Takes off the seconds since midnight: 1,781,129,600 leaves a remainder of 80,000 and so gives
  // 1,781,049,600. With no rows yet, the search starts there.
  const dayStart = date - (date % DAY)
  const mindeps = flights.findLast(({ depc }) => typeof depc === 'number')?.depc ?? dayStart
  const ignoreFids: FlightRow['fid'][] = []
  // Gathers the flights that leave at the very time where the next page starts, as these are shown
  // already. Departures at 5, 6 and 6 o'clock with fids 1, 2 and 3 give [3, 2]. The walk stops at
  // the first other time.
  for (const { fid, depc } of [...flights].reverse()) {
    if (depc !== mindeps) break
    ignoreFids.push(fid)
  }
  return { mindeps, maxdeps: dayStart + DAY - 1, ignoreFids }
}

/**
 * Also the limit that useRouteFlights gives to latestRequest.
 */
export const FLIGHTS_TIMEOUT = 10_000 // ms

interface PageQuery extends RouteQuery {
  airline?: string
  locale: string
  token?: string
}

/**
 * The date itself is not sent; mindeps and maxdeps take its place.
 */
export async function ajaxRouteFlights(
  { date, ...query }: PageQuery,
  shown: FlightRow[],
  signal: AbortSignal,
): Promise<{ list: FlightRow[]; hasLater: boolean }> {
  const params = {
    ...query,
    ...nextFlights(shown, date),
    first: 15,
    reverse: 0,
    showHasMore: true,
    isMobile: true,
  }
  const answer = await http.plain.get(`${url.search}flights`, { params, signal, timeout: FLIGHTS_TIMEOUT })
  const { list, hasLater } = recordOf<RouteSearchAnswer>(answer)
  // A missing hasLater becomes false, which ends the paging.
  return { list: listOf({ data: list }), hasLater: !!hasLater }
}

/** The airlines that fly a route on a day. */
export async function ajaxRouteAirlines(route: RouteQuery, locale: string): Promise<AirlineRef[]> {
  const params = { limit: 10, locale, isMobile: true, ...route }
  return foundRows(await httpClient.get(`${url.search}airlines`, { params, timeout: 15_000 }))
}
