/*
 * Keeps key-value entries in IndexedDB. Each operation first awaits `ready()`, which starts the
 * preparation once per page and shares its promise, so entries laid down for a test are written
 * before the first read. If the preparation fails or outlasts `patience`, that same rejection
 * meets every later operation too.
 */
import { createStore, del, delMany, get, getMany, set, setMany } from 'idb-keyval'
import type { KeyValueStore } from './capabilities'
import { keepEntries, newEntries } from './web/setup'

const database = createStore('tovren', 'entries')

const patience = 5000 // milliseconds

let prepared: Promise<void> | undefined

// Some browsers' databases never answer. The page then goes without: nothing it does replaces what they hold.
function ready() {
  // Whichever comes first settles the promise, the preparation or the timer; the other then has no
  // effect.
  prepared ??= new Promise((resolve, reject) => {
    prepare().then(resolve, reject)
    setTimeout(() => reject(new Error('The database does not answer.')), patience)
  })
  return prepared
}

async function prepare() {
  const entries = newEntries('storage') // a test laid them down
  // With nothing to lay down, one read finds out whether the database answers at all. Its result
  // is dropped.
  if (!entries.length) return void (await get('', database))
  await setMany(entries, database)
  keepEntries('storage')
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
    // `getMany` answers in the order of the keys, so the index pairs them up. Missing entries
    // become null, as in `getItem`.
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
