import { listOf } from '@/api/http/bodies'
import { url } from '@/api/http/url'
import type { ServerRegistration } from '@/api/parsers/searchItems'
import type { AircraftTypeRef } from '@/api/reference/aircraftTypes'
import type { AirlineRef } from '@/api/reference/airlines'
import { getAirlineName } from '@/api/reference/labels'
import { useSearchRequest } from '@/core/useSearchRequest'

// Rows as the server sends them and as the pickers hand them on.
export type RegistrationRow = ServerRegistration
export type AirlineRow = AirlineRef
export type AircraftTypeRow = AircraftTypeRef
export interface AirportRow {
  icao: string
  iata?: string
  name?: string
  city?: string | null
  country_code?: string
}

export const useSearchRegistrationRequest = () =>
  useSearchRequest<RegistrationRow[]>({
    url: `${url.search}suggestions/registration`,
    extractData: listOf<RegistrationRow>,
  })

export const useSearchAircraftRequest = () =>
  useSearchRequest<AircraftTypeRow[]>({
    url: `${url.search}suggestions/aircraft`,
    extractData: listOf<AircraftTypeRow>,
  })

export const useSearchAirportRequest = () => useSearchRequest<AirportRow[]>({ url: `${url.search}airports` })

export function useSearchAirlineRequest() {
  const request = useSearchRequest<AirlineRow[]>({ url: `${url.search}airlines` })
  // "AIR" stands for aircraft without an airline.
  const data = request.data?.filter(airline => airline.alic !== 'AIR' && getAirlineName(airline))
  return { ...request, data }
}
