/*
 * Reads settings from the remote configuration service, with built-in defaults until a fetch
 * succeeds. `isFBRCInit` decides which source `firebaseRemoteConfigGetValue` uses, so a failed
 * start still leaves every default readable. Values are text in both sources and pass through the
 * same readers.
 */
import { serverSettings } from '@/api/settings'
import type { Unsubscribe } from '@/platform/capabilities'
import { remoteConfig } from '@/platform/remoteConfig'

const networks = ['facebook', 'twitter', 'instagram', 'youtube', 'linkedin', 'threads']
const profile = { scheme: serverSettings.socialProfile, url: serverSettings.socialProfile }

/**
 * Kept as text, even the record of links, because the service gives text too and one set of
 * readers serves both.
 */
const defaults: Record<string, string> = {
  use_referral_links: 'false',
  use_clarity: 'false',
  social_links: JSON.stringify(Object.fromEntries(networks.map(network => [network, profile]))),
}

/** True once the server's values have been fetched. */
export let isFBRCInit = false

/**
 * Ends the current listener; a new start replaces it.
 */
let unsubscribe: Unsubscribe | undefined

/** Fetches the server's values once and listens for new ones. Without them the defaults count. */
export async function firebaseRemoteConfigInit(): Promise<void> {
  // After a failure the flag is still false, so a later call tries again.
  if (isFBRCInit) return
  try {
    await remoteConfig.setDefaults(defaults)
    await remoteConfig.fetchAndActivate()
    isFBRCInit = true
  } catch {
    isFBRCInit = false
  }
  // A failed start listens as well, so a retry must end that listener first or two would run side
  // by side.
  unsubscribe?.()
  unsubscribe = remoteConfig.onConfigUpdated((_update, error) => {
    if (!error) remoteConfig.activate().catch(() => undefined)
  })
}

export const firebaseRemoteConfigUnsubscribe = () => unsubscribe?.()

interface ValueTypes {
  string: string
  bool: boolean
  number: number
  json: any
}
const readers: { [T in keyof ValueTypes]: (text: string) => ValueTypes[T] } = {
  string: text => text,
  // Whatever is not one of these words, in any letter case, is false.
  bool: text => /^(1|true|t|yes|y|on)$/i.test(text),
  // Text that is no number gives `NaN`, which becomes 0.
  number: text => Number(text) || 0,
  // Broken JSON throws here, and the caller turns that into null.
  json: text => JSON.parse(text),
}

/** One value; null when it cannot be read. */
export function firebaseRemoteConfigGetValue<T extends keyof ValueTypes = 'string'>(
  key: string,
  type: T = 'string' as T,
): ValueTypes[T] | null {
  try {
    const text = isFBRCInit ? remoteConfig.getValue(key).asString() : defaults[key]
    return text === undefined ? null : readers[type](text)
  } catch {
    return null
  }
}
