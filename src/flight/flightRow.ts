// One flight as the lists of the web API give it, with the server's short keys. Other keys pass through.
export interface FlightRow {
  fid?: number | string
  fnia?: string
  fnic?: string
  cs?: string
  csalic?: string
  alic?: string // "{PVT}" for a private operator
  alna?: string
  acr?: string // "GROUND" for a ground vehicle
  act?: string
  acd?: string
  acsn?: string
  accountry?: string
  ms?: string

  live?: boolean
  ground?: boolean | string
  bl?: boolean
  isFuture?: boolean
  status?: string
  statusLabel?: {
    text?: string
    bg?: string
    label?: string
    trans?: string // translation key with the prefix "common."
    ts?: number // seconds from now to the event, negative in the past
  }
  pcnt?: number // recorded positions
  so?: string
  sq?: string | number
  progress?: number // percent
  delay?: number
  depdelay?: number
  arrdelay?: number

  departure?: string
  depe?: string
  deps?: string
  depsts?: number // seconds
  tkot?: string
  mrgdepu?: number
  depdate?: string
  departureRelative?: string
  depgate?: string
  depterm?: string

  arrival?: string
  arre?: string
  arrs?: string
  arrsts?: number // seconds
  lngt?: string
  mrgarru?: number
  arrdate?: string
  arrdateShort?: string
  arrivalRelative?: string
  arrgate?: string
  arrterm?: string

  // Origin, destination and diversion: aporg, apdst and apdiv with ic, ia, na, ci, co, la, lo, tz, tzns, tznl.
  aporgic?: string
  aporgia?: string
  aporgna?: string
  aporgci?: string
  aporgco?: string
  apdstic?: string
  apdstia?: string
  apdstna?: string
  apdstci?: string
  apdstco?: string
  apdivic?: string

  distance?: number // kilometres
  duration?: string | number
  day?: string

  // Set when the row was brought up to date in place.
  updatedHistoryTS?: number // ms
  updatedHistoryDiff?: { diffKeys: string[]; diffValues: unknown } | unknown
  [key: string]: any
}
