import type { Fid, FlightRow } from './flightRecords'

export type FleetAnswer = ((FlightRow & { id: Fid }) | FleetStub)[]
export interface FleetStub {
  acr: string
  bl?: true
}

export interface FleetManagerRecord {
  registration: string
  faaBlocked?: boolean
  blocked?: boolean
  blockedRenewal?: string
  satelliteTracking?: boolean
  removed?: boolean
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
