/*
 * Brings a persisted state up to the present shape by passing it through numbered steps.
 * migrateState picks the steps above the stored version and hands the state from one to the next,
 * so a step can build on what lower ones wrote. Steps return copies and leave the state they were
 * given unchanged. Simple merges come from small helpers, while steps that must read the old state
 * are written out.
 */
import { mapDefaults } from '@/api/constants/mapFilter'
import { initialState as initialAirportLive } from '@/map/airportLiveSlice'
import { defaultOptions } from '@/map/mapOptionsSlice'

// The persisted slices as some earlier version stored them.
type StoredState = Record<string, any>
type Migration = (state: StoredState) => StoredState

/**
 * Equals the highest step below. A record already at this number goes through no step.
 */
export const storeVersion = 36

/**
 * Merges one level deep: given fields replace those of the same name and the slice's other fields
 * stay. Spreading undefined adds nothing, so a missing slice is created from the fields alone.
 */
const withFields =
  (slice: string, fields: object): Migration =>
  state => ({ ...state, [slice]: { ...state[slice], ...fields } })

const withHistory =
  (fields: object): Migration =>
  state => ({
    ...state,
    settings: { ...state.settings, searchHistory: { ...state.settings.searchHistory, ...fields } },
  })

const resetFilter = withFields('mapFilters', { timestamp: false, filters: mapDefaults.filter })

const repeatFirstRun = withFields('settings', {
  notificationsFirstTimeOpen: true,
  privacyPolicyFirstTimeOpen: true,
  installReasons: [],
  onboardingPermissions: [],
})

// Each step lifts a record from any lower version to its own number.
const migrations: Record<number, Migration> = {
  6: resetFilter,
  10: withHistory({ quick: [] }),
  11: withHistory({ quick: [] }),
  12: resetFilter,
  13: resetFilter,
  14: withFields('mapOptions', { weather: { ...defaultOptions.weather } }),
  15: resetFilter,
  16: withHistory({ byRoute: [], byAirline: [], byAirport: [] }),
  17: withFields('mapOptions', { showFiledFlightPlan: defaultOptions.showFiledFlightPlan }),
  18: state => ({
    ...state,
    mapFilters: { filters: mapDefaults.filter, timestamp: false, enabled: true, zoom: 3 },
  }),
  19: withFields('settings', { privacyPolicyFirstTimeOpen: true }),
  20: state => ({ ...state, airportLive: initialAirportLive }),
  21: repeatFirstRun,
  22: withFields('settings', { shakeSearch: true, shakeSearchFirstTimeOpen: true }),
  23: repeatFirstRun,
  // String() turns a missing layer into the text 'undefined', which does not match, so such a
  // state passes unchanged.
  24: state =>
    String(state.mapOptions.layer).startsWith('skyvector')
      ? withFields('mapOptions', { layer: 'standard' })(state)
      : state,
  // Takes out again the two fields that step 22 adds.
  26: state => {
    const { shakeSearch, shakeSearchFirstTimeOpen, ...settings } = state.settings
    return { ...state, settings }
  },
  27: withFields('settings', {
    checkedTips: {
      global: { toggleFilters: true, pinFlight: true, exitFullscreen: true },
      'startup-map-tour': true,
    },
  }),
  28: withFields('settings', { squawkNotification: false, squawkNotificationToken: null }),
  29: state => ({
    ...withFields('settings', { arAltitude: 50000 })(state),
    followedFlights: { data: [], isFetching: false, error: false },
  }),
  30: state =>
    withFields('analyticsParams', {
      sessionIsFirst: false,
      sessionFirstTs: state.settings.appFirstTimeOpenTs,
    })(state),
  32: withFields('settings', { theme: 'system' }),
  // Keeps a stored list and fills in an empty one only where there is none.
  33: state => withHistory({ recent: state.settings.searchHistory.recent ?? [] })(state),
  34: withFields('mapOptions', { showMostTrackedAnimation: true, showEmergencyAnimation: true }),
  36: withFields('settings', { initFlightFeed: false }),
}

export function migrateState(state: StoredState, version: number): StoredState {
  // Object.entries lists integer keys in ascending order, and the steps depend on that. A record
  // at version 30 passes 32, 33, 34 and 36; gaps in the numbers do no harm.
  const steps = Object.entries(migrations).filter(([step]) => Number(step) > version)
  return steps.reduce((lifted, [, step]) => step(lifted), state)
}
