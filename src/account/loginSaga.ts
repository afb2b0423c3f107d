/*
 * Carries out the account actions: signing in and up, loading the account, signing out, deletion
 * and nearby airports. A login only stores the token and answers the form; the record enters the
 * store through `getAccountStatus`, which also puts the account's language and designator in
 * force. That same action with an empty record signs the user out. The token lives both in the
 * user record and on the device, and the steps below are ordered so that neither is cleared before
 * it has been read.
 */
import { call, put, select } from 'typed-redux-saga'
import { isDebugEmail } from '@/api/constants/debugEmails'
import { setBearerToken } from '@/api/http/httpClient'
import { showAlert } from '@/core/alert'
import { setAnalyticsHadFirst } from '@/core/analyticsParamsSlice'
import { selectLocale, selectSettings, setLocale, setUserSetting } from '@/core/settingsSlice'
import {
  accountDeleted,
  accountNotDeleted,
  accountStatusFailed,
  accountStatusLoaded,
  type bookmarkSaved,
  type deleteAccount,
  type fetchNearbyAirports,
  getAccountStatus,
  nearbyAirportsFailed,
  nearbyAirportsLoaded,
  type postForgot,
  type postLogin,
  type postLogout,
  type postRegister,
  saveLastEmail,
  selectUser,
  type UserAccount,
  userTokenKnown,
} from '@/core/userSlice'
import { type TextKey, t } from '@/i18n/i18n'
import { connectionProblem } from '@/loading/connection'
import { crashReporter } from '@/platform/crashReporter'
import { device } from '@/platform/device'
import { takeEvery, takeLatest } from '@/store/effects'
import type { RootState } from '@/store/state'
import {
  ajaxDeleteAccount,
  ajaxForgot,
  ajaxGetAccountStatus,
  ajaxLogin,
  ajaxLogout,
  ajaxNearbyAirports,
  ajaxRegister,
  cancelGetAccountStatus,
} from './accountRequest'
import { userToken } from './userToken'

const statusFailure = 'CUSTOM_ERROR: saga-account.getAccountStatus() failed,'

/** The signed-in account as the server knows it now; an empty record when nobody is signed in. */
function* askForAccount() {
  const { data, uuid } = yield* select((state: RootState) => state.user)
  crashReporter.setAttribute('hasUserTokenStore', String(!!data.token))
  const token = yield* call(userToken.read)
  crashReporter.setAttribute('hasStoredUserToken', String(!!token))
  // Without a stored token there is nothing to ask with; the empty record then replaces whatever
  // the store held.
  if (!token) {
    crashReporter.recordError(new Error(`${statusFailure} user token not found on the device`))
    return {}
  }
  // The user goes on meanwhile, and stays signed in without an answer.
  if (data.email && !data.token) yield* put(userTokenKnown(token))
  const account = yield* call(ajaxGetAccountStatus, token, uuid, yield* select(selectLocale))
  if (!account.token)
    crashReporter.recordError(
      new Error(`${statusFailure} user token not returned from ajaxGetAccountStatus()`),
    )
  else if (account.token !== token) yield* call(userToken.write, account.token)
  // The server has just taken this token.
  return account.email ? { ...account, token: account.token || token } : account
}

/** Puts the account's settings in force. A language that the server has not got yet is the user's latest choice. */
function* applyAccountSettings({ designator, email, locale }: UserAccount) {
  const settings = yield* select(selectSettings)
  // Nothing is put when the account has no designator or the same one is already in force.
  if (designator && designator !== settings.units.designator)
    yield* put(setUserSetting('designator', designator, false))
  // The address must match, as the choice may be another user's. With `fr` unsent for Ana, her
  // account's `en` gives way to `fr`, while Lena's account still brings her own `de`.
  if (email && settings.unsentLocale?.email === email) yield* put(setLocale(settings.unsentLocale.locale))
  else if (locale && locale !== (yield* select(selectLocale))) yield* put(setLocale(locale, false))
}

/**
 * A record in the action is taken as it is; without one, the server is asked.
 */
function* loadAccount({ user }: ReturnType<typeof getAccountStatus>) {
  // `takeLatest` stops the older saga but not its HTTP request, which is cancelled here.
  cancelGetAccountStatus()
  try {
    // An empty object is truthy, so `getAccountStatus({})` empties the record without a request.
    const account = user || (yield* askForAccount())
    // Set before the record and its settings go out, so that requests they lead to carry this
    // account's token. An empty record leaves the client without one.
    setBearerToken(account.token)
    yield* put(accountStatusLoaded({ ...account, isDebug: isDebugEmail(account.email) }))
    yield* applyAccountSettings(account)
  } catch {
    // Neither the stored token nor the client's is cleared here, so a failed request does not sign
    // the user out.
    yield* put(accountStatusFailed())
  }
}

function* withOrigin<Values extends object>(values: Values) {
  const { referrer, uuid } = yield* select((state: RootState) => state.user)
  // The origin is spread after the form's values and wins over fields of the same name.
  return { ...values, referrer, uuid, os: device.os, locale: yield* select(selectLocale) }
}

/**
 * Has the shape of a server refusal without a field, so forms can show both alike.
 */
const failureOf = (form: TextKey) => ({ msg: `${t(form)} ${t('failedContactSupport')}` })

function* handleLoginSaga({ payload: { values, resolve, reject } }: ReturnType<typeof postLogin>) {
  try {
    const answer = yield* call(ajaxLogin, yield* withOrigin(values))
    if (answer.status === 'error') return reject(answer.error)
    // Stored before `resolve`, because the caller may go straight on to something that reads the
    // token.
    if (answer.token) yield* call(userToken.write, answer.token)
    // A `referer` marks a social login, whose address is not kept for the login form.
    const isSocial = !!values.referer
    if (!isSocial && values.email) yield* put(saveLastEmail(values.email))
    resolve(answer)
  } catch {
    // Also covers a token that could not be written: the form gets an answer in any case and does
    // not wait forever.
    reject(failureOf('login'))
  }
}

/**
 * Stores no token: registering only yields a message, and the address is remembered for the login.
 */
function* handleRegisterSaga({ payload: { values, resolve, reject } }: ReturnType<typeof postRegister>) {
  try {
    const answer = yield* call(ajaxRegister, yield* withOrigin(values))
    if (answer.status === 'error') return reject(answer.error)
    yield* put(saveLastEmail(values.email))
    resolve(answer)
  } catch {
    reject(failureOf('register'))
  }
}

function* handleForgotSaga({ payload: { values, resolve, reject } }: ReturnType<typeof postForgot>) {
  try {
    const answer = yield* call(ajaxForgot, values)
    if (answer.status === 'error') reject(answer.error)
    else resolve(answer)
  } catch {
    reject(failureOf('passwordReset'))
  }
}

/** Takes the token before anything else: the page empties the record right after its action. */
function* currentToken() {
  const { token } = yield* select(selectUser)
  // After a start the record may lack the token while the device still has it.
  return token || (yield* call(userToken.read))
}

function* handleLogoutSaga() {
  try {
    // The order matters: take the token, clear the device, then tell the server. If the last step
    // fails, the user is still signed out here.
    const token = yield* currentToken()
    yield* call(userToken.clear)
    if (token) yield* call(ajaxLogout, token)
  } catch {
    // The device has forgotten the user, which is what counts.
  }
}

function* deleteAccountSaga() {
  try {
    // Unlike a logout, this asks the server first, so that a failed deletion leaves the token and
    // the record as they were.
    yield* call(ajaxDeleteAccount, yield* currentToken())
  } catch (error) {
    crashReporter.recordError(error)
    yield* put(accountNotDeleted())
    const problem = yield* call(connectionProblem, 'errorConnectingServer' as const)
    yield* put(showAlert({ title: t('error'), message: t(problem) }))
    return
  }
  yield* call(userToken.clear)
  // Empties the record through `loadAccount`, which also cancels an open status request and takes
  // the token from the client.
  yield* put(getAccountStatus({}))
  yield* put(accountDeleted())
}

/**
 * `ajaxNearbyAirports` gives an error record when its request fails, so the loaded action can
 * carry that as well as a list. The failed action stands for a missing location or an unexpected
 * error.
 */
function* fetchNearbyAirportsSaga() {
  try {
    const { location } = yield* select(selectSettings)
    if (location.lat && location.lng)
      yield* put(nearbyAirportsLoaded(yield* call(ajaxNearbyAirports, location)))
    else yield* put(nearbyAirportsFailed())
  } catch {
    yield* put(nearbyAirportsFailed())
  }
}

function* saveBookmarkSaga() {
  yield* put(setAnalyticsHadFirst('bookmark_added'))
}

export function* loginWatcherSaga() {
  // An older answer must not bring back a user who has signed out since.
  yield* takeLatest('ACCOUNT/FETCHING_STATUS', loadAccount)
  // Each form action brings its own `resolve` and `reject`. `takeLatest` would drop an earlier one
  // and leave its promise open.
  yield* takeEvery('ACCOUNT/POST_LOGIN', handleLoginSaga)
  yield* takeEvery('ACCOUNT/POST_REGISTER', handleRegisterSaga)
  yield* takeEvery('ACCOUNT/POST_FORGOT', handleForgotSaga)
  yield* takeEvery<ReturnType<typeof postLogout>>('ACCOUNT/POST_LOGOUT', handleLogoutSaga)
  yield* takeEvery<ReturnType<typeof deleteAccount>>('ACCOUNT/DELETE_ACCOUNT', deleteAccountSaga)
  // The user may have moved since the last one.
  yield* takeLatest<ReturnType<typeof fetchNearbyAirports>>(
    'ACCOUNT/FETCH_NEARBY_AIRPORTS',
    fetchNearbyAirportsSaga,
  )
  yield* takeEvery<ReturnType<typeof bookmarkSaved>>('ACCOUNT/SAVE_BOOKMARK', saveBookmarkSaga)
}
