import { useEffect, useMemo } from 'react'
import { useDidMountEffect } from '@/core/useDidMountEffect'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { fetchInfo, type HistoryKey, hasFailed, infoName, isWaiting } from './historySlice'

interface InfoQuery {
  key: HistoryKey
  query: string
  fid?: number | string
}

/**
 * What the server tells of a flight, an aircraft, an airline or an airport. It is asked when the page opens, and
 * again by `reload` if it did not answer.
 */
export function useInfo<Answer extends object, Info>(
  { key, query, fid }: InfoQuery,
  parse: (answer: Answer) => Info,
) {
  const request = fetchInfo(key, query, fid)
  const reload = () => void dispatch(request)
  // biome-ignore lint/correctness/useExhaustiveDependencies: a page stays with what it was opened for.
  useEffect(() => reload(), [])
  const answer = useSelector(({ history }) => history.info[infoName(request)]) as Answer | undefined
  const isFetching = useSelector(({ history }) => isWaiting(history, request))
  const isUnanswered = useSelector(({ history }) => hasFailed(history, request))
  // Another page on the same subject makes the state forget it when it is tried again after a fault.
  const isForgotten = !answer && !isFetching && !isUnanswered
  useDidMountEffect(() => isForgotten && reload(), [isForgotten])
  const info = useMemo(() => answer && parse(answer), [answer, parse])
  return { info, isFetching, hasFailed: isUnanswered, reload }
}
