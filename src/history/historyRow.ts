import type { LiveBoardRow } from '@/contract/flightLists'

/** A row that was perhaps brought up to date in place. */
export interface HistoryRow extends LiveBoardRow {
  updatedHistoryTS?: number // ms
  updatedHistoryDiff?: { diffKeys?: string[] }
}
