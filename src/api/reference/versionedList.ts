import { httpClient } from '@/api/http/httpClient'
import { url } from '@/api/http/url'
import type { VersionedList } from '@/contract/values'
import { storage } from '@/platform/storage'

/** A list that lives on the device and is downloaded again when the server has a newer version. */
export function versionedList<T>(key: 'airlines' | 'aircraft') {
  const versionKey = `${key}-version`
  let list: T[] | undefined

  async function readStored(): Promise<T[] | undefined> {
    try {
      return JSON.parse((await storage.getItem(key)) ?? '') || undefined
    } catch {
      return undefined
    }
  }

  /** Asks the server; it answers with an empty body while the stored version is current. */
  async function refresh(): Promise<T[] | undefined> {
    const stored = await readStored()
    const v = stored && (await storage.getItem(versionKey)) // a version without its list counts for nothing
    const { data } = await httpClient.get<VersionedList<T>>(url.cache[key], {
      headers: url.origin,
      params: { v },
    })
    if (data) {
      const [version, entries] = data
      if (!Array.isArray(entries)) throw new Error(`An answer without ${key}`) // the page of a hotel's network, say
      list = entries
      const record: [string, string][] = [
        [versionKey, String(version)],
        [key, JSON.stringify(entries)],
      ]
      await storage.multiSet(record).catch(() => undefined) // without the storage it serves this run
    } else {
      list = stored ?? list
    }
    return list
  }

  async function read(): Promise<T[]> {
    list ??= (await readStored()) ?? (await refresh())
    if (!list) throw new Error(`No list of ${key}`)
    return list
  }

  return { refresh, read }
}
