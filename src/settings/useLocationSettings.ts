/*
 * Handles the switches for position and near-airport notice, keeping the stored values in step
 * with permissions and running tasks. The notice depends on the position: allowing comes first,
 * and withdrawing it stops the notice. Outcomes pass through the store, which is read afresh after
 * waiting.
 */
import { useRef } from 'react'
import {
  addForegroundTask,
  startBackgroundTasks,
  startForegroundTask,
  stopBackgroundTasks,
  stopForegroundTask,
} from '@/alerts/nearAirport'
import { logClick } from '@/core/analytics/logClick'
import { hasLocationPermission, requestAlwaysPermission } from '@/core/permissions'
import { setLocationAllowed, toggleNOTINearAirport } from '@/core/settingsSlice'
import { t } from '@/i18n/i18n'
import { links } from '@/platform/links'
import { dispatch, getState } from '@/store/access'
import { usePopup } from '@/ui/popups/usePopup'
import { isIOS } from '@/ui/screen'

// Two quick presses end here twice: only the first one still finds the other value.
function storeNotice(isOn: boolean) {
  if (getState().settings.showNOTINearAirport !== isOn) dispatch(toggleNOTINearAirport())
}

const logNotice = () => logClick('airport_alert_settings_clicked')

async function turnNoticeOff() {
  // Stopped first, so if this rejects the switch still shows the notice as on.
  await (isIOS ? stopBackgroundTasks() : stopForegroundTask())
  storeNotice(false)
  logNotice()
}

/** The switches for the use of the position and for the notice of a near airport, which needs it. */
export function useLocationSettings() {
  const popup = usePopup()
  const refusals = useRef(0)

  async function allowLocation() {
    // Turns the switch on at once; a refusal below takes it back.
    dispatch(setLocationAllowed(true))
    const isAllowed = await hasLocationPermission(true)
    if (isAllowed) return
    dispatch(setLocationAllowed(false))
    // Only an outright false brings the alert; other falsy answers just switch it off.
    if (isAllowed === false) popup.openPermissionDeniedAlert('location')
  }

  async function changeLocationAllowed(isAllowed: boolean) {
    if (isAllowed) return allowLocation()
    dispatch(setLocationAllowed(false))
    if (getState().settings.showNOTINearAirport) await turnNoticeOff()
  }

  // iOS asks only once: after some refusals the user is told where to change that.
  async function explainRefusal() {
    refusals.current += 1
    // The first two refusals pass silently, the third resets the count and opens the dialog, so
    // the next one comes at the sixth.
    if (refusals.current < 3) return
    refusals.current = 0
    const opensSettings = await popup.openDialog({
      title: t('locationPermission'),
      text: `${t('locationPermissionText')}\n\n${t('locationPermissionChangedInSettings')}`,
      positiveButton: 'Open Settings',
    })
    if (opensSettings) links.openAppSettings().catch(() => undefined)
  }

  async function turnNoticeOnIOS() {
    if (await requestAlwaysPermission()) {
      await startBackgroundTasks()
      storeNotice(true)
    } else {
      await explainRefusal()
    }
    logNotice()
  }

  async function turnNoticeOnAndroid() {
    addForegroundTask()
    // A rejected start counts as false: the notice stays off and no click is logged.
    if (!(await startForegroundTask().catch(() => false))) return
    storeNotice(true)
    logNotice()
  }

  async function changeNOTINearAirport(isOn: boolean) {
    if (!isOn) return turnNoticeOff()
    if (!getState().settings.locationAllowed) {
      if (await popup.openLocationDisabledAlert()) await allowLocation()
      // Ends here even if the position is now allowed; the notice takes another press.
      return
    }
    await allowLocation()
    // allowLocation returns no result, so the store tells whether it succeeded.
    if (!getState().settings.locationAllowed) return
    await (isIOS ? turnNoticeOnIOS() : turnNoticeOnAndroid())
  }

  return { changeLocationAllowed, changeNOTINearAirport }
}
