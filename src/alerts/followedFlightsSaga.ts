/*
 * Carries out the side effects of the followed flight actions: it starts and ends notices, passes
 * language and designator changes on to them, and refreshes the records of the flights. The
 * reducer has handled an action before a saga sees it, so each select here reads the list as
 * already changed. A refresh and a notice both deliver records through the same success action,
 * after which a flight that landed too long ago is removed, and that removal ends its notice.
 */
import { call, put, select } from 'typed-redux-saga'
import { hasNotificationPermission } from '@/core/permissions'
import {
  SET_LOCALE,
  SET_USER_SETTING,
  selectLocale,
  type setLocale,
  type setUserSetting,
} from '@/core/settingsSlice'
import { selectUser } from '@/core/userSlice'
import type { Designator } from '@/format/unitChoice'
import { loadLanguage } from '@/i18n/i18n'
import { getAffectiveLocale } from '@/i18n/locale'
import { takeEvery, takeLatest } from '@/store/effects'
import { hasFlightLandedSecondsAgo, loadFlightInfo } from './followed/flightInfo'
import {
  cancelFollowedFlightNotification,
  cancelNotificationsExcept,
  launchFollowedFlightNotification,
  updateFollowedFlightSettings,
} from './followed/followNotices'
import {
  type addFollowedFlight,
  type FollowedFlight,
  fetchFlightInfoSuccess,
  followedFlightsFailed,
  followedFlightsUpdated,
  removeFollowedFlight,
  selectFollowedFlights,
  type silenceFollowedFlight,
  type updateFollowedFlights,
} from './followedFlightsSlice'

function* followedIds() {
  return (yield* select(selectFollowedFlights)).data.map(({ uuid }) => uuid)
}

function* showNotice({ uuid, info = {} }: ReturnType<typeof addFollowedFlight>) {
  // Adding a flight can push out an earlier one without a remove action, so its notice is
  // cancelled here, before the wait for the permission.
  cancelNotificationsExcept(yield* followedIds())
  const isAllowed = yield* call(hasNotificationPermission)
  // The system may have asked the user, who can have unfollowed the flight by now.
  if (isAllowed && (yield* followedIds()).includes(uuid)) launchFollowedFlightNotification(uuid, info)
}

function endNotice({ uuid }: ReturnType<typeof removeFollowedFlight | typeof silenceFollowedFlight>) {
  cancelFollowedFlightNotification(uuid)
}

function* changeLanguage({ locale }: ReturnType<typeof setLocale>) {
  if ((yield* followedIds()).length === 0) return
  // The texts are looked up while the settings are built, so the language has to be loaded before
  // the update.
  yield* call(loadLanguage, getAffectiveLocale(locale))
  updateFollowedFlightSettings({ locale })
}

function changeDesignator({ setting, value }: ReturnType<typeof setUserSetting>) {
  if (setting === 'designator') updateFollowedFlightSettings({ designator: value as Designator })
}

// Notices bring newer records too, for as long as their flight is followed.
function* dropLanded({ uuid, info }: Pick<FollowedFlight, 'uuid' | 'info'>) {
  if (hasFlightLandedSecondsAgo(info)) yield* put(removeFollowedFlight(uuid))
}

function* refresh() {
  try {
    const { token } = yield* select(selectUser)
    const locale = yield* select(selectLocale)
    const { data } = yield* select(selectFollowedFlights)
    // Each removal makes a new array, so this loop is not disturbed. The list is then selected
    // again to leave out what was dropped.
    for (const flight of data) yield* dropLanded(flight)
    const { data: others } = yield* select(selectFollowedFlights)
    for (const flight of others) {
      // One request at a time. The first failure ends the whole refresh, but flights already
      // answered keep their new records.
      const info = yield* call(loadFlightInfo, flight, token, locale)
      yield* put(fetchFlightInfoSuccess(flight.uuid, info))
    }
    yield* put(followedFlightsUpdated())
  } catch {
    yield* put(followedFlightsFailed())
  }
}

export function* followedFlightsSaga() {
  yield* takeLatest<ReturnType<typeof updateFollowedFlights>>(
    'FOLLOWED_FLIGHTS/UPDATE_FOLLOWED_FLIGHTS',
    refresh,
  )
  yield* takeEvery('FOLLOWED_FLIGHTS/ADD_FOLLOWED_FLIGHT', showNotice)
  yield* takeEvery('FOLLOWED_FLIGHTS/REMOVE_FOLLOWED_FLIGHT', endNotice)
  yield* takeEvery('FOLLOWED_FLIGHTS/SILENCE_FOLLOWED_FLIGHT', endNotice)
  yield* takeEvery<ReturnType<typeof fetchFlightInfoSuccess>>(
    'FOLLOWED_FLIGHTS/FETCH_FLIGHT_INFO_SUCCESS',
    dropLanded,
  )
  yield* takeLatest(SET_LOCALE, changeLanguage)
  yield* takeLatest(SET_USER_SETTING, changeDesignator)
}
