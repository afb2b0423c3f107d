import { useCallback, useEffect, useState } from 'react'
import { selectNotifications, syncNotifications } from '@/alerts/notificationsSlice'
import { perform } from '@/store/effects'
import { useSelector } from '@/store/hooks'

/** The delivered alerts, brought up to date when the inbox opens and when alerts are switched on. */
export function useInbox() {
  const { enabled, received, isSyncing, syncError } = useSelector(selectNotifications)
  const [isLoading, setLoading] = useState(enabled)

  const sync = useCallback(async () => {
    if (!enabled) return
    await perform(syncNotifications())
    setLoading(false)
  }, [enabled])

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
