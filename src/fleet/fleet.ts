import { mapDefaults } from '@/api/constants/mapFilter'

/** One aircraft of the fleet. What the server sent about it goes back when the fleet is saved. */
export interface FleetAircraft {
  registration: string
  faaBlocked?: boolean
  blocked?: boolean
  blockedRenewal?: string // a date
  satelliteTracking?: boolean
  removed?: boolean // takes no place, but its flights still show
  custom?: boolean // the whole fleet is looked after by the maker
}

/** The fleet as the account and the map's filter hold it: registrations, joined by commas. */
export const fleetText = (fleet: FleetAircraft[]) => fleet.map(({ registration }) => registration).join()

export const fleetSize = (text?: string) => (text ? text.split(',').length : 0)

export const fleetFilter = (text?: string) => ({ ...mapDefaults.filter, ff: true, far: text ?? null })
