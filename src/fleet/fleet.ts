import { mapDefaults } from '@/api/constants/mapFilter'
import type { FleetAircraft } from '@/contract/fleet'

/** The fleet as the account and the map's filter hold it: registrations, joined by commas. */
export const fleetText = (fleet: FleetAircraft[]) => fleet.map(({ registration }) => registration).join()

export const fleetSize = (text?: string) => (text ? text.split(',').length : 0)

export const fleetFilter = (text?: string) => ({ ...mapDefaults.filter, ff: true, far: text ?? null })
