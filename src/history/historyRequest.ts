import { API_FAILED, requestError } from '@/api/http/errors'
import { httpClient } from '@/api/http/httpClient'
import { latestRequest } from '@/api/http/latestRequest'
import { url } from '@/api/http/url'
import type { HttpOptions } from '@/platform/capabilities'
import type { fetchHistory, HistoryAnswer, HistoryKey } from './historySlice'

const requests = new Map<string, ReturnType<typeof latestRequest>>()

/** A request gives way to a newer one for the same record, never to one for another. */
export function latestFor(record: string) {
  const latest = requests.get(record) ?? latestRequest()
  requests.set(record, latest)
  return latest
}

export function cancelHistoryRequests() {
  for (const latest of requests.values()) latest.cancel()
}

/** The record of the answer, if it has a body. Some faults come as a text, with status 200. */
async function ask(address: string, options: HttpOptions): Promise<object | undefined> {
  try {
    const { data } = await httpClient.get(address, { timeout: 15_000, ...options })
    if (data && typeof data !== 'object') throw new Error(API_FAILED)
    return data || undefined
  } catch (error) {
    throw requestError(error)
  }
}

type ListRequest = Omit<ReturnType<typeof fetchHistory>, 'type' | 'isUpdate'>

const pageSize = 30

/** A page of a flight list; an empty list when there is no answer. */
export async function ajaxHistory(
  { key, query, timestamp, scheduled, filters }: ListRequest,
  token: string | undefined,
  locale: string,
  signal?: AbortSignal,
): Promise<HistoryAnswer | []> {
  const common = { token, locale, isMobile: true }
  const page = timestamp || undefined
  if (key === 'aporgic' || key === 'apdstic' || key === 'alic') {
    const isAirline = key === 'alic'
    const params = {
      ...common,
      key: isAirline ? key : `mrg${key}`,
      limit: pageSize,
      futureLimit: pageSize,
      [scheduled ? 'min' : 'max']: page,
      ...filters,
    }
    const address = isAirline ? url.history.airline : url.history.airport
    return (await ask(address + encodeURIComponent(query.toUpperCase()), { params, signal })) ?? []
  }
  const params = { ...common, key, id: query, page }
  return (await ask(url.history.flights, { params, signal })) ?? []
}

interface InfoRequest {
  key: HistoryKey
  query: string
  fid?: number | string | null
}

/** What is known of a flight, an aircraft, an airline or an airport; an empty record when there is no answer. */
export async function ajaxInfo(
  { key: type, query, fid }: InfoRequest,
  token: string | undefined,
  locale: string,
  signal?: AbortSignal,
): Promise<object> {
  const common = { token, locale, isMobile: true }
  if (type === 'airports' || type === 'alic') {
    const address = type === 'alic' ? url.info.airlines : url.info.airports
    const options = { headers: url.origin, params: common, signal }
    return (await ask(address + encodeURIComponent(query), options)) ?? {}
  }
  const params = { ...common, type, query, fid, showSM: true }
  return (await ask(url.info.flights, { params, signal })) ?? {}
}

function statisticsAddress(key: HistoryKey | 'aircraft') {
  if (key === 'alic') return url.statistics.airlines
  return key === 'acr' || key === 'aircraft' ? url.statistics.aircraft : url.statistics.airports
}

/** Counts over the last days; an empty record when there is no answer. */
export async function ajaxStatistics(
  key: HistoryKey | 'aircraft',
  query: string,
  token: string | undefined,
  lastPeriod: number | null = 365,
  signal?: AbortSignal,
): Promise<object> {
  const params = { key, query, token, lastPeriod, isMobile: true }
  return (await ask(statisticsAddress(key) + encodeURIComponent(query), { params, signal })) ?? {}
}
