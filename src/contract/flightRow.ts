import type { Clock, CountryCode, DayText, Fid, Relative, ShortDay, UnixTime } from './values'

// One flight of a list, and the short keys that the other answers about flights share with it.
// A key that does not apply is missing.

export interface FlightNumbers {
  fnia?: string // with the IATA code of the airline: "TP1356"
  fnic?: string // with its ICAO code: "TAP1356"
  cs?: string // callsign; "BLOCKED" for a blocked flight
}

export interface AirlineKeys {
  alic?: string // ICAO code; "{PVT}" for a private operator
  alia?: string // IATA code
  alna?: string // name; "0" where none is known
}

export interface AircraftKeys {
  acr?: string // registration; "GROUND" for a ground vehicle, "BLOCKED" for a blocked flight
  act?: string // code of the type: "A320"
  acd?: string // model: "Airbus A320-214"
}

/** An airport within a flight; a prefix says which one. */
export interface AirportOfFlight {
  ic: string // ICAO code
  ia: string // IATA code
  na: string // name
  ci: string // city
  co: string // country
  la: number // latitude
  lo: number // longitude
  tz: number // hours from UTC
  tzns: string // short name of the time zone: "WET"
  tznl: string // its long name
}
type Origin = 'aporg'
type Destination = 'apdst'
type Diversion = 'apdiv' // there only when the flight is diverted
export type AirportPrefix = Origin | Destination | Diversion
export type AirportKeys<Prefix extends AirportPrefix> = {
  [Key in keyof AirportOfFlight as `${Prefix}${Key}`]?: AirportOfFlight[Key]
}

export type StatusWord =
  | 'planned'
  | 'scheduled'
  | 'departed'
  | 'live'
  | 'in-flight'
  | 'landed'
  | 'parked'
  | 'canceled'
  | 'cancelled' // on live boards
  | 'diverted' // in searches by route, as the next one
  | 'delayed'

export interface StatusLabel {
  text?: string // in the user's language
  trans?: string // "common." and the key of the app's own text
  ts?: number // seconds from now to the event, negative in the past
  bg?: string // colour behind the text
  label?: string // colour of the text
}

export interface DepartureKeys {
  deps?: Clock // scheduled
  depe?: Clock // estimated
  departure?: Clock // off the gate
  tkot?: Clock // take-off
  deps_utc?: Clock
  depeu?: Clock // estimated, in UTC
  departure_utc?: Clock
  depsts?: UnixTime // scheduled
  mrgdepu?: UnixTime // by which lists are ordered and paged
  depc?: UnixTime // the same in searches by route
  depdelay?: number // seconds
  depdate?: DayText
  day?: ShortDay // of the departure
  departureRelative?: Relative
  depgate?: string
  depterm?: string // terminal
}

export interface ArrivalKeys {
  arrs?: Clock // scheduled
  arre?: Clock // estimated
  arrival?: Clock // at the gate
  lngt?: Clock // landing
  arrs_utc?: Clock
  arre_utc?: Clock
  arrival_utc?: Clock
  arrsts?: UnixTime // scheduled
  arreu?: UnixTime // actual, else estimated
  mrgarru?: UnixTime // by which lists are ordered and paged
  arrc?: UnixTime // the same in searches by route
  arrdelay?: number // seconds
  arrdate?: DayText
  arrdateShort?: ShortDay
  arrivalRelative?: Relative
  arrgate?: string
  arrterm?: string // terminal
}

export interface FlightRow
  extends FlightNumbers,
    AirlineKeys,
    AircraftKeys,
    DepartureKeys,
    ArrivalKeys,
    AirportKeys<Origin>,
    AirportKeys<Destination>,
    AirportKeys<Diversion> {
  fid?: Fid
  csalic?: string // ICAO code of the airline of the callsign
  acsn?: string // serial number of the aircraft
  accountry?: CountryCode // where the aircraft is registered
  ms?: string // Mode-S address: "4951C4"
  live?: boolean // on the map now
  ground?: boolean | 'true' // on the ground; a text on live boards
  bl?: boolean // blocked: its aircraft is not to be told
  isFuture?: boolean // has not begun
  status?: StatusWord
  statusLabel?: StatusLabel
  so?: string // source of the position; "ESTI" estimated, "SCHE" known from the schedule only
  sq?: number // squawk
  progress?: number // percent flown
  pcnt?: number // recorded positions; more than 2 make a replay
  delay?: number // of the arrival in seconds, from a quarter of an hour on
  distance?: number // metres
  duration?: string // planned: "2h 25m"
  firstlaloci?: string // city near the first position
  firstlalost?: string // its state
  firstlaloco?: string // its country
  lastlaloci?: string // city near the last position
  lastlalost?: string // its state
  lastlaloco?: string // its country
}
