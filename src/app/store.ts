import {
  applyMiddleware,
  combineReducers,
  legacy_createStore as createStore,
  type Reducer,
  type Store,
} from 'redux'
import { createTransform, type PersistMigrate, persistReducer, persistStore } from 'redux-persist'
import autoMergeLevel2 from 'redux-persist/lib/stateReconciler/autoMergeLevel2'
import createSagaMiddleware from 'redux-saga'
import type { UserState } from '@/core/userSlice'
import { type FilterPresetsState, restoreFilterPresets } from '@/filters/filterPresetsSlice'
import { type AirportLiveState, restoreAirportLive } from '@/map/airportLiveSlice'
import { crashReporter } from '@/platform/crashReporter'
import { storage } from '@/platform/storage'
import type { RootState } from '@/store/state'
import { migrateState, storeVersion } from './migrations'
import { reducers } from './reducers'
import { rootSaga } from './rootSaga'

const key = 'root'
const failedRecordKey = 'root-failed'

// What is never stored.
const blackList: (keyof RootState)[] = [
  'mapMarkers',
  'mapCards',
  'mapRoutes',
  'flightFeed',
  'fleetTracker',
  'search',
  'station',
  'history',
  'stationList',
  'appRemoteConfig',
  'runways',
  'web',
]

const isBlack = (slice: string) => (blackList as string[]).includes(slice)

// Both tokens come back with the account status; the user token is kept with the device's secrets. A deletion that
// was under way is not when the app starts again.
const withoutTokens = createTransform<UserState, UserState>(
  user => {
    const { token, qz_token, ...data } = user.data
    return { ...user, data, isDeletingAccount: false }
  },
  null,
  { whitelist: ['user'] },
)

const withoutOldBoard = createTransform<AirportLiveState, AirportLiveState>(null, restoreAirportLive, {
  whitelist: ['airportLive'],
})

const withoutPendingPresets = createTransform<FilterPresetsState, FilterPresetsState>(
  null,
  restoreFilterPresets,
  { whitelist: ['filterPresets'] },
)

const isToken = (field: string) => field === 'token' || field === 'qz_token'

function keepAside(state: object) {
  const copy = JSON.stringify(state, (field, value) => (isToken(field) ? undefined : value))
  return storage.setItem(failedRecordKey, copy).catch(() => undefined)
}

// A record that cannot be brought up to date is kept aside, since the next save replaces it.
const migrate: PersistMigrate = async state => {
  if (!state) return state
  try {
    return migrateState(state, state._persist?.version ?? -1) as typeof state
  } catch (error) {
    crashReporter.recordError(error)
    await keepAside(state)
    throw error
  }
}

const isRecord = (value: unknown): value is object => typeof value === 'object' && value !== null

const isRegion = (value: unknown) =>
  ['latitude', 'longitude', 'latitudeDelta', 'longitudeDelta'].every(side =>
    Number.isFinite((value as Record<string, unknown>)[side]),
  )

// The app cannot draw without its records, a language and a place to show: where a stored one is lost or damaged,
// the first one stays.
function isSound(field: string, value: unknown, first: unknown) {
  if (value === undefined || (isRecord(first) && !isRecord(value))) return false
  if (field === 'locale') return typeof value === 'string'
  return field !== 'region' || isRegion(value)
}

/** The stored record, with first values for what it lacks, such as the options of a new weather layer. */
function completed<Fields extends object>(stored: any, first: Fields): Fields {
  const fields = Object.entries(first).map(([field, value]) => {
    const kept = stored[field]
    if (!isSound(field, kept, value)) return [field, value]
    return [field, isRecord(value) && !Array.isArray(value) ? completed(kept, value) : kept]
  })
  return { ...stored, ...Object.fromEntries(fields) }
}

export function makeStore() {
  const effects = createSagaMiddleware()
  const reducer = persistReducer<RootState>(
    {
      key,
      keyPrefix: '',
      version: storeVersion,
      storage,
      blacklist: blackList,
      migrate,
      transforms: [withoutTokens, withoutOldBoard, withoutPendingPresets],
      stateReconciler: (stored, first, ...others) =>
        autoMergeLevel2(completed(stored, first), first, ...others),
      timeout: 0, // a slow device must not lose what it stored
      writeFailHandler: error => crashReporter.recordError(error),
    },
    combineReducers(reducers) as unknown as Reducer<RootState>,
  )
  const store = createStore(reducer, applyMiddleware(effects)) as unknown as Store<RootState>
  const persistor = persistStore(store)
  const running = effects.run(rootSaga)

  /** Ends this store and keeps its record aside: the next one starts with first values. */
  async function giveUp() {
    running.cancel()
    persistor.pause()
    await persistor.flush()
    await keepAside(Object.fromEntries(Object.entries(store.getState()).filter(([slice]) => !isBlack(slice))))
    await storage.removeItem(key)
  }

  return { store, persistor, giveUp }
}
