/*
 * Builds the list of searches offered beside a flight: by its number, by its registration, and by
 * its two airports. Labels and queries come from the finished card details, so they follow the
 * user's choice of codes, while the raw record supplies the ICAO codes of the airports.
 */
import type { ServerFlight } from '@/api/parsers/serverFlight'
import { t } from '@/i18n/i18n'
import { inCapitals } from '@/i18n/inCapitals'
import type { FlightDetails } from './buildFlightCard'

interface SearchShortcut {
  text: string
  key: 'fnia' | 'acr' | 'airports'
  type: 'flight' | 'registration' | 'airports'
  query: string
  name?: string
  fnia?: string
  acr?: string
  fid?: ServerFlight['fid']
  aporgic?: string
  apdstic?: string
  /**
   * Present only on the destination's search, which otherwise has the same key and type as the
   * origin's.
   */
  arrivals?: true
}

/** The searches that a flight suggests. */
export function searchShortcuts(flight: ServerFlight, details: FlightDetails): SearchShortcut[] {
  const { mainFN, acr, fid, departure, arrival } = details
  // Blocked flights and ground vehicles lose both aircraft searches but keep those for airports.
  const isAircraft = !flight.bl && acr !== 'GROUND'
  const origin = departure.airport
  const destination = arrival.airport
  // Each entry is either a shortcut or the falsy value that ruled it out, and the order here is
  // the order of the result.
  const shortcuts: (SearchShortcut | false | undefined | '')[] = [
    isAircraft &&
      mainFN && {
        text: `${mainFN} ${inCapitals(t('flights'))}`,
        key: 'fnia',
        type: 'flight',
        fnia: mainFN,
        query: mainFN,
        acr,
        fid,
      },
    isAircraft &&
      acr &&
      acr !== 'N/A' && {
        text: `${acr} ${inCapitals(t('info'))}`,
        key: 'acr',
        type: 'registration',
        acr,
        query: acr,
        fid,
      },
    origin.code && {
      text: `${origin.code} ${inCapitals(t('departures'))}`,
      key: 'airports',
      type: 'airports',
      query: origin.code,
      name: origin.city,
      aporgic: flight.aporgic,
    },
    destination.code && {
      text: `${destination.code} ${inCapitals(t('arrivals'))}`,
      key: 'airports',
      type: 'airports',
      query: destination.code,
      name: destination.city,
      apdstic: flight.apdstic,
      arrivals: true,
    },
  ]
  return shortcuts.filter(shortcut => !!shortcut)
}
