interface FlightNumbers {
  iata?: string
  icao?: string
}

export interface StatusMeta {
  translationKey: string
  time: number // seconds
  text: string // in the language that was active when the record was made
}

export type SeatClass = 'first' | 'business' | 'premium' | 'economy'
export interface SeatMap {
  bodyType: 'narrow' | 'wide'
  link?: string
  configuration: { class: SeatClass; seats: number }[]
}

export interface AircraftPicture {
  imageUrl?: string
  copyrightUrl?: string
  copyright?: string
}

/** Texts of the aircraft registry. */
export interface AircraftDetails {
  airworthinessClass?: string
  certificateIssueDate?: string
  category?: string
  cruisingSpeed?: string
  engine?: string
  engineThrust?: string
  engineType?: string
  numberOfEngines?: string
  numberOfSeats?: string
  operationType?: string
  registrationType?: string
  registrationStatus?: string
  type?: string
  weightClass?: string
}

export interface FlightAircraft {
  registration?: string
  type?: string // type designator, "A320"
  model?: string
  serialNumber?: string
  country?: string // lower-case code
  age?: string
  pictures?: AircraftPicture[]
  seatMap?: SeatMap
  details: AircraftDetails
  lastActivity?: string
  lastActivityLive?: boolean
  lastActivityLocation?: string
}

export interface FlightAirline {
  isPrivate: boolean
  icao?: string
  iata?: string
  name?: string
  logoUrl?: string
}

/** Times and dates stand as the server writes them. */
export interface FlightTimes {
  scheduledTime?: string
  estimatedTime?: string
  actualTime?: string
  takeOffTime?: string
  landingTime?: string
  time?: string // the most certain of the four
  date?: string
  delay?: number // seconds
  gate?: string
  terminal?: string
  status?: string // "Landed 5m ago"
  orderTimestamp?: number // seconds; orders flight lists and anchors their paging
  scheduledTimestamp?: number // seconds
}

export interface FlightAirport {
  city?: string
  name?: string
  iata?: string
  icao?: string
  country?: string
  coords: { latitude?: number; longitude?: number }
  timezone: { offset?: number | string; abbr?: string; name?: string }
}

export interface FlightStation {
  id?: string
  city?: string
  country?: string
  latitude?: number
  longitude?: number
  isReal?: boolean // a receiver of the network, with a page of its own
}

export interface LastFlight {
  fid?: string
  flightNumber: FlightNumbers
  aircraft: FlightAircraft
  arrival: FlightTimes
  destination: FlightAirport
  origin: FlightAirport
}

/** A flight as the screens read it, whichever server answer it came from. Nested records always exist. */
export interface FlightRecord {
  fid?: string
  flightNumber: FlightNumbers
  callsign?: string
  modeS?: string
  atcRoute?: string
  status?: string
  statusMeta?: StatusMeta
  altitude?: number // feet
  groundSpeed?: number // knots
  heading?: number // degrees
  verticalSpeed?: number // feet per minute
  latitude?: number
  longitude?: number
  progress?: number // percent
  distance?: number // kilometres
  duration?: string
  delay?: number // seconds
  isDelayed: boolean
  isDiverted: boolean
  isBlocked: boolean
  isEmergency: boolean
  isFuture: boolean
  isGroundVehicle: boolean
  isLive: boolean
  squawk?: string // four digits
  fir?: string
  updatedAt?: number // milliseconds
  data: { source?: string; status?: 'estimated' | 'actual' }
  aircraft: FlightAircraft
  airline: FlightAirline
  departure: FlightTimes
  arrival: FlightTimes
  origin: FlightAirport
  destination: FlightAirport
  divertedDestination: FlightAirport
  station: FlightStation
  lastFlight: LastFlight
}
