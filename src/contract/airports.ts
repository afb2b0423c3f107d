import type { CountryCode } from './values'

type AirportSize = 'large_airport' | 'medium_airport' | 'small_airport'

/** One airport of the list that the app keeps. */
export type AirportTuple = [
  icao: string,
  iata: string,
  name: string,
  latitude: number,
  longitude: number,
  size: 's' | 'm' | 'l',
  country: CountryCode,
  city: string | null,
]

/** An airport that the list leaves out; an empty record when nobody knows it. */
export interface AirportInfoAnswer {
  icao: string
  iata: string
  name: string
  latitude: number
  longitude: number
  apttype: AirportSize
  country_code: CountryCode
  fullName: string // the city, in America with its state
}

/** An airport as searches find it. */
export interface AirportSearchRow {
  icao: string
  iata?: string
  name: string
  city: string
  state?: string
  country: string // name
  country_code: CountryCode
  fullName: string // the city, in America with its state
  lat: number
  lon: number
  type: AirportSize
}

/** An airport beside the one that was asked for. */
export interface OtherAirport {
  icao: string
  iata?: string
  name: string
  fullName?: string
  country: CountryCode
}

export interface NearbyAirport extends OtherAirport {
  distance: number // metres
}

/** The part that a runway has of the take-offs or landings. */
export interface RunwayShare {
  runway: string
  takeoffs_percent_last_3hours?: number
  landings_percent_last_3hours?: number
}

export interface AirportDetails {
  icao: string
  iata?: string
  name?: string
  fullName: string // the city, in America with its state
  country_code: CountryCode
  apttype: AirportSize
  lat: number
  lon: number
  tz: number // hours from UTC
  tzns?: string // short name of the time zone
  elevation: number // feet
  temp?: number // °C
  dewp?: number // dew point, °C
  qnh?: number // air pressure at sea level, hPa
  visib?: number // how far one sees, statute miles
  wspd?: number // wind speed, knots
  wdir?: number | 'VRB' // wind direction, degrees; "VRB" when it changes
  fltcat?: 'VFR' | 'MVFR' | 'IFR' | 'LIFR' // how well pilots see
  cbase?: number // height of the clouds, feet
  iconweather?: string
  runways?: { takeoff?: RunwayShare[]; landing?: RunwayShare[] }
  nearest?: NearbyAirport[]
}

export interface AirportMovements extends OtherAirport {
  count: number // flights from and to it
}

/** An empty record when nobody knows the airport. */
export interface AirportStatistics {
  airports?: AirportMovements[] // most movements first
  flightsPerDay?: Record<string, number> // by "Mon 2025-Jan-06", the latest day first
}

export interface WeatherReport {
  time: string
  message: string // in the code of pilots
}
export interface MetarTafAnswer {
  metar?: WeatherReport[] // newest first
  taf?: WeatherReport[] // forecasts
}

/** One direction of a runway, with the way on which aircraft approach it. */
export interface RunwayRecord {
  airport: string // ICAO code
  runway: string // "04L"
  lat: number // where it begins
  lon: number
  endLat: number // ten miles out
  endLon: number
  course: number // degrees from magnetic north
  course_real?: number // degrees from true north; counts before `course`
}
