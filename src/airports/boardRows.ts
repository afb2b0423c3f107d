import type { FlightRecord } from '@/api/parsers/flightRecord'
import { type BoardType, groupFlightsByDateSorted } from '@/history/flightStatus'

export type BoardRow =
  | { type: 'loader'; edge: 'top' | 'bottom' }
  | { type: 'date'; date: string }
  | { type: 'flight'; flight: FlightRecord }

interface Edges {
  hasTop: boolean
  hasBottom: boolean
}

/** The rows of a board: its days with their flights, between the ways to earlier and later ones. */
export function boardRows(
  flights: FlightRecord[],
  board: BoardType,
  { hasTop, hasBottom }: Edges,
): BoardRow[] {
  if (!flights.length) return []
  const days = Object.entries(groupFlightsByDateSorted(flights, 'asc', board))
  return [
    ...(hasTop ? [{ type: 'loader', edge: 'top' } as const] : []),
    ...days.flatMap(([date, ofDay]): BoardRow[] => [
      { type: 'date', date },
      ...ofDay.map(flight => ({ type: 'flight' as const, flight })),
    ]),
    ...(hasBottom ? [{ type: 'loader', edge: 'bottom' } as const] : []),
  ]
}

export const rowKey = (row: BoardRow) => {
  if (row.type === 'flight') return String(row.flight.fid)
  return row.type === 'date' ? row.date : row.edge
}

const GAP = 8 // below each row

// By the size of the system's text, which enlarges the lines of text alone.
const heights: Record<BoardRow['type'], (fontScale: number) => number> = {
  loader: () => 48,
  date: fontScale => 16.1 + 19.2 * fontScale,
  flight: fontScale => 42.3 + 46 * fontScale,
}

export const rowHeight = ({ type }: BoardRow, fontScale: number) => heights[type](fontScale) + GAP
