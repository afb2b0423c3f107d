/*
 * Runs the app's start once the stored state is available. The first page is chosen and shown
 * before the remaining setup, and work that can wait is put on timers. Device settings, analytics,
 * link sources and the session report then run one by one, each shielded so that a fault in one
 * does not stop the next. The function returned closes the link sources and shuts down remote
 * config and analytics.
 */
import { addForegroundTask, startBackgroundTasks, startForegroundTask } from '@/alerts/nearAirport'
import { NotificationHandler } from '@/alerts/notificationHandler'
import { initAirlines } from '@/api/reference/airlines'
import { firebaseRemoteConfigInit, firebaseRemoteConfigUnsubscribe } from '@/api/remoteConfig/remoteConfig'
import { dynamicOpen } from '@/app/links/dynamicOpen'
import { isFullScreen } from '@/app/pages'
import { mmp, mmpComponentWillUnmount } from '@/core/analytics/attribution'
import {
  amplitude,
  amplitudeComponentWillUnmount,
  amplitudeUserProperties,
} from '@/core/analytics/productAnalytics'
import { focusMap, getCurrentRouteName } from '@/core/navigation'
import { setDefaultUnits } from '@/core/settingsSlice'
import { fetchNearbyAirports, getAccountStatus, setUUID } from '@/core/userSlice'
import { showFirstPicture } from '@/loading/firstPicture'
import { crashReporter } from '@/platform/crashReporter'
import { device } from '@/platform/device'
import { ids } from '@/platform/ids'
import { screen } from '@/platform/screen'
import { dispatch, getState } from '@/store/access'
import { loadParts } from '@/ui/frames/lazyPart'
import { isIOS, isModeSplitView } from '@/ui/screen'
import { chooseFirstPage, type FirstPage, isFirstRun } from './firstPage'
import { openLinkSources } from './linkSources'
import { reportSession } from './session'

function openTappedNotifications() {
  NotificationHandler.attachNotification(notification => {
    // The pages of the first run stay until they are answered.
    if (getCurrentRouteName() === 'Map' || isFirstRun(getState().settings))
      return dynamicOpen({ notification })
    // Returns to the map first; the timer opens the target only after this call has finished.
    focusMap()
    setTimeout(() => dynamicOpen({ notification }), 1)
  })
}

function applyDeviceSettings() {
  const { keepAwake, showStatusBar, showNOTINearAirport } = getState().settings
  if (keepAwake) screen.keepAwake(true)
  if (!isIOS) screen.setStatusBarHidden(!showStatusBar)
  if (!showNOTINearAirport) return
  if (isIOS) {
    startBackgroundTasks().catch(() => undefined)
  } else {
    addForegroundTask()
    startForegroundTask().catch(() => undefined)
  }
}

function startAnalytics() {
  // The services below need a uuid, so a missing one is made first. State is read again afterwards
  // because an earlier snapshot would not contain it.
  if (!getState().user.uuid) dispatch(setUUID(ids.timeBased()))
  const { user, settings } = getState()
  amplitude(user.uuid)
  mmp(user.uuid)
  if (user.uuid) crashReporter.setUserId(user.uuid)
  if (user.data.uuid) amplitudeUserProperties(user, settings)
}

// A fault in one step must not keep the app from starting.
function attempt<Result>(step: () => Result): Result | undefined {
  try {
    // Catches only what is thrown while the step runs. A rejected promise would slip past, which
    // is why the tasks in applyDeviceSettings catch their own.
    return step()
  } catch (error) {
    crashReporter.recordError(error)
    return undefined
  }
}

// Runs once, after the stored state is back. `showFirstPage` draws the app.
export function startUp(showFirstPage: (page: FirstPage) => void) {
  setTimeout(firebaseRemoteConfigInit, 10)
  openTappedNotifications()

  // One snapshot serves both the choice of page and the check for default units below, so changes
  // made once the page shows do not affect them.
  const { settings } = getState()
  const firstPage = chooseFirstPage(settings)
  showFirstPage(firstPage)
  // The map screen hides the splash screen itself when it shows from the start.
  const showsMap = firstPage === 'Empty' || (isModeSplitView() > 0 && !isFullScreen(firstPage))
  // In split view FlightFeed leaves the map visible, while OnboardingWelcome covers it. Without
  // split view only 'Empty' shows the map. Where it is covered, the splash screen and the first
  // picture are dealt with here.
  if (!showsMap) {
    setTimeout(screen.hideSplash, 500)
    showFirstPicture()
    loadParts() // while the user reads
  }

  if (settings.firstTimeOpen) dispatch(setDefaultUnits(device.countryCode))
  // Timers fire only after this function has returned, so the account request comes after
  // startAnalytics has had its turn to set a uuid.
  setTimeout(() => dispatch(getAccountStatus()), 50)
  setTimeout(() => initAirlines().catch(() => undefined), 1000)
  setTimeout(() => dispatch(fetchNearbyAirports()), 6000)
  attempt(applyDeviceSettings)
  // Comes before reportSession, so the analytics services have been given the uuid when the
  // session events go out.
  attempt(startAnalytics)
  const closeLinkSources = attempt(openLinkSources)
  attempt(reportSession)

  return () => {
    // Undefined if opening the sources threw, as attempt then returns nothing.
    closeLinkSources?.()
    firebaseRemoteConfigUnsubscribe()
    mmpComponentWillUnmount()
    amplitudeComponentWillUnmount()
  }
}
