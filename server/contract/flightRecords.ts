/** Flight id: a whole number, the same in every answer of every host. */
export type Fid = number
/** Country code in lower case: "gb". */
export type Cc = string
/** "14:05", local to the airport; in UTC where the key says so. */
export type Clock = string
/** "Mon, 06 Jan 2025" */
export type DayText = string
/** "6 Jan" */
export type ShortDay = string
/** "Departed 1h 33m ago" */
export type Relative = string
export type StatusWord =
  'planned' | 'scheduled' | 'departed' | 'live' | 'in-flight' | 'landed' | 'parked' | 'canceled'

export interface StatusLabel {
  text: string
  /** "common." and the key of the app's text. */
  trans: string
  /** Seconds from now to the event, negative in the past. */
  ts?: number
  bg: string
  label: string
}
export interface Photo {
  /** Path on the content host below /photo/. */
  th: string
  /** Page of the rights holder. */
  ph: string
  /** Name of the rights holder; "" = no credit. */
  phu: string
}
export interface Seatmaps {
  link: string
  isWideBody: '0' | '1'
  /** "first|business|premium|economy" */
  seatsConf: string
}

/** Airport fields that stand flat in flight records: origin, destination or diversion airport. */
export type AirportKeys<P extends 'aporg' | 'apdst' | 'apdiv'> = {
  [K in `${P}${'ic' | 'ia' | 'na' | 'ci' | 'co' | 'tzns' | 'tznl'}`]?: string
} & { [K in `${P}${'la' | 'lo' | 'tz'}`]?: number }

/** A flight in lists and boards. Keys that do not apply are missing. */
export interface FlightRow
  extends AirportKeys<'aporg'>,
    AirportKeys<'apdst'>,
    /** Only of diverted flights. */
    AirportKeys<'apdiv'> {
  fid: Fid
  fnia?: string
  fnic?: string
  cs?: string
  alic?: string
  alia?: string
  alna?: string
  /** Airline of the callsign. */
  csalic?: string
  acr?: string
  act?: string
  acd?: string
  acsn?: string
  accountry?: Cc
  ms?: string
  live?: boolean
  ground?: boolean
  bl?: boolean
  isFuture?: boolean
  status?: StatusWord
  statusLabel?: StatusLabel
  so?: string
  sq?: number
  /** Percent flown. */
  progress?: number
  /** Recorded positions; above 2 = a replay exists. */
  pcnt?: number
  /** Seconds; only when the arrival is more than a quarter of an hour late. */
  delay?: number
  depdelay?: number
  arrdelay?: number
  deps?: Clock
  depe?: Clock
  departure?: Clock
  tkot?: Clock
  arrs?: Clock
  arre?: Clock
  arrival?: Clock
  lngt?: Clock
  deps_utc?: Clock
  depeu?: Clock
  departure_utc?: Clock
  arrs_utc?: Clock
  arre_utc?: Clock
  arrival_utc?: Clock
  /** Scheduled times, seconds since 1970. */
  depsts?: number
  arrsts?: number
  /** Ordering times, seconds since 1970. */
  mrgdepu?: number
  mrgarru?: number
  depc?: number
  arrc?: number
  depdate?: DayText
  arrdate?: DayText
  day?: ShortDay
  arrdateShort?: ShortDay
  departureRelative?: Relative
  arrivalRelative?: Relative
  depgate?: string
  depterm?: string
  arrgate?: string
  arrterm?: string
  /** Metres. */
  distance?: number
  duration?: string
  firstlaloci?: string
  firstlalost?: string
  firstlaloco?: string
  lastlaloci?: string
  lastlalost?: string
  lastlaloco?: string
}

/** Where an aircraft was last heard. */
export interface LastSeen {
  aclastlalotRelative?: string
  /** `live`: the place is where it flies now. */
  acstatus?: 'live' | 'landed'
  aclastlaloci?: string
  aclastlalost?: string
  aclastlaloco?: string
}

/** What the registry of the United States publishes of an aircraft. */
export interface RegistryTexts {
  ac_type?: string
  num_engines?: string
  num_seats?: string
  ac_weight?: string
  ac_speed?: string
  eg_model?: string
  eg_type?: string
  /** Pounds. */
  eg_thrust?: string
  ac_category?: string
  reg_type?: string
  aw_class?: string
  aw_ops?: string
  cert_issue_date?: string
  reg_status?: string
}

/** Everything that is known of a flight and its aircraft. */
export interface FlightInfo extends FlightRow, LastSeen, RegistryTexts {
  la?: number
  lo?: number
  alt?: number
  gs?: number
  hd?: number
  /** Time of the last position, ms. */
  svd?: number
  route?: string
  firna?: string
  firic?: string
  /** Serial of the receiver, "ESTIMATED" when none. */
  st?: string
  stci?: string
  stco?: string
  stconla?: number
  stconlo?: number
  acff?: string
  phs?: Photo[]
  seatmaps?: Seatmaps
  lastFlight?: LastFlight
}
export type LastFlight = { fid: Fid } & Pick<
  FlightRow,
  | 'fnia'
  | 'fnic'
  | 'cs'
  | 'acr'
  | 'arrivalRelative'
  | 'aporgia'
  | 'aporgic'
  | 'aporgci'
  | 'aporgco'
  | 'apdstia'
  | 'apdstic'
  | 'apdstci'
  | 'apdstco'
>

export interface AirlineRef {
  alic: string
  alia: string
  alna: string
}
export interface AircraftTypeRef {
  act: string
  aci?: string
  actn?: string
}
export interface AirportSearchRow {
  icao: string
  iata?: string
  name: string
  city: string
  state?: string
  country: string
  country_code: Cc
  fullName: string
  lat: number
  lon: number
  type: 'large_airport' | 'medium_airport' | 'small_airport'
}
/** An aircraft in searches. */
export interface RegistrationRow extends LastSeen {
  acr: string
  act?: string
  acd?: string
  aci?: string
  alic?: string
  alna?: string
  csalic?: string
  fid?: Fid
  live?: boolean
  bl?: boolean
  status?: StatusWord | 'status N/A'
  statusLabel?: StatusLabel
}
