/*
 * Reshapes the server's search rows for aircraft, aircraft types, airlines and airports into items
 * with readable field names. Registration and airline rows go through parseAirline for their
 * logos, so both follow the same rules. The functions share no state, and each takes a single row.
 */
import type { AircraftTypeRef, RegistrationRow } from '@/contract/aircraft'
import type { AirlineRef } from '@/contract/airlines'
import type { AirportSearchRow } from '@/contract/airports'
import { filled, parseAirline } from './flightParts'

export interface RegistrationSearchItem {
  registration: string
  type?: string
  model?: string
  identification?: string
  fid?: number
  isLive?: boolean
  /**
   * A missing mark counts as not blocked, whereas isLive is passed on as it came and may be
   * undefined.
   */
  isBlocked: boolean
  airlineName?: string
  airlineLogoUrl?: string
}
export function parseApiRegistrationSearchItem(row: RegistrationRow): RegistrationSearchItem {
  const airline = parseAirline(row)
  return {
    registration: row.acr,
    type: row.act,
    model: filled(row.acd),
    identification: row.aci,
    fid: row.fid,
    isLive: row.live,
    isBlocked: !!row.bl,
    airlineName: airline.name,
    airlineLogoUrl: airline.logoUrl,
  }
}

export interface AircraftTypeItem {
  type: string
  typeName?: string
  identification?: string
}
export const parseApiAircraftType = ({ act, actn, aci }: AircraftTypeRef): AircraftTypeItem => ({
  type: act,
  typeName: actn,
  identification: aci,
})

export interface AirlineSearchItem {
  icao: string
  iata: string
  name: string
  logoUrl?: string
}
/**
 * Codes and name are copied straight from the row; parseAirline decides the logo and nothing else.
 */
export const parseApiAirlineSearchItem = (row: AirlineRef): AirlineSearchItem => ({
  icao: row.alic,
  iata: row.alia,
  name: row.alna,
  logoUrl: parseAirline(row).logoUrl,
})

/**
 * Follows the server's row type, so a new required field there stops the parser below from
 * compiling until it is copied, while a new optional one is silently left out.
 */
export type AirportSearchItem = Omit<AirportSearchRow, 'lat' | 'lon' | 'country_code'> & {
  latitude: number
  longitude: number
  countryCode?: string
}
export const parseApiAirportSearchItem = (row: AirportSearchRow): AirportSearchItem => ({
  icao: row.icao,
  iata: row.iata,
  name: row.name,
  city: row.city,
  state: row.state,
  country: row.country,
  countryCode: row.country_code,
  fullName: row.fullName,
  latitude: row.lat,
  longitude: row.lon,
  type: row.type,
})
