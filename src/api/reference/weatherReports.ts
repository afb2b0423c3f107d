import { httpClient } from '@/api/http/httpClient'
import { url } from '@/api/http/url'

export interface WeatherReport {
  time: string
  message: string
}
export interface MetarTafAnswer {
  metar?: WeatherReport[] // newest first
  taf?: WeatherReport[]
}

export async function getLatestMetarTAF(
  icao: string,
  params?: Record<string, unknown>,
): Promise<MetarTafAnswer> {
  return (await httpClient.get(url.metarTaf + encodeURIComponent(icao), { params })).data
}
