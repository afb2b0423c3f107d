/*
 * Describes the reference lists of airports, airlines and aircraft types, whose rows follow a
 * version, and the answers about a single airport and its weather reports.
 */
import type { AircraftTypeRef, AirlineRef, Cc } from './flightRecords'

export type AirportListAnswer = [version: string, rows: AirportTuple[]]
/**
 * Only the order tells these fields apart, with latitude before longitude; the other two lists
 * have objects as rows.
 */
export type AirportTuple = [
  icao: string,
  iata: string,
  name: string,
  lat: number,
  lon: number,
  size: 's' | 'm' | 'l',
  country: Cc,
  city: string,
]

export type AirlineListAnswer = [version: string, rows: AirlineRef[]] | ''
export type AircraftListAnswer = [version: string, rows: AircraftTypeRef[]] | ''

export interface AirportInfoAnswer {
  icao: string
  iata: string
  name: string
  latitude: number
  longitude: number
  apttype: 'large_airport' | 'medium_airport' | 'small_airport'
  country_code: Cc
  fullName: string
}

export interface MetarTafAnswer {
  metar: Report[]
  taf: Report[]
}
export interface Report {
  time: string
  message: string
}
