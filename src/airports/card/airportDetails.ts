import type { AirportDetails, AirportTuple } from '@/contract/airports'

export type RunwayUse = keyof NonNullable<AirportDetails['runways']>

/** What the server tells of an airport. Until it does, the card knows the first lines only. */
export interface CardAirport extends Partial<Omit<AirportDetails, 'icao' | 'apttype'>> {
  icao: AirportDetails['icao']
  latitude?: number
  longitude?: number
  apttype?: AirportDetails['apttype'] | AirportTuple[5]
}

export function airportOfTuple(airport: AirportTuple): CardAirport {
  const [icao, iata, name, latitude, longitude, apttype, country_code] = airport
  return { icao, iata, name, latitude, longitude, apttype, country_code }
}

export const isLargeAirport = (type?: string) => type === 'l' || type === 'large_airport'
