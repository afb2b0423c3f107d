import type { Position } from '@/contract/values'
import type { RestrictionReport, StrikeReport } from '@/contract/weather'

/** An area that is closed to flights, with its outline. */
export interface Restriction extends Omit<RestrictionReport, 'geometry'> {
  coordinates: Position[]
}

export interface Strike extends StrikeReport {
  name: 'lightning'
}
