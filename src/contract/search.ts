import type { AircraftTypeRef, RegistrationRow } from './aircraft'
import type { AirlineRef } from './airlines'
import type { AirportSearchRow } from './airports'
import type { FlightRow } from './flightRow'

/** The answer to a search for everything at once. */
export interface QuickSearchAnswer {
  flights: FlightRow[]
  registrations: RegistrationRow[]
  airports: AirportSearchRow[]
  airlines: AirlineRef[]
  aircraft: AircraftTypeRef[]
}

/** The answer to a search for aircraft or their types. */
export interface Suggestions<Row> {
  data: Row[]
}
