import type { Clock, CountryCode, DayText, Fid, Relative, ShortDay, UnixTime } from './values'

// One flight of a list, and the short keys that the other answers about flights share with it.
// A key that does not apply is missing.

export interface FlightNumbers {
  fnia?: string // flight number with the IATA code of the airline: "TP1356"
  fnic?: string // flight number with its ICAO code: "TAP1356"
  cs?: string // callsign; "BLOCKED" for a blocked flight
}

export interface AirlineKeys {
  alic?: string // ICAO code of the airline; "{PVT}" for a private operator
  alia?: string // its IATA code
  alna?: string // its name; "0" where none is known
}

export interface AircraftKeys {
  acr?: string // registration; "GROUND" for a ground vehicle, "BLOCKED" for a blocked flight
  act?: string // code of the type: "A320"
  acd?: string // model: "Airbus A320-214"
}

/** An airport of a flight. A prefix says which one: "aporgci" is the city of the origin. */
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
  deps?: Clock // scheduled departure
  depe?: Clock // estimated departure
  departure?: Clock // actual departure, from the gate
  tkot?: Clock // take-off
  deps_utc?: Clock // the same in UTC
  depeu?: Clock
  departure_utc?: Clock
  depsts?: UnixTime // scheduled departure
  mrgdepu?: UnixTime // departure by which lists are ordered and paged
  depc?: UnixTime // the same in searches by route
  depdelay?: number // delay of the departure, seconds
  depdate?: DayText // day of the departure
  day?: ShortDay // the same, shorter
  departureRelative?: Relative
  depgate?: string // gate
  depterm?: string // terminal
}

export interface ArrivalKeys {
  arrs?: Clock // scheduled arrival
  arre?: Clock // estimated arrival
  arrival?: Clock // actual arrival
  lngt?: Clock // landing
  arrs_utc?: Clock // the same in UTC
  arre_utc?: Clock
  arrival_utc?: Clock
  arrsts?: UnixTime // scheduled arrival
  arreu?: UnixTime // actual arrival, else the estimated one
  mrgarru?: UnixTime // arrival by which lists are ordered and paged
  arrc?: UnixTime // the same in searches by route
  arrdelay?: number // delay of the arrival, seconds
  delay?: number // the same, but only from a quarter of an hour on
  arrdate?: DayText // day of the arrival
  arrdateShort?: ShortDay // the same, shorter
  arrivalRelative?: Relative
  arrgate?: string // gate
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
  distance?: number // metres
  duration?: string // planned: "2h 25m"
  firstlaloci?: string // city near the first position
  firstlalost?: string // state of that city
  firstlaloco?: string // its country
  lastlaloci?: string // city near the last position
  lastlalost?: string // state of that city
  lastlaloco?: string // its country
}
