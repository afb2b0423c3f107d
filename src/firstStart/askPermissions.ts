/*
 * Asks for notifications first and for tracking second, logs the answers and switches analytics
 * and crash reports to match. Errors go to the crash reporter and are not passed on to the caller.
 */
import type { AnalyticsEvent } from '@/core/analytics/attributionEvents'
import { analyticsLogEvent } from '@/core/analyticsParamsSlice'
import type { OnboardingPermission } from '@/core/settingsSlice'
import { analytics } from '@/platform/analytics'
import { crashReporter } from '@/platform/crashReporter'
import { notifications } from '@/platform/notifications'
import { permissions } from '@/platform/permissions'
import { push } from '@/platform/push'
import { dispatch } from '@/store/access'
import { isIOS } from '@/ui/screen'

const log = (event: AnalyticsEvent) => dispatch(analyticsLogEvent(event))

async function reportNotifications() {
  const isAllowed = (await push.authorizationStatus()) >= 2
  log(isAllowed ? 'allow_notifications_clicked' : 'disallow_notifications_clicked')
}

async function askForNotifications() {
  // Android's prompt may stand over the map.
  if (!isIOS) return void notifications.requestPermissions().catch(crashReporter.recordError)
  // Awaited so that the tracking prompt comes after this one. A rejection here skips the report
  // and is caught in askPermissions.
  await push.requestPermission()
  // Not awaited, so it needs its own catch.
  reportNotifications().catch(crashReporter.recordError)
}

/** Only iOS asks. Its older versions have no prompt. */
async function askForTracking() {
  if (!isIOS) return true
  // 'unavailable' counts as allowed, since there is no prompt to refuse.
  const isAllowed = ['authorized', 'unavailable'].includes(await permissions.requestTracking())
  log(isAllowed ? 'follow_other_applications_clicked' : 'not_follow_other_applications_clicked')
  return isAllowed
}

function allowAnalytics(isAllowed: boolean) {
  analytics.setConsentAll(isAllowed)
  analytics.setCollectionEnabled(isAllowed)
  crashReporter.setCollectionEnabled(isAllowed)
}

/** Shows the system's prompts for what the user has kept. One that fails holds up nothing. */
export async function askPermissions(wanted: OnboardingPermission[]) {
  try {
    if (wanted.includes('notifications')) await askForNotifications()
  } catch (error) {
    crashReporter.recordError(error)
  }
  // A separate try, so a failed notification prompt still lets tracking be settled.
  try {
    // Without 'tracking' in the list no prompt appears and collection is switched off. If the
    // prompt throws, allowAnalytics is not reached and the collection settings stay as they were.
    allowAnalytics(wanted.includes('tracking') && (await askForTracking()))
  } catch (error) {
    crashReporter.recordError(error)
  }
}
