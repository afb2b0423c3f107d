/*
 * Starts session replay at most once per process and labels its sessions with the user's traits
 * and screen names. clarityInit has to succeed first, as the other two functions do nothing before
 * that.
 */
import { firebaseRemoteConfigGetValue } from '@/api/remoteConfig/remoteConfig'
import type { Settings } from '@/core/settingsSlice'
import type { UserState } from '@/core/userSlice'
import { sessionReplay } from '@/platform/sessionReplay'
import { serviceKeys } from './serviceKeys'

let started = false

/** Starts the service once the remote configuration and the user's choice both allow it. */
export function clarityInit({ onboardingPermissions }: Pick<Settings, 'onboardingPermissions'>) {
  if (started) return
  // A start that is turned down leaves the flag unset, so a later call can succeed once the
  // configuration or the choice has changed.
  if (!firebaseRemoteConfigGetValue('use_clarity', 'bool')) return
  if (!onboardingPermissions.includes('tracking')) return
  sessionReplay.initialize(serviceKeys.sessionReplay)
  started = true
}

export function clarityStartSession({ uuid, data }: Pick<UserState, 'uuid' | 'data'>) {
  if (!started) return
  sessionReplay.startNewSession(() => {
    if (uuid) sessionReplay.setCustomUserId(uuid)
    sessionReplay.setCustomTag('isLogged', JSON.stringify(Boolean(data.token)))
    // Falsy values get no tag: isDebug false is left out here, while the product analytics send
    // it.
    for (const field of ['isDebug', 'locale', 'member_since', 'feeder'] as const)
      if (data[field]) sessionReplay.setCustomTag(field, JSON.stringify(data[field]))
  })
}

export function claritySetCurrentScreenName(name: string) {
  if (started) sessionReplay.setCurrentScreenName(name)
}
