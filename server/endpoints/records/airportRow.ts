/*
 * Shapes airports, airlines and aircraft types into the short rows of the contract. The functions
 * only rename and pick fields; the country name alone is looked up in the world.
 */
import type { AircraftTypeRef } from '@/contract/aircraft'
import type { AirlineRef } from '@/contract/airlines'
import type { AirportSearchRow } from '@/contract/airports'
import type { AircraftType, Airline, Airport, World } from '../../world/types'

/**
 * Keyed by the size letter of an airport.
 */
export const airportTypes = { l: 'large_airport', m: 'medium_airport', s: 'small_airport' } as const

/** An airport in searches and among the nearby ones. */
export const airportRow = (world: World, airport: Airport): AirportSearchRow => ({
  icao: airport.icao,
  iata: airport.iata,
  name: airport.name,
  city: airport.city,
  state: airport.state,
  country: world.countryName(airport.country),
  country_code: airport.country,
  fullName: airport.fullName,
  lat: airport.lat,
  lon: airport.lon,
  type: airportTypes[airport.size],
})

/**
 * A missing IATA code becomes an empty string here; a caller that wants it left out must set
 * `alia` again, as the bookmarks of an account do.
 */
export const airlineRow = ({ iata = '', icao, name }: Airline): AirlineRef => ({
  alic: icao,
  alia: iata,
  alna: name,
})

export const typeRow = ({ code, name }: AircraftType): AircraftTypeRef => ({ act: code, aci: name })
