import { createStore, del, delMany, get, getMany, set, setMany } from 'idb-keyval'
import type { KeyValueStore } from './capabilities'
import { newEntries } from './web/setup'

const database = createStore('tovren', 'entries')

let prepared: Promise<void> | undefined

// Entries that a test laid down come before everything else.
function ready() {
  prepared ??= layDownEntries()
  return prepared
}

async function layDownEntries() {
  const entries = newEntries('storage')
  if (entries.length) await setMany(entries, database)
}

export const storage: KeyValueStore = {
  async getItem(key) {
    await ready()
    return (await get<string>(key, database)) ?? null
  },
  async setItem(key, value) {
    await ready()
    await set(key, value, database)
  },
  async removeItem(key) {
    await ready()
    await del(key, database)
  },
  async multiGet(keys) {
    await ready()
    const values = await getMany<string | undefined>(keys, database)
    return keys.map((key, index) => [key, values[index] ?? null])
  },
  async multiSet(entries) {
    await ready()
    await setMany(entries, database)
  },
  async multiRemove(keys) {
    await ready()
    await delMany(keys, database)
  },
}
