import { useCallback, useEffect, useState } from 'react'
import { selectNotifications, syncNotifications } from '@/alerts/notificationsSlice'
import { selectLocale } from '@/core/settingsSlice'
import { perform } from '@/store/effects'
import { useSelector } from '@/store/hooks'

/** The delivered alerts, brought up to date when the inbox opens, when alerts are switched on and in a new language. */
export function useInbox() {
  const { enabled, received, isSyncing, syncError } = useSelector(selectNotifications)
  const locale = useSelector(selectLocale)
  const [isLoading, setLoading] = useState(enabled)

  const sync = useCallback(async () => {
    if (!enabled) return
    await perform(syncNotifications())
    setLoading(false)
  }, [enabled])

  // biome-ignore lint/correctness/useExhaustiveDependencies: the server words the alerts in the language of the user.
  useEffect(() => {
    sync()
  }, [sync, locale])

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
