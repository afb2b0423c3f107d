import { useMemo } from 'react'
import { useStore } from 'react-redux'
import type { RootState } from '@/store/state'
import { getNotificationsConfig, type NotificationsState } from './notificationsSlice'

type Work = 'isFetching' | 'isEditing' | 'isDeleting' | 'isSyncing'

/** For screens that wait for what they asked of the alerts. */
export function useAlertWork() {
  const store = useStore<RootState>()
  return useMemo(() => {
    /** Answers with the state once the work has ended. */
    const ended = (work: Work) =>
      new Promise<NotificationsState>(resolve => {
        const check = () => {
          const { notifications } = store.getState()
          if (notifications[work]) return
          stop()
          resolve(notifications)
        }
        const stop = store.subscribe(check)
        check()
      })
    const loadRules = () => {
      store.dispatch(getNotificationsConfig())
      return ended('isFetching')
    }
    return { ended, loadRules }
  }, [store])
}
