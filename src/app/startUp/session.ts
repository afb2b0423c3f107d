/*
 * Reports the opening of the app to the crash reporter and the analytics services, then updates
 * the session data in the store. The figures come from a separate function that takes the time as
 * an argument, so they can be tested without a clock.
 */
import { mmpLogEvent } from '@/core/analytics/attribution'
import { amplitudeLogEvent } from '@/core/analytics/productAnalytics'
import { type AnalyticsParams, sessionIncreaseCounter, sessionSetFirst } from '@/core/analyticsParamsSlice'
import { analytics } from '@/platform/analytics'
import { crashReporter } from '@/platform/crashReporter'
import { dispatch, getState } from '@/store/access'

/**
 * Milliseconds in 24 hours.
 */
const day = 86_400_000

/**
 * Days are full 24-hour spans, not calendar days: 47 hours give '1'. Without an earlier session
 * the answer is '0'.
 */
export function sessionFigures(params: AnalyticsParams, now: number) {
  const { sessionIsFirst, sessionCounter, sessionLastTs } = params
  return {
    is_first_session: String(sessionIsFirst),
    session_number: String(sessionCounter),
    days_since_last_open: String(sessionLastTs ? Math.trunc((now - sessionLastTs) / day) : 0),
  }
}

export function reportSession() {
  const now = Date.now()
  // Read once before the dispatches below, so the figures describe the state as it was stored.
  const { analyticsParams } = getState()
  const figures = sessionFigures(analyticsParams, now)

  crashReporter.setAttributes(figures)
  crashReporter.log('app_mounted')
  analytics.logEvent('app_mounted', figures)
  mmpLogEvent('app_mounted', figures)
  amplitudeLogEvent('app_mounted', figures)

  if (analyticsParams.sessionIsFirst) dispatch(sessionSetFirst(now))
  dispatch(sessionIncreaseCounter(now))
}
