import { httpClient } from '@/api/http/httpClient'
import { url } from '@/api/http/url'
import type { MetarTafAnswer } from '@/contract/airports'

export async function getLatestMetarTAF(
  icao: string,
  params?: Record<string, unknown>,
): Promise<MetarTafAnswer> {
  return (await httpClient.get(url.metarTaf + encodeURIComponent(icao), { params })).data
}
