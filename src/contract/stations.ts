import type { CountryCode, LatLng, Position } from './values'

// Stations are the receivers that hear aircraft or their pilots. `sn` is their serial.

export interface StationInfo {
  sn: string
  online?: boolean
  max?: number // range, nautical miles
  avg?: number // average range, nautical miles
  globalRank?: number
  countryRank?: number
  country?: string
  countryCode?: CountryCode
  city?: string
  timezone?: { offset: number; tzns: string } // hours from UTC, and the zone's short name
  coords?: LatLng
  location?: LatLng // older stations have it in place of `coords`
  nearbyAirports?: StationAirport[]
  mlat?: SynchronisedStation[]
  audio?: boolean // its radio can be heard
  MonitoredFacility?: string // whom one hears: "Lisbon Approach"
  status?: string
}

export interface StationAirport {
  icao: string
  iata?: string
  name: string
  fullName?: string
  countryCode?: CountryCode
  country?: string // where there is no code
  distance?: number // metres
}

/** A station that locates aircraft together with another one. */
export interface SynchronisedStation {
  SN: string
  distance?: number // nautical miles
  address?: string
  country_code?: CountryCode
  country?: string
}

export interface StationOutline {
  type: 'Feature'
  geometry: { type: 'Polygon'; coordinates: Position[][] }
}

/** The outline of what a station hears; older stations tell its points one by one. */
export interface StationRange {
  coords?: StationOutline | Record<string, LatLng>
}

export interface StationUptime {
  days: Record<string, Record<string, number>> // by UTC date, then by hour: 0 no data, 1 online, 2 offline
  uptime?: number // percent
  first_connected?: string // UTC: "2023-01-02 10:00:00"
  last_connected?: string
}

/** Messages that a station has received. */
export interface Packets {
  acft_packets?: number // of aircraft
  mlat_packets?: number // to locate aircraft together with others
  uat_packets?: number // of light aircraft in America
  position_packets?: number
  rpi_packets?: number // all
  rpi_bytes?: string // "1234.56 MB"
}
export type PacketsOfDay = Packets & { date: string }
export type PacketSummary = Packets & { data_timestamp: string } // up to then: "2025-01-06 11:58:33+00", in UTC

export interface HeardFlight {
  hex: string // Mode-S address
  callsign: string
  data_timestamp: string
}

export interface StationStatistics {
  packets?: PacketsOfDay[]
  day?: PacketSummary
  month?: PacketSummary
  lastFlights?: HeardFlight[]
}

/** A station whose radio can be heard. */
export interface RadioStation {
  SN: string
  Audioquality?: number // 1 to 5
  ContactLat?: number
  ContactLon?: number
}
export type RadioStationsAnswer = Record<string, RadioStation[]> // by the English name of the country

export interface StationCity {
  sn: string
  city?: string
}

export interface StationListRow {
  sn: string
  order?: number // rises; the next page begins after it
}
