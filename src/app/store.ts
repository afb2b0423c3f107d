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
import { crashReporter } from '@/platform/crashReporter'
import { storage } from '@/platform/storage'
import { migrateState, storeVersion } from './migrations'
import { type RootState, reducers } from './reducers'
import { rootSaga } from './rootSaga'

const key = 'root'
const failedRecordKey = 'root-failed'

// What is never stored.
export const blackList: (keyof RootState)[] = [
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

// Both tokens come back with the account status; the user token is kept with the device's secrets.
const withoutTokens = createTransform<UserState, UserState>(
  user => {
    const { token, qz_token, ...data } = user.data
    return { ...user, data }
  },
  null,
  { whitelist: ['user'] },
)

const isToken = (field: string) => field === 'token' || field === 'qz_token'

// A record that cannot be brought up to date is kept aside, since the next save replaces it.
const migrate: PersistMigrate = async state => {
  if (!state) return state
  try {
    return migrateState(state, state._persist?.version ?? -1) as typeof state
  } catch (error) {
    crashReporter.recordError(error)
    const copy = JSON.stringify(state, (field, value) => (isToken(field) ? undefined : value))
    await storage.setItem(failedRecordKey, copy).catch(() => undefined)
    throw error
  }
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
      transforms: [withoutTokens],
      stateReconciler: autoMergeLevel2,
      timeout: 0, // a slow device must not lose what it stored
      writeFailHandler: error => crashReporter.recordError(error),
    },
    combineReducers(reducers) as unknown as Reducer<RootState>,
  )
  const store = createStore(reducer, applyMiddleware(effects)) as unknown as Store<RootState>
  const persistor = persistStore(store)
  effects.run(rootSaga)
  return { store, persistor }
}
