import type { FlightRow } from './flightRow'
import type { Fid } from './values'

interface FlightList {
  list: FlightRow[] // from the latest to the earliest, except where another order is told
}

/** The flights of a number or of an aircraft. */
export interface FlightListAnswer extends FlightList {
  hasMore: boolean
}

/** Departures or arrivals of an airport, or the flights of an airline. */
export interface BoardAnswer extends FlightList {
  hasLater: boolean
  hasEarlier: boolean
}

/** A flight that arrives or departs right now. */
export interface LiveBoardRow extends FlightRow {
  on_runway?: string // "27R" while it uses that runway
}

/** The soonest first. A list can come as a record whose keys tell nothing. */
export interface LiveBoardAnswer {
  dataFrom?: LiveBoardRow[] | Record<string, LiveBoardRow> // arrivals
  dataTo?: LiveBoardRow[] | Record<string, LiveBoardRow> // departures
}

/** Flights from one airport to another, the earliest first. */
export interface RouteSearchAnswer extends FlightList {
  hasLater: boolean
  hasEarlier?: boolean
}

/** A flight that reports an emergency. */
export interface EmergencyFlight {
  fid: Fid
}

export interface TrackedFlight {
  fid: Fid
  order: number // how many people follow it
}

/** The live flight that a name belongs to; an empty record when there is none. */
export interface LiveLocationAnswer {
  id?: string // flight id
}

/** Any live flight; an empty record when nothing flies. */
export interface RandomFlightAnswer extends Pick<FlightRow, 'fid' | 'fnia' | 'cs' | 'acr' | 'ms'> {
  pr?: number // percent flown
}
