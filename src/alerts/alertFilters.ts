import type { RegistrationRow } from '@/contract/aircraft'
import type { AirportSearchRow } from '@/contract/airports'
import type { AirlineKeys } from '@/contract/flightRow'
import type { TextKey } from '@/i18n/i18n'
import type { AlertFilterKey, AlertFilters } from './alertTypes'

interface AlertFilter {
  label: TextKey
  /** The field of the picked record that holds the code; other filters are texts. */
  code?: keyof (RegistrationRow & AirportSearchRow)
  /** Filters that cannot be combined with this one. */
  conflicts: readonly AlertFilterKey[]
  /** Matches so many flights that it is too broad alone. */
  broad?: true
}

export const FILTERS: Readonly<Record<AlertFilterKey, AlertFilter>> = {
  registration: {
    label: 'registration',
    code: 'acr',
    conflicts: ['airline', 'aircraftType', 'aircraftClass'],
  },
  airline: { label: 'airline', code: 'alic', conflicts: ['registration', 'flightNumber'] },
  flightNumber: {
    label: 'flightNumber',
    conflicts: ['airline', 'originAirport', 'destinationAirport', 'airport', 'aircraftClass'],
  },
  aircraftType: {
    label: 'aircraftType',
    code: 'act',
    conflicts: ['registration', 'aircraftClass'],
    broad: true,
  },
  aircraftClass: {
    label: 'aircraftClass',
    conflicts: ['registration', 'flightNumber', 'aircraftType'],
    broad: true,
  },
  originAirport: { label: 'originAirport', code: 'icao', conflicts: ['flightNumber', 'airport'] },
  destinationAirport: { label: 'destinationAirport', code: 'icao', conflicts: ['flightNumber', 'airport'] },
  // Either end of the flight.
  airport: {
    label: 'airportCapitalized',
    code: 'icao',
    conflicts: ['originAirport', 'destinationAirport', 'flightNumber'],
  },
}
export const filterKeys = Object.keys(FILTERS) as AlertFilterKey[]

/** What the servers know a filter by; nothing for one that is not set. */
export function filterCode(filters: AlertFilters, key: AlertFilterKey): string | undefined {
  const value = filters[key]
  const { code } = FILTERS[key]
  if (!value || typeof value === 'string' || !code) return (value as string) || undefined
  return (value as Partial<Record<typeof code, string>>)[code] || undefined
}

/** What the picker of a filter shows. Where the servers sent no record, the code is its name, too. */
export function pickedRecord(filters: AlertFilters, key: AlertFilterKey): object | undefined {
  const value = filters[key]
  const { code } = FILTERS[key]
  if (!code || typeof value !== 'string') return value as object | undefined
  return { [code]: value, ...(key === 'airline' && ({ alna: value } satisfies AirlineKeys)) }
}
