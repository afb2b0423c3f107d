/*
 * Holds fixed rows for the pickers of airports, airlines, registrations and aircraft types. They
 * have the row types of the contract, so a picker can treat them like rows from a server.
 * Coordinates are decimal degrees, with west negative, as in -73.7789 for New York.
 */
import type { AircraftTypeRef, RegistrationRow } from '@/contract/aircraft'
import type { AirlineRef } from '@/contract/airlines'
import type { AirportSearchRow } from '@/contract/airports'

// What pickers show before the user types.

export const airportSuggestions: AirportSearchRow[] = [
  {
    country_code: 'us',
    icao: 'KJFK',
    iata: 'JFK',
    name: 'New York - John F Kennedy International Airport',
    lat: 40.6398,
    lon: -73.7789,
    country: 'United States',
    type: 'large_airport',
    city: 'New York',
    state: 'New York',
    fullName: 'New York, NY',
  },
  {
    country_code: 'gb',
    icao: 'EGLL',
    iata: 'LHR',
    name: 'London Heathrow Airport',
    lat: 51.4706,
    lon: -0.461941,
    country: 'United Kingdom',
    type: 'large_airport',
    city: 'London',
    state: 'England',
    fullName: 'London',
  },
  {
    country_code: 'cn',
    icao: 'ZBAA',
    iata: 'PEK',
    name: 'Beijing Capital International Airport',
    lat: 40.0801,
    lon: 116.585,
    country: 'China',
    type: 'large_airport',
    city: 'Beijing',
    state: 'Beijing Municipality',
    fullName: 'Beijing',
  },
]

/**
 * `alic` is the three-letter ICAO code and `alia` the two-letter IATA code, as in THY and TK for
 * Turkish Airlines.
 */
export const airlineSuggestions: AirlineRef[] = [
  { alic: 'AAL', alia: 'AA', alna: 'American Airlines' },
  { alic: 'THY', alia: 'TK', alna: 'Turkish Airlines' },
  { alic: 'UAE', alia: 'EK', alna: 'Emirates' },
]

/**
 * The type codes in `act` are the same three that the list of aircraft types below offers. Here
 * `acd` describes the single aircraft's model, such as A380-842, where the other list has the
 * general A380-800.
 */
export const registrationsSuggestions: RegistrationRow[] = [
  {
    acr: 'UR-82073',
    act: 'A124',
    acd: 'Antonov AN-124-100 Ruslan',
    alic: 'ADB',
    alna: 'Antonov Design Bureau',
  },
  { acr: 'JA382A', act: 'A388', acd: 'Airbus A380-842', alic: 'ANA', alna: 'All Nippon Airways' },
  { acr: 'N779XY', act: 'B779', acd: 'Boeing 777-9', alic: 'AAL', alna: 'American Airlines' },
]

/**
 * The name is in `actn` for the first row and in `aci` for the others, so code that shows these
 * rows has to accept either field.
 */
export const aircraftTypesSuggestions: AircraftTypeRef[] = [
  { act: 'A388', actn: 'Airbus A380-800' },
  { act: 'A124', aci: 'Antonov An-124-100 Ruslan' },
  { act: 'B779', aci: 'Boeing 777-9' },
]
