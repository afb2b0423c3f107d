/*
 * Carries changed settings to the server and records the outcome in the store. A language takes
 * effect on the device first and is sent afterwards, whereas other user settings are stored only
 * once the server has accepted them. Both compare the account before and after waiting, so that a
 * result is not booked to somebody who signed in meanwhile.
 */
import { call, put, select } from 'typed-redux-saga'
import { setAnalyticsHadFirst } from '@/core/analyticsParamsSlice'
import {
  type addToHistory,
  SET_LOCALE,
  SET_USER_SETTING,
  type setLocale,
  type setUserSetting,
  userSettingStored,
} from '@/core/settingsSlice'
import { selectUser } from '@/core/userSlice'
import { loadLanguage } from '@/i18n/i18n'
import { getAffectiveLocale } from '@/i18n/locale'
import { takeLatest } from '@/store/effects'
import { ajaxSetUserSetting, ajaxUpdateLocale } from './settingsRequest'

function* changeLanguage({ locale, updServer }: ReturnType<typeof setLocale>) {
  const { email } = yield* select(selectUser)
  // Remembered until the server has it, else the next account answer would bring the former language back.
  if (updServer && email) yield* put(userSettingStored('unsentLocale', { email, locale }))
  const language = getAffectiveLocale(locale)
  yield* call(loadLanguage, language)

  // Read again because loading takes time: after a sign-out or a change of account nothing is
  // sent, and unsentLocale stays as it was.
  const { email: signedIn, token } = yield* select(selectUser)
  if (!updServer || !token || signedIn !== email) return
  try {
    yield* call(ajaxUpdateLocale, language, token)
    // Reached only if the request did not throw; null clears the reminder.
    yield* put(userSettingStored('unsentLocale', null))
  } catch {
    // The next account answer sends it again.
  }
}

function* changeUserSetting({ setting, value, updServer }: ReturnType<typeof setUserSetting>) {
  try {
    const { email, token } = yield* select(selectUser)
    // Without updServer, email or token no request is made and the value counts as stored.
    // Otherwise the server's answer decides.
    const isStored =
      !(updServer && email && token) || (yield* call(ajaxSetUserSetting, setting, value, token))
    const { email: signedIn } = yield* select(selectUser)
    if (isStored && signedIn === email) yield* put(userSettingStored(setting, value))
  } catch {
    // The control keeps showing the former value.
  }
}

function* reportFirstSearch({ analyticsParams }: ReturnType<typeof addToHistory>) {
  yield* put(setAnalyticsHadFirst('successful_search', analyticsParams))
}

export function* settingsWatcherSaga() {
  yield* takeLatest(SET_LOCALE, changeLanguage)
  yield* takeLatest(SET_USER_SETTING, changeUserSetting)
  yield* takeLatest('SETTINGS/ADD_TO_HISTORY', reportFirstSearch)
}
