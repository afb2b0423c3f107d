import { url } from '@/api/http/url'
import { parseApiSearchFlight } from '@/api/parsers/parseApiSearchFlight'
import {
  parseApiAircraftType,
  parseApiAirlineSearchItem,
  parseApiAirportSearchItem,
  parseApiRegistrationSearchItem,
} from '@/api/parsers/searchItems'
import type { QuickSearchAnswer } from '@/contract/search'
import { useSearchRequest } from '@/core/useSearchRequest'

// In the order in which the results offer their kinds. The server sends all lists, also empty ones: a body that lacks
// one tells of a fault.
const parseResults = ({ aircraft, airlines, airports, flights, registrations }: QuickSearchAnswer) => ({
  aircraft: aircraft.map(parseApiAircraftType),
  airlines: airlines.map(parseApiAirlineSearchItem),
  airports: airports.map(parseApiAirportSearchItem),
  flights: flights.map(parseApiSearchFlight),
  registrations: registrations.map(parseApiRegistrationSearchItem),
})
export type QuickSearchResults = ReturnType<typeof parseResults>

/** Searches flights, aircraft, airports, airlines and types of aircraft at once. */
export const useQuickSearch = (options?: { locale: string; token?: string }) =>
  useSearchRequest({ url: `${url.search}advanced`, extractData: parseResults, ...options })
