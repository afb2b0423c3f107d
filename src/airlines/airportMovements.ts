import type { AirlineAirport } from '@/contract/airlines'
import { numberText } from '@/i18n/numberText'

const LEAST_SHARE = 0.1 // percent

const toOneDecimal = (value: number) => Math.round(value * 10) / 10

/** The airports that an airline serves most, with the movements of a day and their share. */
export function airportMovements(airports: AirlineAirport[]) {
  const total = airports.reduce((sum, { count }) => sum + count, 0)
  const shareOf = (count: number) => (count * 100) / total
  return airports
    .filter(({ count }) => shareOf(count) >= LEAST_SHARE)
    .map(({ city, icao, iata, count }) => ({
      airport: [city, [icao, iata].filter(Boolean).join('/')].filter(Boolean).join(' '),
      average: `${numberText(toOneDecimal(count / 365))} (${numberText(toOneDecimal(shareOf(count)))}%)`,
    }))
}
