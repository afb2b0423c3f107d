import { mmpLogEvent } from './attribution'
import type { AnalyticsEvent } from './attributionEvents'
import { amplitudeLogEvent } from './productAnalytics'

/** Reports a press, named like "sign_out_clicked", to the services that count them. */
export function logClick(event: AnalyticsEvent) {
  mmpLogEvent(event)
  amplitudeLogEvent(event)
}
