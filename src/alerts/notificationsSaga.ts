/*
 * Carries out the requests behind the alert actions. A worker reads the user, and where needed the
 * locale or the switch, from the store, calls the matching request and, for the inbox and the
 * rules, dispatches an action with the outcome, on which the reducer lowers its flag. Failures of
 * the device requests and of clearing are swallowed, because a later sync or sign-in makes up for
 * them or nobody is left to see them.
 */
import { call, put, select, spawn } from 'typed-redux-saga'
import { setAnalyticsHadFirst } from '@/core/analyticsParamsSlice'
import { selectLocale } from '@/core/settingsSlice'
import { selectUser } from '@/core/userSlice'
import type { HttpResponse } from '@/platform/capabilities'
import { crashReporter } from '@/platform/crashReporter'
import { takeEvery, takeLatest } from '@/store/effects'
import * as requests from './notificationsRequest'
import {
  type addDevice,
  type clearNotifications,
  type getNotificationsConfig,
  noAnswer,
  notificationRemoved,
  notificationSaved,
  notificationSaveFailed,
  notificationsConfigFailed,
  notificationsConfigLoaded,
  notificationsSynced,
  notificationsSyncFailed,
  type removeDevice,
  type removeNotification,
  type saveNotification,
  selectNotifications,
  type syncNotifications,
  type toggleNotifications,
} from './notificationsSlice'

function* userToken() {
  return (yield* select(selectUser)).token
}

function* registerDevice() {
  const { enabled } = yield* select(selectNotifications)
  const token = yield* userToken()
  try {
    if (enabled) yield* call(requests.addDevice, token)
  } catch {
    // The next sign-in tries again.
  }
}

/**
 * Does nothing before the first ADD_DEVICE, without a user or while alerts are switched off, so a
 * sync never registers a device that the user has not let in.
 */
function* renewDevice() {
  const { deviceFirstTime, enabled } = yield* select(selectNotifications)
  const token = yield* userToken()
  try {
    if (enabled && token && !deviceFirstTime) yield* call(requests.renewDevice, token)
  } catch {
    // The next sync tries again.
  }
}

/**
 * The e-mail comes with the action, since the store may no longer hold the user who signed out.
 */
function* unregisterDevice({ email }: ReturnType<typeof removeDevice>) {
  try {
    yield* call(requests.removeDeviceByEmail, email)
  } catch {
    // There is nobody left to tell.
  }
}

// The reducer has turned the switch already.
function* toggleDevice() {
  const { enabled } = yield* select(selectNotifications)
  const token = yield* userToken()
  try {
    if (enabled) yield* call(requests.addDevice, token)
    else yield* call(requests.removeDevice, token)
  } catch {
    // As above.
  }
}

function* clearInbox() {
  const token = yield* userToken()
  try {
    yield* call(requests.clearNotifications, token)
  } catch {
    // The next sync brings the alerts back.
  }
}

function* saveRule({ notification }: ReturnType<typeof saveNotification>) {
  try {
    const rule = yield* call(requests.saveNotification, notification, yield* userToken())
    yield* put(notificationSaved(rule))
    yield* put(setAnalyticsHadFirst('alert_set'))
  } catch (error) {
    // A refusal inside a successful answer lands here as well, because the request throws it with
    // the response attached. Without a response, or with an empty body, the rule ends with
    // noAnswer.
    const { response } = error as { response?: HttpResponse }
    yield* put(notificationSaveFailed(response?.data || noAnswer))
  }
}

function* removeRule({ id }: ReturnType<typeof removeNotification>) {
  try {
    yield* call(requests.removeNotification, id, yield* userToken())
  } catch (error) {
    crashReporter.recordError(error) // the rule comes back when the rules are loaded again
  }
  // Stands after the catch so that isDeleting falls after a failure too.
  yield* put(notificationRemoved(id))
}

function* syncInbox() {
  // A spawned task is detached: a slow push service does not delay the inbox, and a newer sync
  // that cancels this one leaves it running.
  yield* spawn(renewDevice) // nobody waits for it
  try {
    const { email, token } = yield* select(selectUser)
    const answer = yield* call(requests.syncNotifications, token, yield* select(selectLocale))
    // The account can change while the request is under way. The empty answer then only lowers
    // isSyncing and leaves the new owner's inbox alone.
    const isOwn = (yield* select(selectUser)).email === email
    yield* put(notificationsSynced(isOwn ? answer : []))
  } catch {
    yield* put(notificationsSyncFailed())
  }
}

function* loadRules() {
  try {
    const rules = yield* call(requests.getNotifications, yield* userToken(), yield* select(selectLocale))
    yield* put(notificationsConfigLoaded(rules))
  } catch (error) {
    crashReporter.recordError(error)
    yield* put(notificationsConfigFailed())
  }
}

export function* notificationsSaga() {
  yield* takeLatest<ReturnType<typeof addDevice>>('NOTIFICATIONS/ADD_DEVICE', registerDevice)
  yield* takeLatest('NOTIFICATIONS/REMOVE_DEVICE', unregisterDevice)
  yield* takeLatest<ReturnType<typeof toggleNotifications>>('NOTIFICATIONS/TOGGLE', toggleDevice)
  yield* takeLatest<ReturnType<typeof clearNotifications>>('NOTIFICATIONS/CLEAR', clearInbox)
  // Saves and removals each run to their end: two rules removed in quick succession both reach the
  // server, where takeLatest would drop the first one's outcome.
  yield* takeEvery('NOTIFICATIONS/SAVE', saveRule)
  yield* takeEvery('NOTIFICATIONS/DELETE', removeRule)
  // A late answer must not fill the inbox of the next account with the alerts of the last one.
  yield* takeLatest<ReturnType<typeof syncNotifications>>('NOTIFICATIONS/SYNC', syncInbox)
  yield* takeLatest<ReturnType<typeof getNotificationsConfig>>('NOTIFICATIONS/FETCHING_DATA', loadRules)
}
