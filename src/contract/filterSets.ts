/** A part of a map filter that differs from the default. Lists are texts, joined by commas. */
type FilterGroup =
  | { airport: string }
  | { airline: string }
  | { route: string }
  | { squawk: string }
  | { country: string }
  | { 'aircraft-model': string }
  | { 'altitude-from'?: number; 'altitude-to'?: number } // feet
  | { 'speed-from'?: number; 'speed-to'?: number } // knots
  | { 'duration-from'?: number; 'duration-to'?: number } // hours
  | { 'distance-from'?: number; 'distance-to'?: number } // kilometres
  | { 'aircraft-classes': string[] }
  | { [flag: string]: boolean } // sources and states of flights

/** A map filter, kept as the app wrote it. */
export type FilterPreset = FilterGroup[]

export interface FilterSet {
  id: number
  name: string
  filters: FilterPreset
}
