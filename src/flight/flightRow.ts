import type { ServerFlight } from '@/api/parsers/serverFlight'

/** One flight of a list. */
export interface FlightRow extends ServerFlight {
  // Set when the row was brought up to date in place.
  updatedHistoryTS?: number // ms
  updatedHistoryDiff?: { diffKeys: string[]; diffValues: unknown } | unknown
}
