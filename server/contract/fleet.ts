import type { Fid, FlightRow } from './flightRecords'

export type FleetAnswer = ((FlightRow & { id: Fid }) | FleetStub)[]
/** Fewer than three keys say "No data" or "Blocked". */
export interface FleetStub {
  acr: string
  bl?: true
}

export interface FleetManagerRecord {
  registration: string
  faaBlocked?: boolean
  blocked?: boolean
  /** "2025-12-31" */
  blockedRenewal?: string
  satelliteTracking?: boolean
  /** Counts no place, keeps its flights. */
  removed?: boolean
  /** On any aircraft: the whole fleet is read-only. */
  custom?: boolean
}

export interface FilterSet {
  id: number
  name: string
  filters: FilterPreset
}
export type FilterPreset = FilterGroup[]
export type FilterGroup =
  | { airport: string }
  | { airline: string }
  | { route: string }
  | { squawk: string }
  | { country: string }
  | { 'aircraft-model': string }
  | { 'altitude-from'?: number; 'altitude-to'?: number }
  | { 'speed-from'?: number; 'speed-to'?: number }
  | { 'duration-from'?: number; 'duration-to'?: number }
  | { 'distance-from'?: number; 'distance-to'?: number }
  | { [flag: string]: boolean }
  | { 'aircraft-classes': string[] }
