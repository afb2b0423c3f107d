/*
 * Puts a rule into words for display. `describeFilters` joins the filters that are set into one
 * line, and `eventTexts` gives a list with a text for each enabled event. Both follow the order of
 * the key lists and not the order in which the user chose. The units decide which airport or
 * airline code comes first and how distances are shown.
 */
import { type AlertEventKey, EVENTS } from '@/alerts/alertEvents'
import { FILTERS, filterCode, filterKeys } from '@/alerts/alertFilters'
import type { AlertFilterKey, AlertFilters, NotificationConfig } from '@/alerts/alertTypes'
import { distanceAway } from '@/alerts/eventLabel'
import { AIRCRAFT_CLASSES_NOTIFICATIONS } from '@/api/constants/aircraftClasses'
import type { AirportSearchRow } from '@/contract/airports'
import type { AirlineKeys } from '@/contract/flightRow'
import type { Units } from '@/format/unitChoice'
import { formatDesignator } from '@/format/units'
import { type TextKey, t } from '@/i18n/i18n'
import { inCapitals } from '@/i18n/inCapitals'

/**
 * Typed more widely so that any code can be looked up; one that is not listed gives undefined.
 */
const classLabels: Partial<Record<string, string>> = AIRCRAFT_CLASSES_NOTIFICATIONS

function valueText(filters: AlertFilters, key: AlertFilterKey, { designator }: Units) {
  // The code is there because `describeFilters` drops keys without one before it calls this.
  const code = filterCode(filters, key)!
  const value = filters[key]
  const named = (icao?: string, iata?: string, name?: string) => {
    // The code of the filter steps in where no designator can be given, and without a name the
    // brackets are left out: "BAW".
    const { primary = code } = formatDesignator(icao, iata, designator)
    return name ? `${primary} (${name.replace(' Airport', '')})` : primary
  }
  // Has to come before the check for strings, since a class is held as a string and would
  // otherwise be shown as its raw code.
  if (key === 'aircraftClass') return inCapitals(t((classLabels[code] ?? code) as TextKey))
  if (typeof value === 'string') return value
  if (key === 'airline') {
    const { alic, alia, alna } = value as AirlineKeys
    return named(alic, alia, alna)
  }
  const { icao, iata, name } = value as Partial<AirportSearchRow>
  // Records of aircraft get here too. They have no ICAO code to name, so the filter's code is
  // shown: CS-TNX, even if the record tells its airline.
  return FILTERS[key].code === 'icao' ? named(icao, iata, name) : code
}

/** "Airline TP (TAP Air Portugal), Destination Airport LHR (London Heathrow)" */
export const describeFilters = (filters: AlertFilters, units: Units): string =>
  filterKeys
    .filter(key => filterCode(filters, key))
    .map(key => `${t(FILTERS[key].label)} ${valueText(filters, key, units)}`)
    .join(', ')

/** A word for each event that a rule reports. */
export function eventTexts({ events }: Pick<NotificationConfig, 'events'>, units: Units): string[] {
  const enabled = (Object.keys(EVENTS) as AlertEventKey[]).filter(key => events[key].enabled)
  // No enabled event means that the rule reports everything, so the list is never empty.
  if (enabled.length === 0) return [t('allEvents')]
  return enabled.map(key => {
    const { minutesToDestination, distanceToDestination } = events[key].parameters
    // A distance is stored in nautical miles and has to be converted to the user's unit, which the
    // plain label cannot do.
    if (distanceToDestination) return distanceAway(distanceToDestination, units)
    // For events without minutes the value is undefined, and their label stands by itself.
    return t(EVENTS[key].label, { value: minutesToDestination })
  })
}
