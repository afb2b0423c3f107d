/*
 * Checks what the store keeps over a restart, by running real stores on a storage that lives in
 * memory. A restart is simply another makeStore over the same storage, so what one store flushes
 * is what the next one reads. Records are either written by a store itself or made by hand with a
 * chosen version, and the tests then look at the restored state or at the stored text.
 */
import type { Persistor } from 'redux-persist'
import { toggleKeepAwake } from '@/core/settingsSlice'
import { accountStatusLoaded } from '@/core/userSlice'
import { storage } from '@/platform/storage'
import { bindStore } from '@/store/access'
import { storeVersion } from './migrations'
import { makeStore } from './store'

// Jest lifts this call above the imports, so the map has to be created inside the factory.
jest.mock('@/platform/storage', () => {
  const entries = new Map<string, string>()
  return {
    storage: {
      getItem: async (key: string) => entries.get(key) ?? null,
      setItem: async (key: string, value: string) => void entries.set(key, value),
      removeItem: async (key: string) => void entries.delete(key),
    },
  }
})

/**
 * Subscribers hear only of later changes, so the state is also checked once right after
 * subscribing. Without that a store that is already restored would leave the promise open.
 */
const restored = (persistor: Persistor) =>
  new Promise<void>(resolve => {
    const check = () => persistor.getState().bootstrapped && resolve()
    persistor.subscribe(check)
    check()
  })

async function start() {
  const { store, persistor } = makeStore()
  bindStore(store)
  await restored(persistor)
  return { store, persistor }
}

/**
 * The record is encoded twice: an object in JSON whose values are JSON strings themselves, such as
 * {"settings":"{\"keepAwake\":false}"}. A record must have been flushed before.
 */
async function readRecord(): Promise<Record<string, any>> {
  const record = JSON.parse((await storage.getItem('root'))!)
  return Object.fromEntries(
    Object.entries(record).map(([slice, value]) => [slice, JSON.parse(value as string)]),
  )
}

/**
 * Writes a record in that same double encoding, with _persist carrying the version that decides
 * about migration.
 */
async function startFrom(version: number | undefined, state: object) {
  const slices = Object.entries({ ...state, _persist: { version, rehydrated: true } })
  const record = Object.fromEntries(slices.map(([slice, value]) => [slice, JSON.stringify(value)]))
  await storage.setItem('root', JSON.stringify(record))
  return (await start()).store.getState()
}

beforeEach(() => storage.removeItem('root'))

test('eleven slices outlive a restart, the two tokens of the account do not', async () => {
  const { store, persistor } = await start()
  store.dispatch(toggleKeepAwake())
  store.dispatch(accountStatusLoaded({ email: 'a@b.c', token: 'secret', qz_token: 'secret too' }))
  // Saving is spread over time, so without the flush the record could be read before the changes
  // are in it.
  await persistor.flush()

  const { _persist, ...slices } = await readRecord()
  expect(_persist.version).toBe(storeVersion)
  // Counts the slices that are not on the store's blacklist. A new slice that is stored changes
  // this number.
  expect(Object.keys(slices)).toHaveLength(11)
  // One search covers both tokens, since 'secret too' contains 'secret' as well.
  expect(JSON.stringify(slices)).not.toContain('secret')

  const { settings, user } = (await start()).store.getState()
  // keepAwake starts as true, so false can only come from the record.
  expect([settings.keepAwake, user.data]).toEqual([false, { email: 'a@b.c' }])
})

const searchHistory = { airports: [{ icao: 'LPPT' }], quick: ['old'] }

test('an old record is brought up to date step by step', async () => {
  const state = await startFrom(21, {
    settings: { keepAwake: false, searchHistory, appFirstTimeOpenTs: null },
    mapOptions: { layer: 'skyvector-hi', showLabels: true },
    analyticsParams: { sessionCounter: 9 },
    user: { data: { token: 'kept' } },
  })
  expect(state.settings).toMatchObject({
    keepAwake: false,
    theme: 'system',
    initFlightFeed: false,
    notificationsFirstTimeOpen: true,
    searchHistory: { ...searchHistory, recent: [] },
  })
  expect(state.settings).not.toHaveProperty('shakeSearch')
  expect(state.mapOptions).toMatchObject({ layer: 'standard', showLabels: true, showAirports: true })
  expect(state.analyticsParams).toMatchObject({
    sessionIsFirst: false,
    sessionFirstTs: null,
    sessionCounter: 9,
  })
  // Tokens are taken out on the way into the storage only, so one found in an old record still
  // reaches the state.
  expect(state.user.data.token).toBe('kept')
})

test.each([
  ['of this version', storeVersion],
  ['of a later version', storeVersion + 1],
])('a record %s is taken as it is', async (_, version) => {
  const { settings } = await startFrom(version, { settings: { theme: 'dark', initFlightFeed: true } })
  // keepAwake is not in the record and comes from the first values.
  expect(settings).toMatchObject({ theme: 'dark', initFlightFeed: true, keepAwake: true })
})

test('where a stored record is lost or damaged, the first one stays', async () => {
  const state = await startFrom(storeVersion, {
    settings: { units: null, locale: 7, theme: 'dark', appFirstTimeOpenTs: null, map: { sn: 'EXT1' } },
    user: { data: null, lastEmail: 'a@b.c' },
    mapOptions: { weather: { wind: { selected: true }, cloud: null } },
    mapFilters: null,
    mapRegion: { region: { latitude: '47', longitude: 8, latitudeDelta: 10, longitudeDelta: 10 } },
  })
  expect(state.settings).toMatchObject({ units: { speed: 'kts' }, theme: 'dark', map: { sn: 'EXT1' } })
  expect(state.user).toMatchObject({ data: {}, lastEmail: 'a@b.c' })
  expect(state.mapOptions.weather).toMatchObject({
    wind: { selected: true, altitude: 1 },
    cloud: { selected: false },
    tfr: { selected: false },
  })
  expect([state.mapOptions.showAirports, state.mapFilters.filters.altitude.length]).toEqual([true, 2])
  // The latitude '47' is text, which Number.isFinite refuses, so the whole region falls back to
  // the first one, its valid longitude 8 included.
  expect([state.settings.locale, typeof state.mapRegion.region.latitude]).toEqual(['default', 'number'])
})

test('a record that cannot be brought up to date gives way to a fresh start and is kept aside', async () => {
  jest.spyOn(console, 'error').mockImplementation()
  // The migration throws, so the state starts with first values. The copy leaves out the token
  // fields by their names and keeps the rest.
  const { settings } = await startFrom(9, { user: { lastEmail: 'a@b.c', data: { token: 'secret' } } })
  expect(settings.theme).toBe('system')
  const copy = await storage.getItem('root-failed')
  expect(copy).toContain('a@b.c')
  expect(copy).not.toContain('secret')
})
