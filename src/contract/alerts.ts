import type { FlightNumbers } from './flightRow'

/** The three events that depend on a position are all called "UPDATED": a rule's parameters tell them apart. */
export type EventType =
  | 'TAKEOFF'
  | 'DIVERTED'
  | 'LANDING'
  | 'LANDED'
  | 'FIR_CHANGED'
  | 'SQUAWK_CHANGED'
  | 'DEPARTURE_TIME_CHANGE'
  | 'ARRIVAL_TIME_CHANGE'
  | 'UPDATED'

/** What older rules and alerts call them. */
export type PositionEvent = 'MINUTES_TO' | 'DISTANCE_TO' | 'ENTERS_BBOX'

export type AlertClass = 'BUSINESS' | 'MILITARY' | 'CARGO' | 'GENERAL_AVIATION' | 'AIRLINE' | 'OTHER'

/** Which flights a rule is about. Airlines and airports go by their ICAO codes. */
export interface AlertFilters {
  registration?: string
  airline?: string
  flightNumber?: string
  aircraftType?: string
  aircraftClass?: AlertClass
  originAirport?: string
  destinationAirport?: string
  airport?: string // either end of the flight
}

export interface AlertParameters {
  squawkCodes?: number[]
  minutesToDestination?: number
  distanceToDestination?: number // nautical miles
  latitude1?: number // an area, by two of its corners
  longitude1?: number
  latitude2?: number
  longitude2?: number
}

/** What saves a rule; a new one has no id. */
export interface NotificationModel extends AlertFilters, AlertParameters {
  id?: string
  eventTypes: EventType[] // none: every event counts
  sendEmail: boolean
  singleUse: boolean
  deviceId?: string
}

/** A rule as it was saved. */
export interface NotificationToken {
  tokenId: string
  notificationSettings: AlertFilters & AlertParameters & { eventTypes?: (EventType | PositionEvent)[] }
  notificationData?: { [Key in keyof AlertFilters]?: object } // what searches find for the codes of the filters
  alsoSendEmail?: 0 | 1
  singleUse?: 0 | 1
}

/** The subscription to the emergencies of the whole world; an empty record when there is none. */
export interface SquawkSubscription {
  tokenId?: string
  active?: boolean
}

export interface NotificationStats {
  missed: number // alerts that reached no device
  days: number // within so many
}

/** An alert, in the inbox as in a push message: all values are texts. */
export interface AlertMessage extends FlightNumbers {
  msgId: string
  title: string
  body: string
  event_type: EventType | PositionEvent | 'LOST_COVERAGE' | 'take-off'
  event_target: 'FLIGHT_NUMBER' | 'REGISTRATION'
  event_timestamp: string // ISO 8601
  fid?: string // flight id
  alic?: string // airline
  acr?: string // registration
  minutes_to_destination?: string
  distance_to_destination?: string
  image?: string
  click_url?: string
  airport?: string
}
