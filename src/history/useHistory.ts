import { useEffect, useMemo, useState } from 'react'
import type { FlightRecord } from '@/api/parsers/flightRecord'
import { parseApiSearchFlight } from '@/api/parsers/parseApiSearchFlight'
import type { FlightRow } from '@/contract/flightRow'
import { useDidMountEffect } from '@/core/useDidMountEffect'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'
import {
  boardOf,
  discardHistoryAllData,
  fetchHistory,
  type HistoryKey,
  hasFailed,
  heldList,
  isWaiting,
} from './historySlice'

// A further page leaves the rows of the others as they are, and so do their records.
const records = new WeakMap<FlightRow, FlightRecord>()

function recordOf(row: FlightRow): FlightRecord {
  const record = records.get(row) ?? parseApiSearchFlight(row)
  records.set(row, record)
  return record
}

const noRows: FlightRow[] = []

/**
 * The flights of an airport's board, an airline, a flight number or a registration, page by page. The first page
 * is asked for when the screen opens; `reload` asks again, with the filters of then.
 */
export function useHistory(key: HistoryKey, query: string, filters: Record<string, unknown> | null = null) {
  const board = boardOf(key)
  const held = useSelector(({ history }) => heldList(history, key, query))
  const [isLoading, setLoading] = useState(true)

  const rows = held?.list ?? noRows
  const flights = useMemo(() => rows.map(recordOf).reverse(), [rows]) // the server sends the latest first

  const first = fetchHistory(key, query, { filters })
  const isFetching = useSelector(({ history }) => isWaiting(history, first))
  const isUnanswered = useSelector(({ history }) => hasFailed(history, first))
  function askFirst() {
    setLoading(true)
    dispatch(first)
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: a screen stays with what it was opened for.
  useEffect(askFirst, [])
  useEffect(() => (isFetching ? () => setLoading(false) : undefined), [isFetching])
  // Other screens empty the lists of all when they reload.
  const isForgotten = !held && !isFetching && !isUnanswered
  useDidMountEffect(() => isForgotten && askFirst(), [isForgotten])

  function askFurther(isLater: boolean) {
    const times = flights.flatMap(({ departure, arrival }) => {
      const { orderTimestamp } = board === 'arrivals' ? arrival : departure
      return orderTimestamp ?? []
    })
    if (!times.length) return
    const outermost = isLater ? Math.max(...times) : Math.min(...times)
    dispatch(fetchHistory(key, query, { timestamp: outermost, scheduled: isLater, filters }))
  }

  const discardData = () => dispatch(discardHistoryAllData())
  return {
    flights,
    hasMore: held?.hasMore ?? false,
    hasEarlier: held?.hasEarlier,
    hasLater: held?.hasLater,
    isFetching,
    /** The first answer is awaited. */
    isLoading: isLoading || isForgotten,
    isLoadingMore: isFetching && !isLoading,
    /** The server did not answer. */
    hasFailed: isUnanswered && !isFetching,
    /** Asks for the page at the list's end. */
    loadMore: () => askFurther(true),
    /** Asks for the page at the list's start. */
    loadMoreOnTop: () => askFurther(false),
    /** Empties the lists of every screen, then asks for the first page. */
    reload() {
      discardData()
      askFirst()
    },
    discardData,
  }
}
