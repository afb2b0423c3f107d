import { useEffect } from 'react'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { fetchStatistics, type HistoryKey, isWaiting } from './historySlice'

// The server writes "mock" where it has no figures.
const withoutMocks = (answer: object) =>
  Object.fromEntries(
    Object.entries(answer).map(([key, value]) => [key, value === 'mock' ? undefined : value]),
  )

/** The statistics of an airline or an airport. They are asked for once, when the page opens. */
export function useStatistics<Statistics extends object>({ key, query }: { key: HistoryKey; query: string }) {
  const request = fetchStatistics(key, query)
  // biome-ignore lint/correctness/useExhaustiveDependencies: a page stays with what it was opened for.
  useEffect(() => {
    dispatch(request)
  }, [])
  const answer = useSelector(({ history }) => history.statistics[query])
  const isFetching = useSelector(({ history }) => isWaiting(history, request))
  return { statistics: answer && (withoutMocks(answer) as Partial<Statistics>), isFetching }
}
