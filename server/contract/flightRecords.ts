export type Fid = number
export type Cc = string
export type Clock = string
export type DayText = string
export type ShortDay = string
export type Relative = string
export type StatusWord =
  'planned' | 'scheduled' | 'departed' | 'live' | 'in-flight' | 'landed' | 'parked' | 'canceled'

export interface StatusLabel {
  text: string
  trans: string
  ts?: number
  bg: string
  label: string
}
export interface Photo {
  th: string
  ph: string
  phu: string
}
export interface Seatmaps {
  link: string
  isWideBody: '0' | '1'
  seatsConf: string
}
export type AirportKeys<P extends 'aporg' | 'apdst' | 'apdiv'> = {
  [K in `${P}${'ic' | 'ia' | 'na' | 'ci' | 'co' | 'tzns' | 'tznl'}`]?: string
} & { [K in `${P}${'la' | 'lo' | 'tz'}`]?: number }

export interface FlightRow extends AirportKeys<'aporg'>, AirportKeys<'apdst'>, AirportKeys<'apdiv'> {
  fid: Fid
  fnia?: string
  fnic?: string
  cs?: string
  alic?: string
  alia?: string
  alna?: string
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
  progress?: number
  pcnt?: number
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
  depsts?: number
  arrsts?: number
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
  distance?: number
  duration?: string
  firstlaloci?: string
  firstlalost?: string
  firstlaloco?: string
  lastlaloci?: string
  lastlalost?: string
  lastlaloco?: string
}

export interface FlightInfo extends FlightRow {
  la?: number
  lo?: number
  alt?: number
  gs?: number
  hd?: number
  svd?: number
  route?: string
  accn?: string
  dooperation?: string
  firna?: string
  firic?: string
  st?: string
  stci?: string
  stco?: string
  stconla?: number
  stconlo?: number
  acff?: string
  phs?: Photo[]
  seatmaps?: Seatmaps
  aclastlalotRelative?: string
  acstatus?: 'live' | 'landed'
  aclastlaloci?: string
  aclastlalost?: string
  aclastlaloco?: string
  ac_type?: string
  num_engines?: string
  num_seats?: string
  ac_weight?: string
  ac_speed?: string
  eg_model?: string
  eg_type?: string
  eg_thrust?: string
  ac_category?: string
  reg_type?: string
  aw_class?: string
  aw_ops?: string
  cert_issue_date?: string
  reg_status?: string
  lastFlight?: {
    fid: Fid
    fnia?: string
    fnic?: string
    cs?: string
    acr?: string
    arrivalRelative?: Relative
    aporgia?: string
    aporgic?: string
    aporgci?: string
    aporgco?: string
    apdstia?: string
    apdstic?: string
    apdstci?: string
    apdstco?: string
  }
}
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
export interface RegistrationRow {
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
  acstatus?: 'live' | 'landed'
  aclastlaloci?: string
  aclastlalost?: string
  aclastlaloco?: string
}
