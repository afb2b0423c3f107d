/*
 * Holds the user's settings as one state object: action creators describe a change, the `settings`
 * reducer answers with a new object, and selectors read from it. Fields that an action does not
 * concern are carried over from the old state. Search history is left to addSearch and
 * removeSearch, and a new distance unit also adjusts the AR range, which has a limit per unit.
 * Times arrive inside the actions, so the reducer reads no clock and the same actions give the
 * same state.
 */
import { maxARAltitudes, maxARRanges } from '@/api/constants/limits'
import type { OwnStation } from '@/contract/account'
import type { Units } from '@/format/unitChoice'
import { getAffectiveLocale } from '@/i18n/locale'
import type { RootState } from '@/store/state'
import {
  addSearch,
  emptySearchHistory,
  removeSearch,
  type SearchHistory,
  type SearchKind,
  type SearchQuery,
} from './searchHistory'

/** The receiver whose traffic alone the map shows. */
export interface StationMapTarget extends Partial<Omit<OwnStation, 'status'>> {
  /**
   * Required here, while Partial makes the fields taken from OwnStation optional; `status` is left
   * out there and declared anew as a plain string.
   */
  sn: string
  status?: string
}
/**
 * The fixed modes are strings and a station is an object, so `typeof` tells them apart.
 */
export type MapMode = 'live' | 'fleet-tracker' | StationMapTarget

/** The air-band radio that the user listens to. */
export type VhfSelection = [
  serial: string,
  facility: string | undefined,
  position: { latitude?: number; longitude?: number },
  country?: string,
]

export interface UserLocation {
  lat: number // 0 while the position is unknown
  lng: number
  alt: number | null
  ts: number
}

export type OnboardingPermission = 'location' | 'notifications' | 'tracking'
export type Theme = 'system' | 'light' | 'dark'

export interface Settings {
  map: MapMode
  locale: string // 'default' follows the device
  unsentLocale: { email: string; locale: string } | null // an account's choice that the server has not got yet
  firstTimeOpen: boolean
  appFirstTimeOpenTs: number | null
  notificationsFirstTimeOpen: boolean
  privacyPolicyFirstTimeOpen: boolean
  onboardingPermissions: OnboardingPermission[]
  keepAwake: boolean
  showStatusBar: boolean
  showNOTINearAirport: boolean
  squawkNotification: boolean
  squawkNotificationToken: string | null
  initFlightFeed: boolean
  searchHistory: SearchHistory
  /**
   * False while no radio is selected.
   */
  vhf: false | VhfSelection
  /**
   * Kept apart from `vhf`, so that a pause does not lose the selection.
   */
  vhfPaused: boolean
  location: UserLocation
  locationAllowed: boolean
  units: Units
  lastReviewPrompt: number | null
  lastReviewEnjoy: boolean
  /**
   * Stays in kilometres whatever `units.distance` says; the unit only decides the limit.
   */
  arRange: number // kilometres
  arAltitude: number // feet
  arDontShowCalibrationModal: boolean
  airportFlightsClassFilter: string | null
  /**
   * For each group either true, when the whole group is done, or the tips checked so far by name.
   */
  checkedTips: Record<string, true | Record<string, boolean>>
  filterAutoFit: boolean
  /**
   * May be 'system', whereas `colorScheme` is always one of the two concrete schemes. The reducer
   * sets each without touching the other.
   */
  theme: Theme
  colorScheme: 'light' | 'dark'
  installReasons: string[] // asked for by earlier versions
  // Stored by earlier versions; nothing reads them.
  defaultMapTab: string
  stationsList: unknown
  stationOfflineWarningTS: number | false
  pinnedFlight: unknown
  lastBookmarkSection: string | null
  lastTwitterPrompt: number | null
  twitterDontShow: boolean
}

/**
 * Serves as the reducer's default state. The keys of `units` matter as well as their values:
 * SET_USER_SETTING_SUCCESS looks them up to decide where a setting belongs, so a new unit has to
 * be listed here.
 */
export const initialSettings: Settings = {
  map: 'live',
  locale: 'default',
  unsentLocale: null,
  firstTimeOpen: true,
  appFirstTimeOpenTs: null,
  notificationsFirstTimeOpen: true,
  privacyPolicyFirstTimeOpen: true,
  onboardingPermissions: [],
  keepAwake: true,
  showStatusBar: true,
  showNOTINearAirport: false,
  squawkNotification: false,
  squawkNotificationToken: null,
  initFlightFeed: false,
  searchHistory: emptySearchHistory,
  vhf: false,
  vhfPaused: false,
  location: { lat: 0, lng: 0, alt: 0, ts: 0 },
  locationAllowed: false,
  units: {
    altitude: 'ft',
    distance: 'NM',
    speed: 'kts',
    latlng: 'decimals',
    designator: 'iata',
    temperature: 'celsius',
  },
  lastReviewPrompt: null,
  lastReviewEnjoy: false,
  arRange: maxARRanges.NM,
  arAltitude: maxARAltitudes.ft,
  arDontShowCalibrationModal: false,
  airportFlightsClassFilter: null,
  checkedTips: {},
  filterAutoFit: true,
  theme: 'system',
  colorScheme: 'light',
  defaultMapTab: 'MapLayers',
  stationsList: 'stations-list',
  stationOfflineWarningTS: false,
  pinnedFlight: null,
  lastBookmarkSection: null,
  installReasons: [],
  lastTwitterPrompt: null,
  twitterDontShow: false,
}

/**
 * The reducer matches this action by the literal text, so the two have to stay equal.
 */
export const SET_LOCALE = 'SETTINGS/SET_LOCALE'
/**
 * The reducer has no case for this type and leaves the state as it is; userSettingStored is the
 * action that writes the value.
 */
export const SET_USER_SETTING = 'SETTINGS/SET_USER_SETTING'

/**
 * The reducer spreads the inner object over the state, so its key must be the name of the settings
 * field: { map: 'live' } sets `map`. setUserLocation works the same way with `location`.
 */
export const setMapInit = (map: { map: MapMode }) => ({ type: 'SETTINGS/SET_MAP_INIT', map }) as const
/**
 * `updServer` is true unless the caller says otherwise. The reducer ignores it and stores the
 * locale either way.
 */
export const setLocale = (locale: string, updServer = true) =>
  ({ type: SET_LOCALE, locale, updServer }) as const
/**
 * Takes the complete set of units, since the reducer replaces the old set instead of merging into
 * it.
 */
export const setUnits = (units: { units: Units }) => ({ type: 'SETTINGS/SET_UNITS', units }) as const
export const setDefaultUnits = (countryCode?: string) =>
  ({ type: 'SETTINGS/SET_DEFAULT_COUNTRY_UNITS', countryCode }) as const
export const setUserLocation = (location: { location: UserLocation }) =>
  ({ type: 'SETTINGS/SET_USER_LOCATION', location }) as const
/**
 * The caller passes the current time, as with promptReview and the other actions that carry `now`.
 */
export const setFirstTimeOpen = (now: number) => ({ type: 'SETTINGS/SET_FIRST_TIME_OPEN', now }) as const
export const setNotificationsFirstTimeOpen = () =>
  ({ type: 'SETTINGS/SET_NOTIFICATIONS_FIRST_TIME_OPEN' }) as const
export const setPrivacyPolicyFirstTimeOpen = () =>
  ({ type: 'SETTINGS/SET_PRIVACY_POLICY_FIRST_TIME_OPEN' }) as const
export const setOnboardingPermissions = (permissions: OnboardingPermission[]) =>
  ({ type: 'SETTINGS/SET_ONBOARDING_PERMISSIONS', permissions }) as const
export const setLocationAllowed = (allowed: boolean) =>
  ({ type: 'SETTINGS/SET_LOCATION_ALLOWED', allowed }) as const
export const toggleKeepAwake = () => ({ type: 'SETTINGS/TOGGLE_KEEPAWAKE' }) as const
export const toggleStatusBar = () => ({ type: 'SETTINGS/TOGGLE_STATUS_BAR' }) as const
export const toggleFlightFeed = () => ({ type: 'SETTINGS/TOGGLE_FLIGHT_FEED' }) as const
export const toggleNOTINearAirport = () => ({ type: 'SETTINGS/TOGGLE_NOTI_NEAR_AIRPORT' }) as const
export const toggleFilterAutoFit = () => ({ type: 'SETTINGS/TOGGLE_FILTER_AUTO_FIT' }) as const
/**
 * Flag and token travel together, so that one case replaces both and neither is left over from an
 * earlier choice.
 */
export const setSquawkNotification = (squawkNotification: boolean, squawkNotificationToken: string | null) =>
  ({ type: 'SETTINGS/SET_SQUAWK_NOTIFICATION', squawkNotification, squawkNotificationToken }) as const
export const resetUserSettings = () => ({ type: 'SETTINGS/RESET_USER_SETTINGS' }) as const
export const setVHF = (vhf: false | VhfSelection) => ({ type: 'SETTINGS/SET_VHF', vhf }) as const
export const toggleVHFPause = () => ({ type: 'SETTINGS/TOGGLE_VHF_PAUSE' }) as const
export const promptReview = (now: number) => ({ type: 'SETTINGS/PROMPT_REVIEW', now }) as const
export const setEnjoy = (enjoy = true) => ({ type: 'SETTINGS/SET_ENJOY', enjoy }) as const
export const setArRange = (arRange: number) => ({ type: 'SETTINGS/SET_AR_RANGE', arRange }) as const
export const setArAltitude = (arAltitude: number) =>
  ({ type: 'SETTINGS/SET_AR_ALTITUDE', arAltitude }) as const
/**
 * Stores the value it is given instead of flipping the old one.
 */
export const toggleCalibrationModal = (arDontShowCalibrationModal: boolean) =>
  ({ type: 'SETTINGS/TOGGLE_CALIBRATION_MODAL', arDontShowCalibrationModal }) as const
export const setAirportFlightsClassFilter = (classFilter: string | null) =>
  ({ type: 'SETTINGS/SET_AIRPORT_FLIGHTS_CLASS_FILTER', classFilter }) as const
/**
 * `Kind` ties the query to its search: 'quick' takes a string, 'byRoute' a RouteSearch. The
 * reducer does not read `analyticsParams`.
 */
export const addToHistory = <Kind extends SearchKind>(
  search: Kind,
  history: SearchQuery<Kind>,
  analyticsParams?: Record<string, unknown>,
) => ({ type: 'SETTINGS/ADD_TO_HISTORY', search, history, analyticsParams }) as const
export const deleteFromHistory = <Kind extends SearchKind>(search: Kind, query: SearchQuery<Kind>) =>
  ({ type: 'SETTINGS/DELETE_FROM_HISTORY', search, query }) as const
/**
 * Carries a setting by name with a value of unknown type; nothing here checks that they fit
 * together.
 */
export const setUserSetting = (setting: string, value: unknown, updServer = true) =>
  ({ type: SET_USER_SETTING, setting, value, updServer }) as const
/**
 * Has the same two fields as setUserSetting, but this one changes the state.
 */
export const userSettingStored = (setting: string, value: unknown) =>
  ({ type: 'SETTINGS/SET_USER_SETTING_SUCCESS', setting, value }) as const
export const checkTip = (tip: string, group: string) => ({ type: 'SETTINGS/CHECK_TIP', tip, group }) as const
export const checkTipGroup = (group: string) => ({ type: 'SETTINGS/CHECK_TIP_GROUP', group }) as const
export const resetTips = () => ({ type: 'SETTINGS/RESET_TIPS' }) as const
export const setTheme = (theme: Theme) => ({ type: 'SETTINGS/SET_THEME', theme }) as const
export const setColorScheme = (colorScheme: 'light' | 'dark') =>
  ({ type: 'SETTINGS/SET_COLOR_SCHEME', colorScheme }) as const
export const setDefaultMapTab = (tab: string) => ({ type: 'SETTINGS/SET_DEFAULT_MAP_TAB', tab }) as const
export const setStationListFilter = (stationsList: unknown) =>
  ({ type: 'SETTINGS/SET_STATIONS_LIST_FILTER', stationsList }) as const
export const setStationOfflineWarningTS = (now: number) =>
  ({ type: 'SETTINGS/SET_STATION_OFFLINE_WARNING_TS', now }) as const
/**
 * Stores the flight it is given; called without one, it stores null and so unpins.
 */
export const togglePinFlight = (flight: unknown = null) =>
  ({ type: 'SETTINGS/TOGGLE_PIN_FLIGHT', flight }) as const
export const setLastBookmarkSection = (section: string | null) =>
  ({ type: 'SETTINGS/SET_LAST_BOOKMARK_SECTION', section }) as const
export const setInstallReasons = (reasons: string[]) =>
  ({ type: 'SETTINGS/SET_INSTALL_REASONS', reasons }) as const
export const promptTwitter = (now: number) => ({ type: 'SETTINGS/PROMPT_TWITTER', now }) as const
export const setTwitterDontShow = () => ({ type: 'SETTINGS/SET_TWITTER_DONT_SHOW' }) as const

/**
 * Built from the creators, so that a case in the reducer knows the fields of its action from
 * `type` alone. A new creator has to be added here before the reducer can have a case for it.
 * setUserSetting is not among them.
 */
type Action = ReturnType<
  | typeof setMapInit
  | typeof setLocale
  | typeof setUnits
  | typeof setDefaultUnits
  | typeof setUserLocation
  | typeof setFirstTimeOpen
  | typeof setNotificationsFirstTimeOpen
  | typeof setPrivacyPolicyFirstTimeOpen
  | typeof setOnboardingPermissions
  | typeof setLocationAllowed
  | typeof toggleKeepAwake
  | typeof toggleStatusBar
  | typeof toggleFlightFeed
  | typeof toggleNOTINearAirport
  | typeof toggleFilterAutoFit
  | typeof setSquawkNotification
  | typeof resetUserSettings
  | typeof setVHF
  | typeof toggleVHFPause
  | typeof promptReview
  | typeof setEnjoy
  | typeof setArRange
  | typeof setArAltitude
  | typeof toggleCalibrationModal
  | typeof setAirportFlightsClassFilter
  | typeof addToHistory
  | typeof deleteFromHistory
  | typeof userSettingStored
  | typeof checkTip
  | typeof checkTipGroup
  | typeof resetTips
  | typeof setTheme
  | typeof setColorScheme
  | typeof setDefaultMapTab
  | typeof setStationListFilter
  | typeof setStationOfflineWarningTS
  | typeof togglePinFlight
  | typeof setLastBookmarkSection
  | typeof setInstallReasons
  | typeof promptTwitter
  | typeof setTwitterDontShow
>

/**
 * Compared exactly, so a country code has to come in capitals.
 */
const fahrenheitCountries = ['AG', 'BZ', 'VG', 'KY', 'FM', 'LR', 'MH', 'MS', 'PW', 'KN', 'BS', 'TC', 'US']

// Each unit has its own longest range: who chose the longest keeps it, and a longer one is cut to it.
function rangeInUnit(range: number, from: Units['distance'], to: Units['distance']) {
  // With the unit unchanged the range stays as it is, even at or above the limit.
  if (from === to) return range
  // Being at the limit is tested by exact equality. From NM to km the limit 92.59999990665919
  // becomes 100, but a rounded 92.6 would count as an ordinary range and stay 92.6. The second
  // test cuts: 98 from km to miles becomes about 96.56.
  return range === maxARRanges[from] || range > maxARRanges[to] ? maxARRanges[to] : range
}

/**
 * Never changes the state it gets: a case returns a copy with the new fields, or the same object
 * when there is nothing to do, so comparing references shows whether something may have changed.
 */
export function settings(state = initialSettings, action: Action): Settings {
  switch (action.type) {
    case 'SETTINGS/SET_MAP_INIT':
      return { ...state, ...action.map }
    case 'SETTINGS/SET_LOCALE':
      return { ...state, locale: action.locale }
    case 'SETTINGS/SET_UNITS': {
      const { units } = action.units
      // The old unit is read from `state`, before the new units take its place; rangeInUnit needs
      // both to see whether the range was at the old limit.
      return { ...state, units, arRange: rangeInUnit(state.arRange, state.units.distance, units.distance) }
    }
    case 'SETTINGS/SET_DEFAULT_COUNTRY_UNITS':
      // An unknown country becomes an empty text, which is not in the list. Countries outside the
      // list change nothing, so a temperature unit already set to fahrenheit is not put back to
      // celsius.
      if (!fahrenheitCountries.includes(action.countryCode ?? '')) return state
      return { ...state, units: { ...state.units, temperature: 'fahrenheit' } }
    case 'SETTINGS/SET_USER_LOCATION':
      return { ...state, ...action.location }
    case 'SETTINGS/SET_FIRST_TIME_OPEN':
      return { ...state, firstTimeOpen: false, appFirstTimeOpenTs: action.now }
    case 'SETTINGS/SET_NOTIFICATIONS_FIRST_TIME_OPEN':
      return { ...state, notificationsFirstTimeOpen: false }
    case 'SETTINGS/SET_PRIVACY_POLICY_FIRST_TIME_OPEN':
      return { ...state, privacyPolicyFirstTimeOpen: false }
    case 'SETTINGS/SET_ONBOARDING_PERMISSIONS':
      // The flag is derived from the list: ['location', 'tracking'] allows the location,
      // ['tracking'] forbids it.
      return {
        ...state,
        onboardingPermissions: action.permissions,
        locationAllowed: action.permissions.includes('location'),
      }
    case 'SETTINGS/SET_LOCATION_ALLOWED':
      // Changes the flag alone and leaves `onboardingPermissions` as it was.
      return { ...state, locationAllowed: action.allowed }
    case 'SETTINGS/TOGGLE_KEEPAWAKE':
      return { ...state, keepAwake: !state.keepAwake }
    case 'SETTINGS/TOGGLE_STATUS_BAR':
      return { ...state, showStatusBar: !state.showStatusBar }
    case 'SETTINGS/TOGGLE_FLIGHT_FEED':
      return { ...state, initFlightFeed: !state.initFlightFeed }
    case 'SETTINGS/TOGGLE_NOTI_NEAR_AIRPORT':
      return { ...state, showNOTINearAirport: !state.showNOTINearAirport }
    case 'SETTINGS/TOGGLE_FILTER_AUTO_FIT':
      return { ...state, filterAutoFit: !state.filterAutoFit }
    case 'SETTINGS/SET_SQUAWK_NOTIFICATION':
      return {
        ...state,
        squawkNotification: action.squawkNotification,
        squawkNotificationToken: action.squawkNotificationToken,
      }
    case 'SETTINGS/RESET_USER_SETTINGS':
      // Clears only the squawk notification and its token; units, history and the other settings
      // survive.
      return { ...state, squawkNotification: false, squawkNotificationToken: null }
    case 'SETTINGS/SET_VHF':
      // Another selection, or false, also ends a pause, so a newly chosen radio does not start out
      // paused.
      return { ...state, vhf: action.vhf, vhfPaused: false }
    case 'SETTINGS/TOGGLE_VHF_PAUSE':
      return { ...state, vhfPaused: !state.vhfPaused }
    case 'SETTINGS/PROMPT_REVIEW':
      return { ...state, lastReviewPrompt: action.now }
    case 'SETTINGS/SET_ENJOY':
      return { ...state, lastReviewEnjoy: action.enjoy }
    case 'SETTINGS/SET_AR_RANGE':
      return { ...state, arRange: action.arRange }
    case 'SETTINGS/SET_AR_ALTITUDE':
      return { ...state, arAltitude: action.arAltitude }
    case 'SETTINGS/TOGGLE_CALIBRATION_MODAL':
      return { ...state, arDontShowCalibrationModal: action.arDontShowCalibrationModal }
    case 'SETTINGS/SET_AIRPORT_FLIGHTS_CLASS_FILTER':
      return { ...state, airportFlightsClassFilter: action.classFilter }
    case 'SETTINGS/ADD_TO_HISTORY':
      // When the search is not worth keeping, addSearch hands back the same history, though the
      // settings object around it is still new.
      return { ...state, searchHistory: addSearch(state.searchHistory, action.search, action.history) }
    case 'SETTINGS/DELETE_FROM_HISTORY':
      return { ...state, searchHistory: removeSearch(state.searchHistory, action.search, action.query) }
    case 'SETTINGS/SET_USER_SETTING_SUCCESS': {
      const { setting, value } = action
      // Units are stored one level deeper than other settings. 'speed' goes into `units.speed`,
      // while 'keepAwake' goes to the top level. The lookup uses the initial units, so the units
      // in the current state do not influence it.
      if (Object.hasOwn(initialSettings.units, setting))
        return { ...state, units: { ...state.units, [setting]: value } }
      return { ...state, [setting]: value }
    }
    case 'SETTINGS/CHECK_TIP': {
      const group = state.checkedTips[action.group]
      // A group that is done as a whole stays so; going on would replace true with a record of one
      // tip.
      if (group === true) return state
      return {
        ...state,
        checkedTips: { ...state.checkedTips, [action.group]: { ...group, [action.tip]: true } },
      }
    }
    case 'SETTINGS/CHECK_TIP_GROUP':
      // Replaces the record of single tips, which are no longer told apart afterwards.
      return { ...state, checkedTips: { ...state.checkedTips, [action.group]: true } }
    case 'SETTINGS/RESET_TIPS':
      // Drops finished groups and single tips alike.
      return { ...state, checkedTips: {} }
    case 'SETTINGS/SET_THEME':
      return { ...state, theme: action.theme }
    case 'SETTINGS/SET_COLOR_SCHEME':
      return { ...state, colorScheme: action.colorScheme }
    case 'SETTINGS/SET_DEFAULT_MAP_TAB':
      return { ...state, defaultMapTab: action.tab }
    case 'SETTINGS/SET_STATIONS_LIST_FILTER':
      return { ...state, stationsList: action.stationsList }
    case 'SETTINGS/SET_STATION_OFFLINE_WARNING_TS':
      return { ...state, stationOfflineWarningTS: action.now }
    case 'SETTINGS/TOGGLE_PIN_FLIGHT':
      return { ...state, pinnedFlight: action.flight }
    case 'SETTINGS/SET_LAST_BOOKMARK_SECTION':
      return { ...state, lastBookmarkSection: action.section }
    case 'SETTINGS/SET_INSTALL_REASONS':
      return { ...state, installReasons: action.reasons }
    case 'SETTINGS/PROMPT_TWITTER':
      return { ...state, lastTwitterPrompt: action.now }
    case 'SETTINGS/SET_TWITTER_DONT_SHOW':
      return { ...state, twitterDontShow: true }
    // Other slices' actions and setUserSetting end up here and get the same object back.
    default:
      return state
  }
}

/**
 * Adds this slice to the shared RootState by declaration merging, so the store's type follows the
 * reducer without the state module having to import it.
 */
declare module '@/store/state' {
  interface RootState {
    settings: ReturnType<typeof settings>
  }
}

/**
 * The selectors ask for no more than the `settings` key, so an object with just that slice is
 * enough to call them.
 */
export const selectSettings = (state: Pick<RootState, 'settings'>) => state.settings
/** The language that servers are asked in. */
export const selectLocale = (state: Pick<RootState, 'settings'>) => getAffectiveLocale(state.settings.locale)
/**
 * Returns the stored object itself, so its reference stays the same until an action replaces the
 * units.
 */
export const selectUnits = (state: Pick<RootState, 'settings'>) => state.settings.units
export const selectMapMode = (state: Pick<RootState, 'settings'>) => state.settings.map
