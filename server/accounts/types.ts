/** What the server remembers; the whole record is one JSON file. */
export interface Remembered {
  accounts: Account[]
  messages: ContactMessage[]
  /** Last number given out; tokens and ids of all kinds count on from it. */
  lastId: number
}

export interface Account {
  uuid: string
  email: string
  name: string
  /** Missing for accounts that only sign in through a provider. */
  passwordHash?: string
  designator: 'iata' | 'icao'
  locale: string
  /** "2021-03-04" */
  memberSince: string
  tokens: string[]
  /** Credential of a station owner. */
  ownerToken?: string
  /** Receivers that the user hosts; a new one has neither state nor rank yet. */
  stations: { serial: string; isNew?: true }[]
  bookmarks: Bookmark[]
  presets: FilterSet[]
  fleet: FleetAircraft[]
  rules: AlertRule[]
  /** Id of the subscription to the emergency squawks of the whole world. */
  squawkAlerts?: string
  /** Received alerts, oldest first. */
  inbox: ReceivedAlert[]
  /** Alerts that reached no device, by day ("2025-01-06"). */
  missed: Record<string, number>
  /** Push tokens. */
  devices: string[]
}

export interface ContactMessage {
  at: number
  fullName: string
  email: string
  subject: string
  message: string
  uuid?: string
}

export type BookmarkType = 'registration' | 'airport' | 'airline' | 'station' | 'map'

export interface Bookmark {
  id: number
  type: BookmarkType
  label: string
  /** Registration, ICAO code or serial; old station bookmarks and map views hold a record. */
  params: string | { sn: string } | { center: [lon: number, lat: number]; zoom: number }
}

export interface FilterSet {
  id: number
  name: string
  /** Groups of filter fields as the app sent them. */
  filters: unknown[]
}

export interface FleetAircraft {
  registration: string
  faaBlocked?: boolean
  blocked?: boolean
  /** "2025-12-31" */
  blockedRenewal?: string
  satelliteTracking?: boolean
  /** Counts no place, keeps its flights. */
  removed?: boolean
  /** On any aircraft: the whole fleet is read-only. */
  custom?: boolean
}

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

export interface AlertRule {
  id: string
  /** None: every event counts. */
  eventTypes: EventType[]
  filters: AlertFilters
  parameters: AlertParameters
  sendEmail: boolean
  singleUse: boolean
}

/** Data part of a push message, too: all values are texts. */
export interface ReceivedAlert {
  msgId: string
  title: string
  body: string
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
