import type { FlightRow } from './flightRow'

export interface Photo {
  th?: string // path on the content host, or a whole address
  ph?: string // page of the rights holder
  phu?: string // name of the rights holder
}

export interface SeatMap {
  link?: string
  isWideBody?: string // "0" narrow, "1" wide
  seatsConf?: string // "first|business|premium|economy": "0|24|0|150"
}

/** Where an aircraft was last heard. */
export interface LastSeen {
  aclastlalotRelative?: string // when: "2 minutes ago"
  acstatus?: 'live' | 'landed' // `live`: the place is where it flies now
  aclastlaloci?: string // city near that place
  aclastlalost?: string // its state
  aclastlaloco?: string // its country, or the ocean
}

/** What the registry of the United States publishes of an aircraft. */
export interface RegistryTexts {
  ac_type?: string // "Fixed wing multi engine"
  ac_category?: string // "Land"
  ac_weight?: string // class of weight
  ac_speed?: string // "490 kts"
  num_engines?: string
  num_seats?: string
  eg_model?: string // engine
  eg_type?: string // "Turbo-fan"
  eg_thrust?: string // pounds
  reg_type?: string // kind of owner
  reg_status?: string // "Valid"
  aw_class?: string // airworthiness
  aw_ops?: string // kind of operation
  cert_issue_date?: string
}

/** The last position of a live flight, and the receiver that heard it. */
interface PositionKeys {
  la?: number // latitude
  lo?: number // longitude
  alt?: number // feet
  gs?: number // ground speed, knots
  hd?: number // heading, degrees from 1 to 360
  svd?: number // time, ms since 1970
  firna?: string // flight information region
  firic?: string // its code
  st?: string // serial of the receiver; "ESTIMATED" when none heard it
  stci?: string // city of the receiver
  stco?: string // its country
  stconla?: number // its latitude
  stconlo?: number // its longitude
}

/** The aircraft's flight before this one. */
export type LastFlight = Pick<
  FlightRow,
  | 'fid'
  | 'fnia'
  | 'fnic'
  | 'cs'
  | 'acr'
  | 'arrivalRelative'
  | `${'aporg' | 'apdst'}${'ia' | 'ic' | 'ci' | 'co'}`
>

/** All that is known of a flight and its aircraft. */
export interface FlightInfo extends FlightRow, PositionKeys, LastSeen, RegistryTexts {
  route?: string // as air traffic control writes it
  acff?: string // age of the aircraft: "15 years"
  phs?: Photo[] // photos of the aircraft
  seatmaps?: SeatMap
  lastFlight?: LastFlight
  accn?: string // carried along, shown nowhere
  dooperation?: string // carried along, shown nowhere
}

/** A flight of the discovery feed. */
export interface FeedFlight extends FlightInfo {
  order: number // viewers, or kilometres from the user
}

type TrailPoint = [
  latitude: number,
  longitude: number,
  feet: number,
  heading: number,
  knots: number,
  feetPerMinute: number,
]

export interface ReplayFlight
  extends Pick<
    FlightInfo,
    | 'fnia'
    | 'cs'
    | 'act'
    | 'so'
    | 'acr'
    | 'alia'
    | 'alt'
    | 'hd'
    | 'svd'
    | `${'aporg' | 'apdst'}${'ia' | 'ic' | 'na' | 'la' | 'lo'}`
  > {
  firstla?: number // first position
  firstlo?: number
  lastla?: number // last position
  lastlo?: number
  lastlalot?: number // its time, ms since 1970
}

/** An empty record when nothing was recorded. */
export interface ReplayAnswer {
  flight?: ReplayFlight
  trails?: Record<string, TrailPoint> // by the time in ms since 1970, ascending
  fpla?: string // flight plan: "latitude,longitude;latitude,longitude"
}
