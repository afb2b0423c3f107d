import { mmpLogEvent } from './attribution'
import { amplitudeLogEvent } from './productAnalytics'

/** Reports a press, named like "sign_out_clicked", to the services that count them. */
export function logClick(event: string) {
  mmpLogEvent(event)
  amplitudeLogEvent(event)
}
