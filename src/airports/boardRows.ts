import type { FlightRecord } from '@/api/parsers/flightRecord'
import { type DayRow, dayRowKey, dayRows } from '@/history/dayRows'
import type { BoardType } from '@/history/flightStatus'

export type BoardRow = DayRow | { type: 'loader'; edge: 'top' | 'bottom' }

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
  return [
    ...(hasTop ? [{ type: 'loader', edge: 'top' } as const] : []),
    ...dayRows(flights, board),
    ...(hasBottom ? [{ type: 'loader', edge: 'bottom' } as const] : []),
  ]
}

export const rowKey = (row: BoardRow) => (row.type === 'loader' ? row.edge : dayRowKey(row))

const GAP = 8 // below each row

// By the size of the system's text, which enlarges the lines of text alone.
const heights: Record<BoardRow['type'], (fontScale: number) => number> = {
  loader: () => 48,
  date: fontScale => 16.1 + 19.2 * fontScale,
  flight: fontScale => 42.3 + 46 * fontScale,
}

export const rowHeight = ({ type }: BoardRow, fontScale: number) => heights[type](fontScale) + GAP
