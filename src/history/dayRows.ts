/*
 * Flattens flights into one list, earliest day first, with a date row before the flights of that
 * day. A flight without a date for the chosen board gets no row.
 */
import type { FlightRecord } from '@/api/parsers/flightRecord'
import { type BoardType, groupFlightsByDateSorted } from './flightStatus'

export type DayRow = { type: 'date'; date: string } | { type: 'flight'; flight: FlightRecord }

/** Flights in the order of time, below their days. */
export const dayRows = (flights: FlightRecord[], board?: BoardType): DayRow[] =>
  Object.entries(groupFlightsByDateSorted(flights, 'asc', board)).flatMap(([date, ofDay]): DayRow[] => [
    { type: 'date', date },
    ...ofDay.map(flight => ({ type: 'flight' as const, flight })),
  ])

export const dayRowKey = (row: DayRow) => (row.type === 'date' ? row.date : String(row.flight.fid))
