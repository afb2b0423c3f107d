/** One airport of the database. */
export type AirportTuple = [
  icao: string,
  iata: string,
  name: string,
  latitude: number,
  longitude: number,
  size: 's' | 'm' | 'l',
  country: string, // lower-case code
  city: string | null,
]

/** An airport in lists and searches. */
export interface AirportListItem {
  icao: string
  iata: string
  name: string
  lat: number
  lon: number
  country_code: string
  country?: string // English name
  city: string | null
  fullName: string
  type?: 'small_airport' | 'medium_airport' | 'large_airport'
}
