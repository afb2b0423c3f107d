/*
 * Turns two kinds of store actions into events for three analytics services. A first moment is
 * looked up in the store, sent, and only then marked by another action, which the reducer records.
 * Ordinary events go out each time, with their values as text. Both handlers swallow errors, so a
 * failing service does not stop the saga.
 */
import { put, select } from 'typed-redux-saga'
import { analytics } from '@/platform/analytics'
import { takeLatest } from '@/store/effects'
import { mmpLogEvent } from './analytics/attribution'
import type { AnalyticsEvent } from './analytics/attributionEvents'
import { amplitudeLogEvent } from './analytics/productAnalytics'
import {
  type analyticsLogEvent,
  firstMomentReported,
  getHadFirst,
  SET_ANALYTICS_HAD_FIRST,
  type setAnalyticsHadFirst,
} from './analyticsParamsSlice'

/**
 * Only null and undefined become "unknown"; 0, false and empty text keep their own form, so 0
 * gives "0".
 */
const asText = (value: unknown) => String(value ?? 'unknown')

/**
 * Nothing is caught here: an error skips the services that follow and reaches the caller, which
 * reportFirst relies on to leave a moment unmarked.
 */
function logEverywhere(event: AnalyticsEvent, params?: Record<string, string>) {
  analytics.logEvent(event, params)
  amplitudeLogEvent(event, params)
  mmpLogEvent(event, params)
}

function* reportFirst({ first, analyticsParams }: ReturnType<typeof setAnalyticsHadFirst>) {
  try {
    const hadFirst = yield* select(getHadFirst)
    // The own-key check drops names that the slice does not list, inherited ones such as toString
    // included.
    if (!Object.hasOwn(hadFirst, first) || hadFirst[first]) return

    let params: Record<string, string> | undefined
    // Only a successful search carries parameters; for the other moments they are ignored even
    // when given.
    if (first === 'successful_search' && analyticsParams) {
      const { type, screen } = analyticsParams as { type?: string; screen?: { action?: string } | string }
      // The quick search hands over the menu entry that the user chose.
      params = {
        item_type: asText(type),
        screen: asText(typeof screen === 'object' ? screen?.action : screen),
      }
    }
    logEverywhere(`first_${first}`, params)
    // Marking comes after sending, so an error above skips it.
    yield* put(firstMomentReported(first))
  } catch {
    // Not marked as reported: it is tried again when the moment comes again.
  }
}

function logEvent({ event, analyticsParams }: ReturnType<typeof analyticsLogEvent>) {
  // Without parameters this stays undefined and does not become an empty record.
  const params =
    analyticsParams &&
    Object.fromEntries(Object.entries(analyticsParams).map(([key, value]) => [key, asText(value)]))
  try {
    logEverywhere(event, params)
  } catch {
    // Analytics never disturb the app.
  }
}

export function* analyticsParamsSaga() {
  yield* takeLatest(SET_ANALYTICS_HAD_FIRST, reportFirst)
  yield* takeLatest('ANALYTICS/ANALYTICS_LOG_EVENT', logEvent)
}
