import type { Flight } from '@/api/live/flights_pb'
import type { Reading } from '@/api/markers/types'
import type { FlightInfo } from '@/contract/flightInfo'
import type { StatusLabel } from '@/contract/flightRow'

type Whole = 'fid' | 't' // numbers of 64 bits on the way
type Measured = 'la' | 'lo' | 'alt' | 'hd'

/** A flight as the live service tells it. Until it has answered, what the map knows of the aircraft. */
export interface FlightAnswer
  extends Partial<Omit<Flight, Whole | Measured | 'gs' | 'statusLabel' | '$typeName' | '$unknown'>>,
    Partial<Record<Whole, number>>,
    Partial<Record<Measured, Reading | null>> {
  gs?: number | null
  svd?: number // time of the position, ms since 1970
  statusLabel?: StatusLabel
}

/** A flight with the short keys of the servers: from a list, or from the live service. */
export type ServerFlight = FlightInfo | FlightAnswer
