import type { ServerFlight } from '@/api/parsers/serverFlight'

type PlaceTexts = { [K in `${'first' | 'last'}la${'loci' | 'lost' | 'loco'}`]?: string }
type UtcTimes = {
  [K in 'departure_utc' | 'depeu' | 'deps_utc' | 'arrival_utc' | 'arre_utc' | 'arrs_utc']?: string
}

/** One flight of a list. Its distance is in metres. */
export interface FlightRow extends ServerFlight, PlaceTexts, UtcTimes {
  // Set when the row was brought up to date in place.
  updatedHistoryTS?: number // ms
  updatedHistoryDiff?: { diffKeys?: string[] }
}
