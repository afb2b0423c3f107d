import type { AirportTuple } from '@/api/reference/airports'

type Runway = { runway: string } & { [share in `${RunwayUse}s_percent_last_3hours`]?: number }
export type RunwayUse = 'takeoff' | 'landing'

export interface NearbyAirport {
  icao: string
  iata?: string
  name: string
  fullName?: string
  country: string // two-letter code
  distance: number // metres
}

/** What the server tells of an airport. Until it does, the card knows the first lines only. */
export interface CardAirport {
  icao: string
  iata?: string
  name: string
  fullName?: string
  country_code?: string
  latitude?: number
  longitude?: number
  apttype?: string
  tz?: number // hours from UTC
  tzns?: string // "WEST"
  elevation?: number // feet
  temp?: number // °C
  dewp?: number // °C
  qnh?: number // hPa
  visib?: number // statute miles
  wspd?: number // knots
  wdir?: number | string
  fltcat?: string
  cbase?: number // feet
  runways?: Partial<Record<RunwayUse, Runway[]>>
  nearest?: NearbyAirport[]
}

export interface AirportStatistics {
  airports?: (Omit<NearbyAirport, 'distance'> & { count: number })[]
  flightsPerDay?: Record<string, number> // "Mon 2025-Jan-06"
}

export function airportOfTuple(airport: AirportTuple): CardAirport {
  const [icao, iata, name, latitude, longitude, apttype, country_code] = airport
  return { icao, iata, name, latitude, longitude, apttype, country_code }
}

export const isLargeAirport = (type?: string) => type === 'l' || type === 'large_airport'

/** "LIS / LPPT" */
export const airportCodes = ({ iata, icao }: Pick<CardAirport, 'iata' | 'icao'>) =>
  [iata, icao].filter(Boolean).join(' / ')
