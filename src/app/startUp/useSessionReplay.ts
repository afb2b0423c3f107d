/*
 * Chains the recorder's calls in a fixed order: settings first, then a session for a known user,
 * then the screen name.
 */
import { useEffect } from 'react'
import { clarityInit, claritySetCurrentScreenName, clarityStartSession } from '@/core/analytics/sessionReplay'
import { getState } from '@/store/access'
import type { FirstPage } from './firstPage'

// Starts at the first draw that finds the remote configuration ready.
export function useSessionReplay(isConfigReady: boolean, firstPage?: FirstPage) {
  useEffect(() => {
    if (!isConfigReady || !firstPage) return
    // Reads the store once, without subscribing, so a uuid that arrives later does not run this
    // again.
    const { settings, user } = getState()
    clarityInit(settings)
    if (user.data.uuid) clarityStartSession(user)
    claritySetCurrentScreenName(firstPage === 'Empty' ? 'Map' : firstPage)
  }, [isConfigReady, firstPage])
}
