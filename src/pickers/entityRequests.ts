/*
 * Ties each entity picker to its search address and row type; the airline request also filters its
 * answer.
 */
import { url } from '@/api/http/url'
import { getAirlineName } from '@/api/reference/labels'
import type { AircraftTypeRef, RegistrationRow } from '@/contract/aircraft'
import type { AirlineRef } from '@/contract/airlines'
import type { AirportSearchRow } from '@/contract/airports'
import { useSearchRequest } from '@/core/useSearchRequest'

export const useSearchRegistrationRequest = () =>
  useSearchRequest<RegistrationRow[]>({ url: `${url.search}suggestions/registration` })

export const useSearchAircraftRequest = () =>
  useSearchRequest<AircraftTypeRef[]>({ url: `${url.search}suggestions/aircraft` })

export const useSearchAirportRequest = () =>
  useSearchRequest<AirportSearchRow[]>({ url: `${url.search}airports` })

export function useSearchAirlineRequest() {
  const request = useSearchRequest<AirlineRef[]>({ url: `${url.search}airlines` })
  // "AIR" stands for aircraft without an airline.
  const data = request.data?.filter(airline => airline.alic !== 'AIR' && getAirlineName(airline))
  // Undefined data stays undefined, which keeps the suggestions on show. If the filter drops every
  // row the result is an empty list, which counts as a search without results.
  return { ...request, data }
}
