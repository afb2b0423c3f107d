import type { FlightRow } from './flightRow'

/** The flight of one aircraft of the fleet. A record of fewer than three keys says that there is none to show. */
export interface FleetRecord extends FlightRow {
  acr: string
  id?: FlightRow['fid']
  loading?: boolean // its flight follows
}

/** What the server keeps of an aircraft of the fleet; sent back when the fleet is saved. */
export interface FleetAircraft {
  registration: string
  faaBlocked?: boolean // the American authority hides it
  blocked?: boolean // hidden on the owner's wish
  blockedRenewal?: string // until "2025-12-31"
  satelliteTracking?: boolean // heard over the oceans
  removed?: boolean // takes no place, but its flights still show
  custom?: boolean // the whole fleet is looked after by the maker
}
