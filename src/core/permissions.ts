import { t } from '@/i18n/i18n'
import { device } from '@/platform/device'
import { dialogs } from '@/platform/dialogs'
import { links } from '@/platform/links'
import { permissions } from '@/platform/permissions'
import { appInfo } from './appInfo'

const openSettings = () => links.openAppSettings().catch(() => dialogs.alert('Unable to open settings'))

const askToSwitchLocationOn = () =>
  dialogs.alert(`Turn on Location Services to allow "${appInfo.name}" to determine your location.`, '', [
    { text: t('goToSettings'), onPress: openSettings },
    { text: "Don't Use Location" },
  ])

async function hasLocationPermissionIOS() {
  const answer = await permissions.requestLocation('whenInUse')
  if (answer === 'denied') dialogs.alert(t('locationPermissionDenied'))
  if (answer === 'disabled') askToSwitchLocationOn()
  return answer === 'granted'
}

/**
 * Whether the app may read the position while in use; asks when needed. Undefined where nobody answered.
 * `silent` spares Android's notices.
 */
export async function hasLocationPermission(silent = false) {
  if (device.os === 'ios') return hasLocationPermissionIOS()
  if (device.apiLevel < 23 || (await permissions.hasPosition())) return true

  const answer = await permissions.requestPosition()
  if (answer === 'unanswered') return undefined
  if (answer === 'granted') return true
  if (!silent)
    dialogs.toast(
      t(answer === 'denied' ? 'locationPermissionDeniedByUser' : 'locationPermissionRevokedByUser'),
    )
  return false
}

/** The near-airport check reads the position in the background, for which only iOS asks apart. */
export async function requestAlwaysPermission() {
  if (device.os !== 'ios') return
  const answer = await permissions.requestLocation('always')
  if (answer === 'disabled') askToSwitchLocationOn()
  return answer === 'granted'
}

/** Whether the ongoing notices of followed flights may show; only Android has them. */
export async function hasNotificationPermission() {
  if (device.os === 'ios') return false
  if (device.apiLevel < 33 || (await permissions.hasPostNotifications())) return true
  return (await permissions.requestPostNotifications()) === 'granted'
}
