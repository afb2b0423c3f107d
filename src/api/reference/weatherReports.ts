/*
 * Fetches the latest weather report for one airport, whose code is encoded before it joins the
 * address; a failed request rejects to the caller.
 */
import { httpClient } from '@/api/http/httpClient'
import { url } from '@/api/http/url'
import type { MetarTafAnswer } from '@/contract/airports'

export async function getLatestMetarTAF(
  icao: string,
  params?: Record<string, unknown>,
): Promise<MetarTafAnswer> {
  const { data } = await httpClient.get<MetarTafAnswer>(url.metarTaf + encodeURIComponent(icao), { params })
  return data
}
