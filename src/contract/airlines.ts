import type { AircraftKeys, AirlineKeys } from './flightRow'

export type AirlineRef = Required<AirlineKeys>

export interface AirlineAircraft extends AircraftKeys {
  th1?: string // photo: path on the content host
}

/** An empty record when nobody knows the airline. */
export interface AirlineDetails extends AirlineKeys {
  movements?: number // in the last week
  fleet?: AirlineAircraft[] | Record<string, AirlineAircraft>
}

export interface AirlineAirport {
  city?: string
  icao?: string
  iata?: string
  count: number // movements in a year
}

/** "mock" where there are no figures. */
export interface AirlineStatistics {
  utilization: Record<string, { flights: number }> | 'mock' // by the name of a range of days
  airports: AirlineAirport[] | 'mock' // most movements first
}
