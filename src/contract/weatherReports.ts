export type Position = [longitude: number, latitude: number]
interface Limit {
  value: number
  units: string
}

/** An area that is closed to flights for a while. Times are in ISO 8601. */
export interface Restriction {
  id: string
  coordinates: Position[]
  name: string
  type: string
  text: string // the notice as it was sent
  issueTime?: string
  valid_begin?: string
  valid_end?: string
  modified?: string
  comment?: string
  altitude?: { min?: Limit; max?: Limit }
}

export interface Strike {
  name: 'lightning'
  coordinates: Position
  intensity: number
  multiplicity: number
  type: string // "cloud-to-ground"
  time: string
}

export interface Volcano {
  name: string
  coordinates: Position
  summit_elevation: Limit
}
