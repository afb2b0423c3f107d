import { useEffect, useMemo } from 'react'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { fetchInfo, type HistoryKey } from './historySlice'

interface InfoQuery {
  key: HistoryKey
  query: string
  fid?: number | string
}

/** What the server tells of a flight, an aircraft, an airline or an airport. It is asked once, when the page opens. */
export function useInfo<Answer extends object, Info>(
  { key, query, fid }: InfoQuery,
  parse: (answer: Answer) => Info,
) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: a page stays with what it was opened for.
  useEffect(() => {
    dispatch(fetchInfo(key, query, fid))
  }, [])
  const answer = useSelector(({ history }) => history.info[query]) as Answer | undefined
  const isFetching = useSelector(({ history }) => history.isFetching)
  const info = useMemo(() => answer && parse(answer), [answer, parse])
  return { info, isFetching }
}
