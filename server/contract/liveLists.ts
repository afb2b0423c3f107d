/*
 * Describes short answers that point to flights by `fid` or `id`; a live location may also be
 * `{}`.
 */
import type { Fid } from './flightRecords'

export type MostTrackedAnswer = { fid: Fid; order: number }[]
export type EmergenciesAnswer = { fid: Fid }[]

export type LiveLocationAnswer = { id: string } | Record<string, never>

export interface RandomFlightAnswer {
  fid: Fid
  fnia?: string
  cs?: string
  acr?: string
  ms?: string
  pr: number
}
