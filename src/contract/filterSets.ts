/** Where the position of an aircraft comes from. */
export type PositionSource =
  | 'adsb'
  | 'adsbsat'
  | 'asdi'
  | 'ocea'
  | 'mlat'
  | 'sate'
  | 'uat'
  | 'hfdl'
  | 'esti'
  | 'asdex'
  | 'flarm'
  | 'aust'
type FlightState = 'onair' | 'ground' | 'delayed' | 'diverted' | 'blocked'

/** What a map filter lets through. Lists are texts, joined by commas. */
export interface FilterGroup extends Partial<Record<PositionSource | FlightState, boolean>> {
  airport?: string
  airline?: string
  route?: string // "LHR-JFK,LIS-,-LIS"
  squawk?: string
  country?: string
  'aircraft-model'?: string
  'aircraft-classes'?: string[]
  'altitude-from'?: number // feet
  'altitude-to'?: number
  'speed-from'?: number // knots
  'speed-to'?: number
  'duration-from'?: number // hours
  'duration-to'?: number
  'distance-from'?: number // kilometres
  'distance-to'?: number
}

/** The parts of a map filter that differ from the default, kept as the app wrote them. */
export type FilterPreset = FilterGroup[]

export interface FilterSet {
  id: number
  name: string
  filters: FilterPreset
}
