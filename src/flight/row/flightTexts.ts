import type { FlightRow } from '@/contract/flightRow'
import { push } from '@/core/navigation'
import { geoUnits } from '@/format/geoUnits'
import type { Designator, Units } from '@/format/unitChoice'
import { toFirstUpperCase } from '@/i18n/inCapitals'

/** The numbers of a flight, the one that the user prefers first. */
export function flightNumbers({ fnia, fnic, cs }: FlightRow, designator: Designator) {
  const icao = fnic || cs
  return designator === 'iata' ? { primary: fnia, secondary: icao } : { primary: icao, secondary: fnia }
}

export function distanceText({ distance }: FlightRow, units: Pick<Units, 'distance'>) {
  return distance ? geoUnits.convertDistance({ orgValue: distance / 1000, orgUnit: 'km', units }) : undefined
}

/** "6 Jan" as two lines, the month above the day. */
export function dayLines(day = ''): string[] {
  const [first, second, ...others] = day.split(' ')
  if (!first || !second || others.length > 0) return [day]
  // Some languages name the month first: "1월 6일".
  return /^\d/.test(second) ? [first, second] : [toFirstUpperCase(second), first]
}

/** Opens the list of flights that the row is one of; nothing for a flight that has no name. */
export function historyOpener({ fnia, cs, fnic, acr }: FlightRow, type: 'fnia' | 'acr') {
  const flightNumber = fnia || cs || fnic
  if (type === 'fnia' && flightNumber) return () => push('FlightHistoryPage', { flightNumber })
  return acr ? () => push('AircraftActivityPage', { registration: acr }) : undefined
}
