/*
 * Holds configuration values in three layers: defaults, the active values that readers see, and
 * the last fetched ones, which stay hidden until activated. A change told by the source triggers a
 * load that only announces the differing keys, while fetchAndActivate loads and switches over in
 * one go. Values are kept as text and converted when read.
 */
import type { RemoteConfig, RemoteValue, Unsubscribe } from '@/platform/capabilities'
import { http } from '@/platform/http'
import { addresses } from './connections'
import { listeners } from './listeners'

type Values = Record<string, string>
type Update = { updatedKeys: string[] } | Error

const TIMEOUT = 10_000
const TRUE = ['1', 'true', 't', 'yes', 'y', 'on']

export async function fetchValues(): Promise<Values> {
  if (!addresses.remoteConfig) throw new Error('The remote configuration has no address.')
  const { data } = await http.plain.get(addresses.remoteConfig, { timeout: TIMEOUT })
  if (!data || typeof data !== 'object') throw new Error('The remote configuration is unreadable.')
  // Values become text here, so the number 3 arrives as "3" and true as "true", which asBoolean
  // understands.
  return Object.fromEntries(Object.entries(data).map(([key, value]) => [key, String(value)]))
}

interface Source {
  load(): Promise<Values>
  onChange(check: () => void): Unsubscribe // when the values may have changed on the server
}

export function remoteValues({ load, onChange }: Source): RemoteConfig {
  const updates = listeners<Update>()
  let defaults: Values = {}
  let active: Values = {}
  // Undefined until a load succeeds, which activate must tell from a fetched set without entries.
  let fetched: Values | undefined
  let watched = false

  // Keys of both sides are compared, so one that was added, changed or removed counts, once each.
  const differing = (values: Values) =>
    [...new Set([...Object.keys(active), ...Object.keys(values)])].filter(key => active[key] !== values[key])

  async function check() {
    try {
      fetched = await load()
      const updatedKeys = differing(fetched)
      if (updatedKeys.length) updates.emit({ updatedKeys })
    } catch (error) {
      // A failed load reaches the listeners as an error; the fetched and active values stay as
      // they were.
      updates.emit(error as Error)
    }
  }

  async function activate() {
    // Compared before active is replaced, since afterwards nothing would differ.
    const changed = fetched !== undefined && differing(fetched).length > 0
    active = fetched ?? active
    return changed
  }

  return {
    async setDefaults(values) {
      defaults = values
    },
    async fetchAndActivate() {
      // A rejected load goes on to the caller before anything is activated.
      fetched = await load()
      return activate()
    },
    activate,
    onConfigUpdated(listener) {
      // All listeners share one subscription to the source, made when the first arrives.
      if (!watched) onChange(check)
      watched = true
      return updates.add(update => (update instanceof Error ? listener(undefined, update) : listener(update)))
    },
    getAll: () =>
      Object.fromEntries(
        Object.entries({ ...defaults, ...active }).map(([key, text]) => [key, remoteValue(text)]),
      ),
    // Only a missing key falls through to the default: an active empty text still wins over it.
    getValue: key => remoteValue(active[key] ?? defaults[key] ?? ''),
  }
}

const remoteValue = (text: string): RemoteValue => ({
  asString: () => text,
  // Text that is no number gives NaN, which becomes 0.
  asNumber: () => Number(text) || 0,
  asBoolean: () => TRUE.includes(text.toLowerCase()),
})
