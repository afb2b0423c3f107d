/*
 * Describes stations, the area they cover, their uptime, their packet counts and the VHF lists, as
 * types without any check at run time.
 */
import type { Cc } from './flightRecords'

export interface StationInfo {
  sn: string
  online?: boolean
  max?: number
  avg?: number
  globalRank?: number
  countryRank?: number
  country: string
  city?: string
  countryCode: Cc
  timezone?: { offset: number; tzns: string }
  coords: { lat: number; lng: number }
  nearbyAirports?: {
    icao: string
    iata?: string
    name: string
    fullName?: string
    countryCode: Cc
    distance: number
  }[]
  mlat?: {
    SN: string
    distance?: number
    address?: string
    country_code?: Cc
    country: string
  }[]
  audio?: boolean
  MonitoredFacility?: string
  status?: string
}
export interface StationRange {
  /**
   * Either one GeoJSON polygon, whose points put longitude first, or a record of points with named
   * coordinates that may be strings. A reader has to tell the two apart before using a point.
   */
  coords?:
    | { type: 'Feature'; geometry: { type: 'Polygon'; coordinates: [lon: number, lat: number][][] } }
    | Record<string, { lat: string | number; lng: string | number }>
}

export interface StationUptime {
  days: Record<string, Record<string, 0 | 1 | 2>>
  uptime: number
  first_connected?: string
  last_connected?: string
}

export interface Packets {
  acft_packets: number
  mlat_packets: number
  uat_packets: number
  rpi_packets: number
  position_packets: number
  /**
   * A string, unlike the counts above, so it has to be converted before any arithmetic.
   */
  rpi_bytes: string
}
export interface StationStatistics {
  /**
   * These rows carry a date, while the day and month figures carry a data_timestamp instead.
   */
  packets: (Packets & { date: string })[]
  day?: Packets & { data_timestamp: string }
  month?: Packets & { data_timestamp: string }
  lastFlights: { hex: string; callsign: string; data_timestamp: string }[]
}

export type VhfAnswer = Record<
  string,
  { SN: string; Audioquality?: number; ContactLat: number; ContactLon: number }[]
>

export type VhfSearchAnswer = { sn: string; city: string }[]
