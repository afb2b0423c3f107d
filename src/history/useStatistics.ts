import { useEffect } from 'react'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { fetchStatistics, type HistoryKey, isWaiting } from './historySlice'
import { useRetry } from './useRetry'

// The server writes "mock" where it has no figures.
type Figures<Answer> = { [Key in keyof Answer]?: Exclude<Answer[Key], 'mock'> }

const withoutMocks = <Answer extends object>(answer: Answer) =>
  Object.fromEntries(
    Object.entries(answer).map(([key, value]) => [key, value === 'mock' ? undefined : value]),
  ) as Figures<Answer>

/** The statistics of an airline or an airport. They are asked for once, when the page opens. */
export function useStatistics<Answer extends object>({ key, query }: { key: HistoryKey; query: string }) {
  const request = fetchStatistics(key, query)
  // biome-ignore lint/correctness/useExhaustiveDependencies: a page stays with what it was opened for.
  useEffect(() => {
    dispatch(request)
  }, [])
  const answer = useSelector(({ history }) => history.statistics[query]) as Answer | undefined
  const isFetching = useSelector(({ history }) => isWaiting(history, request))
  return { statistics: answer && withoutMocks(answer), isFetching, retry: useRetry(request) }
}
