import { url } from '@/api/http/url'
import { parseApiSearchFlight } from '@/api/parsers/parseApiSearchFlight'
import {
  parseApiAircraftType,
  parseApiAirlineSearchItem,
  parseApiAirportSearchItem,
  parseApiRegistrationSearchItem,
} from '@/api/parsers/searchItems'
import { useSearchRequest } from '@/core/useSearchRequest'

// In the order in which the results offer their kinds.
const parsers = {
  aircraft: parseApiAircraftType,
  airlines: parseApiAirlineSearchItem,
  airports: parseApiAirportSearchItem,
  flights: parseApiSearchFlight,
  registrations: parseApiRegistrationSearchItem,
}
type Parsers = typeof parsers
export type QuickSearchResults = { [Kind in keyof Parsers]: ReturnType<Parsers[Kind]>[] }

const parseResults = (lists: Record<keyof Parsers, any[]>) =>
  Object.fromEntries(
    Object.entries(parsers).map(([kind, parse]) => [
      kind,
      lists[kind as keyof Parsers].map(row => parse(row)),
    ]),
  ) as QuickSearchResults

/** Searches flights, aircraft, airports, airlines and types of aircraft at once. */
export const useQuickSearch = (options?: { locale: string; token?: string }) =>
  useSearchRequest({ url: `${url.search}advanced`, extractData: parseResults, ...options })
