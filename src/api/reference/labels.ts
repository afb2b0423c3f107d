import type { AircraftTypeRef } from '@/contract/aircraft'
import type { AirlineRef } from '@/contract/airlines'
import type { Designator } from '@/format/unitChoice'
import { formatDesignator } from '@/format/units'

/** "A388 - Airbus A380-800" */
export const getAircraftLabel = ({ act, aci, actn }: AircraftTypeRef) =>
  [act, aci || actn].filter(Boolean).join(' - ')

interface LabelledAirport {
  icao?: string
  iata?: string
  name?: string
  fullName?: string
}

/** "Lisbon (LIS)"; nothing for an airport without a name. */
export function getAirportLabel(
  { icao, iata, name, fullName }: LabelledAirport,
  designator: Designator = 'iata',
) {
  const shown = fullName || name
  return shown && `${shown} (${formatDesignator(icao, iata, designator).primary})`
}

/** The name of an airline; the server sends "0" where it knows none. */
export const getAirlineName = ({ alna }: Partial<AirlineRef>) => (alna && alna !== '0' ? alna : undefined)
