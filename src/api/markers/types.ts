import type { LatLng } from '@/platform/capabilities'

/** A measured value; the empty text while the aircraft has never reported one. */
export type Reading = number | ''

export interface MarkerInfo {
  fn: string // "BLOCKED" for a blocked flight
  fch: number // time of the reported position, milliseconds since 1970
  fal: Reading // feet
  model: string // type code, "GRND" for ground vehicles
  speed?: number // knots
  angle: Reading // degrees
  source: string // "ESTI" and "OCEA" are estimated positions
  acr: string
  org: string
  dst: string
  air: string // airline code
  vspeed?: number // feet per minute
  st?: string // receiving station
  estiso?: string // the source behind an estimated position
  ground?: boolean
  sq?: number
  eta?: string
  th?: string // photo thumbnail
  depa?: string
  apdivic?: string
  distance?: number // kilometres
  arrivalIn?: string
  departureRelative?: string
  arrivalRelative?: string
  apdstia?: string
  apdstic?: string
  aporgia?: string
  aporgic?: string
  apdstci?: string
  aporgci?: string
}

/**
 * One aircraft on the map. The stored list, the aircraft layer and the next answer share the same records,
 * and the layer changes `fakePos` and `realPos` in place.
 */
export interface FlightMarker {
  id: string // flight id in decimal digits
  coords: { latitude: Reading; longitude: Reading }
  info: MarkerInfo
  fakePos: false | LatLng // where the animation is heading
  realPos?: LatLng // the reported position the animation started from
  nextposla?: number // playback: the position one request later
  nextposlo?: number
}

/** The last known position of the selected aircraft. */
export interface MarkerState {
  ts: number // milliseconds since 1970
  coords: { latitude?: Reading; longitude?: Reading }
  alt?: Reading // feet
  so?: string
}

/** latitude, longitude, feet, then knots and source (live) or heading, knots and further values (replay). */
export type TrailPoint = [
  latitude: number,
  longitude: number,
  altitude: Reading,
  ...rest: (number | string)[],
]

/** The track of one flight: points by time stamp, in seconds for live tracks, milliseconds for replays. */
export interface TrailPoints {
  pos?: Record<string, TrailPoint>
  fpla?: string // flight plan, "latitude,longitude;latitude,longitude"
}

export interface RoutePoint extends LatLng {
  ts?: number
  alt?: Reading // feet
  speed?: Reading // knots
  so?: string
}

/** One drawn piece of a flight's route. */
export interface RouteSegment {
  coords: RoutePoint[]
  color: string
  colors: string[] // one for each point, or none
  dst?: boolean // the line from the aircraft to its destination
  fpla?: boolean // the filed flight plan
  fake?: boolean // extrapolated by the marker animation
  actual?: boolean // reported while the aircraft is selected
  endsInGlide?: boolean // an estimated piece whose last point is a step of the animation
}
