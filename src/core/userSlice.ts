/*
 * Keeps the account, the installation's id, the nearby airports and the progress of their requests
 * in one slice of the store. Action creators describe what is wanted or what came back, and the
 * reducer `user` turns the results into state without doing any requests itself. A request sets
 * its busy flag, which the matching success or failure action must clear. The selectors at the end
 * read the account from that state.
 */
import type { Bookmark, SignInAnswer } from '@/contract/account'
import type { RootState } from '@/store/state'
import type { PickedAirport } from './searchHistory'

/** The account as the server tells it; an empty record when signed out. */
export interface UserAccount extends Partial<Omit<SignInAnswer, 'status'>> {
  isDebug?: boolean // the account is on the debug list
}

export type NearbyAirport = PickedAirport
/**
 * Can be stored in place of the list of airports, so readers must check for an array first.
 */
export interface NearbyAirportsError {
  status: 'error'
  error: { msg?: string }
}

export interface UserState {
  data: UserAccount
  uuid: string | false // of this installation, then of the account
  lastEmail: string
  isFetching: boolean
  error: boolean
  isDeletingAccount: boolean
  /**
   * Stays true after a deletion until DELETE_ACCOUNT_FINISH, or until another deletion begins.
   */
  isAccountDeleted: boolean
  referrer: string
  nearbyAirports: NearbyAirport[] | NearbyAirportsError
  isFetchingNearByAirports: boolean
}

const initialState: UserState = {
  data: {},
  uuid: false,
  lastEmail: '',
  isFetching: false,
  error: false,
  isDeletingAccount: false,
  isAccountDeleted: false,
  referrer: '',
  nearbyAirports: [],
  isFetchingNearByAirports: false,
}

// The caller's promise is settled by the effect.
type Resolve<Answer> = (answer: Answer) => void
type Reject = (error: { field?: string; msg?: string }) => void
export interface LoginValues {
  email?: string
  password: string
  name?: string
  referer?: 'apple' | 'google' | 'facebook'
  apple_token?: string
}
export interface RegisterValues {
  name: string
  email: string
  password: string
  password_confirmation: string
}

export const getAccountStatus = (user?: UserAccount) =>
  ({ type: 'ACCOUNT/FETCHING_STATUS', user: user ?? (false as const) }) as const
/** What the device knows before the account's answer: requests need it. */
export const userTokenKnown = (token: string) => ({ type: 'ACCOUNT/TOKEN_KNOWN', token }) as const
export const accountStatusLoaded = (user: UserAccount) =>
  ({ type: 'ACCOUNT/FETCHING_STATUS_SUCCESS', user }) as const
export const accountStatusFailed = () => ({ type: 'ACCOUNT/FETCHING_STATUS_FAILURE' }) as const
/**
 * The two callbacks travel inside the action, so that whoever handles it can settle the caller's
 * promise. The reducer has no case for it and leaves the state as it is; the same holds for
 * registering and for a forgotten password.
 */
export const postLogin = (values: LoginValues, resolve: Resolve<UserAccount>, reject: Reject) =>
  ({ type: 'ACCOUNT/POST_LOGIN', payload: { values, resolve, reject } }) as const
export const postRegister = (values: RegisterValues, resolve: Resolve<{ msg?: string }>, reject: Reject) =>
  ({ type: 'ACCOUNT/POST_REGISTER', payload: { values, resolve, reject } }) as const
export const postForgot = (values: { email: string }, resolve: Resolve<unknown>, reject: Reject) =>
  ({ type: 'ACCOUNT/POST_FORGOT', payload: { values, resolve, reject } }) as const
export const saveLastEmail = (email: string) => ({ type: 'ACCOUNT/SAVE_LAST_EMAIL', email }) as const
export const eraseLastEmail = () => ({ type: 'ACCOUNT/ERASE_LAST_EMAIL' }) as const
export const postLogout = () => ({ type: 'ACCOUNT/POST_LOGOUT' }) as const
export const deleteAccount = () => ({ type: 'ACCOUNT/DELETE_ACCOUNT' }) as const
export const accountDeleted = () => ({ type: 'ACCOUNT/DELETE_ACCOUNT_SUCCESS' }) as const
export const accountNotDeleted = () => ({ type: 'ACCOUNT/DELETE_ACCOUNT_FAILURE' }) as const
export const deleteAccountFinish = () => ({ type: 'ACCOUNT/DELETE_ACCOUNT_FINISH' }) as const
export const setUUID = (uuid: string) => ({ type: 'ACCOUNT/SET_UUID', uuid }) as const
export const setCampaignReferrer = (referrer: string) =>
  ({ type: 'ACCOUNT/SET_CAMPAIGN_REFERRER', referrer }) as const
export const saveUserFleet = (fleet: string) => ({ type: 'ACCOUNT/SAVE_FLEET', fleet }) as const
/**
 * Has no id yet and does not change the state; `bookmarkSaved` brings the complete bookmark to the
 * reducer.
 */
export const setBookmark = (bookmark: Omit<Bookmark, 'id'>) =>
  ({ type: 'ACCOUNT/SET_BOOKMARK', bookmark }) as const
export const bookmarkSaved = (bookmark: Bookmark) => ({ type: 'ACCOUNT/SAVE_BOOKMARK', bookmark }) as const
export const deleteBookmark = (bookmarkId: string) =>
  ({ type: 'ACCOUNT/DELETE_BOOKMARK', bookmarkId }) as const
export const fetchNearbyAirports = () => ({ type: 'ACCOUNT/FETCH_NEARBY_AIRPORTS' }) as const
export const nearbyAirportsLoaded = (nearbyAirports?: NearbyAirport[] | NearbyAirportsError) =>
  ({ type: 'ACCOUNT/FETCH_NEARBY_AIRPORTS_SUCCESS', nearbyAirports }) as const
export const nearbyAirportsFailed = () => ({ type: 'ACCOUNT/FETCH_NEARBY_AIRPORTS_FAILURE' }) as const

/**
 * The actions the reducer has a case for. Login, registration, forgotten password, logout and
 * `setBookmark` are left out, as it ignores them. A new case needs its creator here, or its label
 * does not compile.
 */
type Action = ReturnType<
  | typeof getAccountStatus
  | typeof userTokenKnown
  | typeof accountStatusLoaded
  | typeof accountStatusFailed
  | typeof saveLastEmail
  | typeof eraseLastEmail
  | typeof deleteAccount
  | typeof accountDeleted
  | typeof accountNotDeleted
  | typeof deleteAccountFinish
  | typeof setUUID
  | typeof setCampaignReferrer
  | typeof saveUserFleet
  | typeof bookmarkSaved
  | typeof deleteBookmark
  | typeof fetchNearbyAirports
  | typeof nearbyAirportsLoaded
  | typeof nearbyAirportsFailed
>

export function user(state = initialState, action: Action): UserState {
  switch (action.type) {
    case 'ACCOUNT/FETCHING_STATUS':
      return { ...state, isFetching: true }
    // Adds the token to what is there, so the other account fields survive until the full answer
    // comes.
    case 'ACCOUNT/TOKEN_KNOWN':
      return { ...state, data: { ...state.data, token: action.token } }
    // Replaces the account as a whole: fields absent from the answer are gone, bookmarks and fleet
    // included. An empty record therefore signs the user out, yet `uuid` keeps its last value,
    // since requests may still need an id without an account.
    case 'ACCOUNT/FETCHING_STATUS_SUCCESS':
      return {
        ...state,
        data: action.user,
        uuid: action.user.uuid || state.uuid,
        isFetching: false,
        error: false,
      }
    // The account known before stays; only the flag tells that it could not be renewed.
    case 'ACCOUNT/FETCHING_STATUS_FAILURE':
      return { ...state, isFetching: false, error: true }
    case 'ACCOUNT/SAVE_LAST_EMAIL':
      return { ...state, lastEmail: action.email }
    case 'ACCOUNT/ERASE_LAST_EMAIL':
      return { ...state, lastEmail: '' }
    // Also clears the mark of an earlier deletion, so that it is not taken for the result of this
    // one.
    case 'ACCOUNT/DELETE_ACCOUNT':
      return { ...state, isDeletingAccount: true, isAccountDeleted: false }
    case 'ACCOUNT/DELETE_ACCOUNT_SUCCESS':
      return { ...state, isDeletingAccount: false, isAccountDeleted: true }
    case 'ACCOUNT/DELETE_ACCOUNT_FAILURE':
      return { ...state, isDeletingAccount: false }
    case 'ACCOUNT/DELETE_ACCOUNT_FINISH':
      return { ...state, isAccountDeleted: false }
    case 'ACCOUNT/SET_UUID':
      return { ...state, uuid: action.uuid }
    case 'ACCOUNT/SET_CAMPAIGN_REFERRER':
      return { ...state, referrer: action.referrer }
    case 'ACCOUNT/SAVE_FLEET':
      return { ...state, data: { ...state.data, fleet: action.fleet } }
    // A bookmark with a known id replaces the old one. With no bookmarks yet, spreading undefined
    // adds nothing, and the record starts with this one.
    case 'ACCOUNT/SAVE_BOOKMARK': {
      const bookmarks = { ...state.data.bookmarks, [action.bookmark.id]: action.bookmark }
      return { ...state, data: { ...state.data, bookmarks } }
    }
    case 'ACCOUNT/DELETE_BOOKMARK': {
      // An unknown id returns the very same state, so nothing that compares by reference sees a
      // change. `hasOwn` keeps inherited names such as 'toString' from passing as bookmarks.
      if (!state.data.bookmarks || !Object.hasOwn(state.data.bookmarks, action.bookmarkId)) return state
      // Copies all bookmarks but the removed one, as the old record must not be changed in place.
      const { [action.bookmarkId]: _removed, ...bookmarks } = state.data.bookmarks
      return { ...state, data: { ...state.data, bookmarks } }
    }
    case 'ACCOUNT/FETCH_NEARBY_AIRPORTS':
      return { ...state, isFetchingNearByAirports: true }
    // A missing list becomes an empty one, while an error record is stored as it came.
    case 'ACCOUNT/FETCH_NEARBY_AIRPORTS_SUCCESS':
      return { ...state, nearbyAirports: action.nearbyAirports ?? [], isFetchingNearByAirports: false }
    // Airports found earlier remain usable.
    case 'ACCOUNT/FETCH_NEARBY_AIRPORTS_FAILURE':
      return { ...state, isFetchingNearByAirports: false }
    default:
      return state
  }
}

/**
 * Merges `user` into the store's state type from here, so the type follows the reducer.
 */
declare module '@/store/state' {
  interface RootState {
    user: ReturnType<typeof user>
  }
}

export const selectUser = (state: Pick<RootState, 'user'>) => state.user.data
/**
 * Judged by the email and not by the token, which can be known before the account has been loaded.
 */
export const selectIsSignedIn = (state: Pick<RootState, 'user'>) => !!state.user.data.email
