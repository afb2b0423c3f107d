/*
 * Describes the JSON shapes of accounts, bookmarks and alerts. `AlertFilters` and
 * `AlertParameters` are the common base of an alert: `NotificationModel` holds them flat,
 * `NotificationToken` holds them nested, and `ReceivedNotification` is the message that results.
 * The two constant lists exist at run time too, and types are derived from them.
 */
import type { FilterSet } from './fleet'
import type { Cc } from './flightRecords'

export interface UserAccount {
  token: string
  uuid: string
  email: string
  name: string
  designator: 'iata' | 'icao'
  locale: string
  member_since: string
  feeder: boolean
  fleet: string
  qz_token?: string
  stations?: {
    sn: string
    country: string
    city?: string
    country_code?: Cc
    status: 'Online' | 'Offline' | 'not_defined'
    rank?: number
    lat?: number
    lng?: number
    max_distance?: number
    avg_distance?: number
  }[]
  /**
   * A record here, whereas the server stores its bookmarks as a list; the values have to be taken
   * out before they can be walked through in order.
   */
  bookmarks?: Record<string, Bookmark>
  filtersets: { sets: FilterSet[] }
}
export type RefusedAnswer = { status: 'error'; field: string; msg: string }

/**
 * The first four fields are required. The others describe what is bookmarked and may each be
 * missing, so a reader needs a fallback for them.
 */
export interface Bookmark {
  id: number
  type: 'registration' | 'airport' | 'airline' | 'station' | 'map'
  label: string
  /** Registration, ICAO code or serial; old station bookmarks and map views hold a record. */
  params: string | { sn: string } | { center: [lon: number, lat: number]; zoom: number }
  acr?: string
  act?: string
  acd?: string
  icao?: string
  iata?: string
  name?: string
  fullName?: string
  city?: string
  country_code?: Cc
  alic?: string
  alia?: string
  alna?: string
  csalic?: string
  ContactCity?: string
  ContactCountry?: string
  country?: string
  countryCode?: Cc
}

/**
 * `as const` keeps each text as a literal type, so `EventType` follows this list and a new event
 * has to be added only here.
 */
export const eventTypes = [
  'TAKEOFF',
  'DIVERTED',
  'LANDING',
  'LANDED',
  'FIR_CHANGED',
  'SQUAWK_CHANGED',
  'DEPARTURE_TIME_CHANGE',
  'ARRIVAL_TIME_CHANGE',
  'UPDATED',
] as const
export type EventType = (typeof eventTypes)[number]

/**
 * `aircraftClass` in `AlertFilters` takes its values from this list, so the two cannot drift
 * apart.
 */
export const alertClasses = ['BUSINESS', 'MILITARY', 'CARGO', 'GENERAL_AVIATION', 'AIRLINE', 'OTHER'] as const

export interface AlertFilters {
  registration?: string
  /** ICAO code, as all airlines and airports here. */
  airline?: string
  flightNumber?: string
  aircraftType?: string
  aircraftClass?: (typeof alertClasses)[number]
  originAirport?: string
  destinationAirport?: string
  /** Either end of the flight. */
  airport?: string
}
/**
 * Minutes and distance are numbers here, but texts in `ReceivedNotification`; comparing the two
 * needs a conversion.
 */
export interface AlertParameters {
  squawkCodes?: number[]
  minutesToDestination?: number
  /** Nautical miles. */
  distanceToDestination?: number
  latitude1?: number
  longitude1?: number
  latitude2?: number
  longitude2?: number
}
export interface NotificationModel extends AlertFilters, AlertParameters {
  id?: string
  eventTypes: EventType[]
  sendEmail: boolean
  singleUse: boolean
  deviceId: string
}
/**
 * Flags are 0 or 1 here and booleans in `NotificationModel`, so an alert has to be converted when
 * it passes from one form to the other.
 */
export interface NotificationToken {
  tokenId: string
  notificationSettings: AlertFilters & AlertParameters & { eventTypes: EventType[] }
  notificationData?: { [K in keyof AlertFilters]?: Record<string, unknown> }
  alsoSendEmail: 0 | 1
  singleUse: 0 | 1
}
/** Data part of a push message, too: all values are texts. */
export interface ReceivedNotification {
  msgId: string
  title: string
  body: string
  /**
   * Wider than `EventType`: 'take-off' can occur beside 'TAKEOFF', so code that looks for
   * departures has to accept both.
   */
  event_type: EventType | 'LOST_COVERAGE' | 'take-off'
  event_target: 'FLIGHT_NUMBER' | 'REGISTRATION'
  /** ISO 8601 */
  event_timestamp: string
  alic?: string
  cs?: string
  fnic?: string
  fnia?: string
  acr?: string
  fid?: string
  minutes_to_destination?: string
  distance_to_destination?: string
  image?: string
  click_url?: string
  airport?: string
}
