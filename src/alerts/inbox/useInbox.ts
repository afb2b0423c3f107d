import { useCallback, useEffect, useState } from 'react'
import { selectNotifications, syncNotifications } from '@/alerts/notificationsSlice'
import { useAlertWork } from '@/alerts/useAlertWork'
import { useDispatch, useSelector } from '@/store/hooks'

/** The delivered alerts, brought up to date when the inbox opens and when alerts are switched on. */
export function useInbox() {
  const { enabled, received, isSyncing, syncError } = useSelector(selectNotifications)
  const [isLoading, setLoading] = useState(enabled)
  const { ended } = useAlertWork()
  const dispatch = useDispatch()

  const sync = useCallback(async () => {
    if (!enabled) return
    dispatch(syncNotifications())
    await ended('isSyncing')
    setLoading(false)
  }, [dispatch, enabled, ended])

  useEffect(() => {
    sync()
  }, [sync])

  return {
    isEnabled: enabled,
    isEmpty: received.length === 0,
    isLoading,
    isSyncing,
    hasFailed: enabled && syncError,
    sync,
    entries: received,
  }
}
