type AirportPrefix = 'aporg' | 'apdst' | 'apdiv' // origin, destination, diversion airport
type AirportTexts = {
  [K in `${AirportPrefix}${'ic' | 'ia' | 'na' | 'ci' | 'co' | 'tzns' | 'tznl'}`]?: string
}
type AirportNumbers = { [K in `${AirportPrefix}${'la' | 'lo'}`]?: number }
type AirportOffsets = { [K in `${AirportPrefix}tz`]?: number | string }
type RegistryTexts = {
  [K in
    | `ac_${'type' | 'weight' | 'speed' | 'category'}`
    | `eg_${'model' | 'type' | 'thrust'}`
    | `num_${'engines' | 'seats'}`
    | `reg_${'type' | 'status'}`
    | `aw_${'class' | 'ops'}`
    | 'cert_issue_date']?: string
}

export interface ServerPhoto {
  th?: string // path of the picture, or its address
  ph?: string // page of the rights holder
  phu?: string // name of the rights holder
}
export interface ServerSeatMap {
  link?: string
  isWideBody?: string // "0" for a narrow body
  seatsConf?: string // "first|business|premium|economy"
}
export interface ServerStatusLabel {
  text?: string
  trans?: string // "common." and the key of the text
  ts?: number // seconds from now, negative in the past
  bg?: string
  label?: string
}

/** A flight with the short keys of the servers. No answer holds them all. */
export interface ServerFlight extends AirportTexts, AirportNumbers, AirportOffsets, RegistryTexts {
  fid?: number | string
  fnia?: string
  fnic?: string
  cs?: string
  alic?: string // "{PVT}" for a private operator
  alia?: string
  alna?: string
  csalic?: string
  acr?: string // "GROUND" for a ground vehicle
  act?: string
  acd?: string
  acsn?: string
  accountry?: string
  accn?: string
  acff?: string
  acffdate?: string
  acstatus?: string
  aclastlalotRelative?: string
  aclastlaloci?: string
  aclastlalost?: string
  aclastlaloco?: string
  ms?: string
  phs?: ServerPhoto[]
  seatmaps?: ServerSeatMap
  la?: number | ''
  lo?: number | ''
  alt?: number | '' | null // feet
  gs?: number | string | null // knots
  vs?: number // feet per minute
  hd?: number | ''
  sq?: number | string
  so?: string
  estiso?: string
  svd?: number // time of the position, milliseconds
  ground?: boolean
  on_runway?: boolean
  bl?: boolean
  live?: boolean
  isFuture?: boolean
  status?: string
  statusLabel?: ServerStatusLabel
  dooperation?: string
  route?: string
  fir?: string
  firna?: string
  firic?: string
  pr?: number // percent
  progress?: number // percent
  st?: string
  stci?: string
  stco?: string
  stconla?: number
  stconlo?: number
  deps?: string
  depe?: string
  depa?: string
  departure?: string
  tkot?: string
  arrs?: string
  arre?: string
  arra?: string
  arrival?: string
  lngt?: string
  depsts?: number
  arrsts?: number
  mrgdepu?: number
  mrgarru?: number
  depdate?: string
  arrdate?: string
  depdelay?: number
  arrdelay?: number // seconds
  delay?: number
  delayed?: number
  depgate?: string
  depterm?: string
  arrgate?: string
  arrterm?: string
  departureRelative?: string
  arrivalRelative?: string
  duration?: string
  distance?: number // kilometres; metres in the flight-info answer
  lastFlight?: ServerFlight | null
  pcnt?: number // recorded positions
  arrdateShort?: string
  day?: string
}
