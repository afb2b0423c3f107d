/*
 * Describes what the quick search, the route search and the flight feed answer, and what the feed
 * takes as parameters. These are types only, so no value is checked at run time.
 */
import type {
  AircraftTypeRef,
  AirlineRef,
  AirportSearchRow,
  FlightInfo,
  FlightRow,
  RegistrationRow,
  StatusWord,
} from './flightRecords'

export interface QuickSearchAnswer {
  flights: FlightRow[]
  registrations: RegistrationRow[]
  airports: AirportSearchRow[]
  airlines: AirlineRef[]
  aircraft: AircraftTypeRef[]
}
export interface RouteSearchAnswer {
  list: RouteRow[]
  hasLater: boolean
  hasEarlier?: boolean
}
/**
 * Status is taken out first because an intersection could only narrow it, never add 'diverted' and
 * 'delayed'.
 */
export type RouteRow = Omit<FlightRow, 'status'> & { status?: StatusWord | 'diverted' | 'delayed' }

export interface FeedParams {
  feed: 'mostTracked' | 'nearby' | 'map'
  locale: string
  lastIds: string
  lat?: number
  lng?: number
  radius?: number
  limit?: number
  qz_token?: string
  app_token?: true
  token?: string
}
export type FeedAnswer = (FlightInfo & { order: number })[]
