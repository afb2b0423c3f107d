import { useMemo } from 'react'
import { useStore } from 'react-redux'
import type { RootState } from '@/store/state'
import { getNotificationsConfig, type NotificationsState } from './notificationsSlice'

type Work = 'isFetching' | 'isDeleting' | 'isSyncing'

/** For screens that wait for what they asked of the alerts. */
export function useAlertWork() {
  const store = useStore<RootState>()
  return useMemo(() => {
    const until = (isReached: (state: NotificationsState) => boolean) =>
      new Promise<NotificationsState>(resolve => {
        const check = () => {
          const { notifications } = store.getState()
          if (!isReached(notifications)) return
          stop()
          resolve(notifications)
        }
        const stop = store.subscribe(check)
        check()
      })
    /** Answers with the state once the work has ended. */
    const ended = (work: Work) => until(state => !state[work])
    /** The same for a rule that is being saved. Its flag falls too when the rules are loaded meanwhile. */
    const saved = () => until(({ created, editingError }) => 'id' in created || !!editingError)
    const loadRules = () => {
      store.dispatch(getNotificationsConfig())
      return ended('isFetching')
    }
    return { ended, saved, loadRules }
  }, [store])
}
