import type { AirlineInfo } from '@/api/parsers/parseApiAirlineInfo'
import { t } from '@/i18n/i18n'

const UNKNOWN = 'unknown'

export type FleetAircraft = AirlineInfo['fleet'][number]

/** The aircraft of one type. */
export interface FleetGroup {
  type: string
  fleet: FleetAircraft[]
  numberOfUnits: number
}

/** What the group is called on the screen. */
export const groupName = ({ type }: FleetGroup) => (type === UNKNOWN ? t('unknown') : type)

/** The largest group comes first. */
export function groupFleetByType(fleet: FleetAircraft[]): FleetGroup[] {
  const types = new Map<string, FleetAircraft[]>()
  for (const aircraft of fleet) {
    const type = aircraft.type ?? UNKNOWN
    types.set(type, [...(types.get(type) ?? []), aircraft])
  }
  return [...types]
    .map(([type, ofType]) => ({ type, fleet: ofType, numberOfUnits: ofType.length }))
    .sort((one, other) => other.numberOfUnits - one.numberOfUnits)
}
