import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { type fetchInfo, type fetchStatistics, hasFailed } from './historySlice'

/** Another try for a request that the server did not answer; nothing for any other. */
export function useRetry(request: ReturnType<typeof fetchInfo | typeof fetchStatistics>) {
  const isUnanswered = useSelector(({ history }) => hasFailed(history, request))
  return isUnanswered ? () => void dispatch(request) : undefined
}
