import type { Position } from './values'

/** `key` is part of the path of tiles, all else of the query. */
export interface WeatherCredentials {
  key: string
  ts: string // when they were made
  sig: string // signature
}

/** The newest product of a layer. Times are in ISO 8601. */
export interface WeatherProduct {
  time: string
  created: string
  valid_times?: string[] // newest first
}

export interface Limit {
  value: number
  units: string
}

/** An area that is closed to flights for a while. */
export interface RestrictionReport {
  id: string
  name: string
  type: string
  text: string // the notice as it was sent
  issueTime?: string
  valid_begin?: string
  valid_end?: string
  modified?: string
  comment?: string
  altitude?: { min?: Limit; max?: Limit }
  geometry?: { type: 'MultiPolygon'; coordinates: Position[][][] } // the first ring of the first area counts
}
export interface RestrictionsAnswer {
  tfrs: { data: RestrictionReport[] }
}

export interface StrikeReport {
  coordinates: Position
  intensity: number // above 0: positive
  multiplicity: number
  type: string // "cloud-to-ground"
  time: string
}
export interface LightningAnswer {
  lightning: { data: StrikeReport[] }
}

export interface Volcano {
  name: string
  coordinates: Position
  summit_elevation: Limit
}
export interface VolcanoesAnswer {
  volcanic_eruptions: { data: { volcano: Volcano }[] }
}
