/*
 * Drives the switch for emergency squawk alerts. The settings in the store hold whether it is on
 * and the id of the subscription; `sync` refreshes them from the server, while `enable` and
 * `disable` send a change and then store its result. While a change is pending, `wanted` shows the
 * position the user chose, and afterwards the stored setting shows again.
 */
import { useState } from 'react'
import type { SquawkSubscription } from '@/contract/alerts'
import { navigate } from '@/core/navigation'
import { setSquawkNotification } from '@/core/settingsSlice'
import { selectIsSignedIn, selectUser } from '@/core/userSlice'
import { t } from '@/i18n/i18n'
import { crashReporter } from '@/platform/crashReporter'
import { notifications } from '@/platform/notifications'
import { dispatch, getState } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { usePopup } from '@/ui/popups/usePopup'
import { getSquawkAlerts, removeNotification, saveSquawkAlerts } from './notificationsRequest'

const userToken = () => selectUser(getState()).token

/** Keeps what the server answered the user of the token, who may have signed out meanwhile. */
function store({ tokenId, active }: SquawkSubscription, token: string | undefined) {
  // On needs both an id and the active flag: an answer with an id that is not active is stored as
  // off, but its id is kept.
  if (token === userToken()) dispatch(setSquawkNotification(!!tokenId && !!active, tokenId ?? null))
}

/**
 * Gives the id only while the switch is on, so an id kept from an inactive subscription neither
 * stops `enable` nor gets removed by `disable`.
 */
const subscription = () => {
  const { squawkNotification, squawkNotificationToken } = getState().settings
  return squawkNotification ? squawkNotificationToken : null
}

// After a failed read both settings stay, since the server may go on pushing.
async function sync() {
  const token = userToken()
  const answer = await getSquawkAlerts(token).catch(() => undefined)
  if (answer) store(answer, token)
}

/** The subscription to the emergency squawks of the whole world. */
export function useSquawkNotification() {
  const isActive = useSelector(state => state.settings.squawkNotification)
  const [wanted, setWanted] = useState<boolean>() // until the server has answered
  const popup = usePopup()

  async function enable() {
    if (!selectIsSignedIn(getState())) {
      const title = t('squawkNotification')
      const text = t('signInAccessFeature')
      if (await popup.openDialog({ title, text, positiveButton: t('SignIn') })) navigate('LoginPage')
      return
    }
    if (subscription()) return
    setWanted(true)
    // Taken before the first wait, so that `store` can tell whether the account has changed since.
    const token = userToken()
    try {
      const { alert } = await notifications.checkPermissions()
      // Without the system's permission nothing is sent, and the switch falls back to off.
      if (alert) store(await saveSquawkAlerts(token), token)
      else popup.openPermissionDeniedAlert('Notifications')
    } catch (error) {
      crashReporter.recordError(error) // the switch goes back
    }
    setWanted(undefined)
  }

  async function disable() {
    const tokenId = subscription()
    if (!tokenId) return
    setWanted(false)
    const token = userToken()
    try {
      await removeNotification(tokenId, token)
      // An empty answer stores off and no id.
      store({}, token)
    } catch (error) {
      crashReporter.recordError(error)
      popup.openAlert({
        title: t('disableEmergencyNotificationError'),
        text: t('disableEmergencyNotificationErrorDescription'),
      })
    }
    // After a failure the stored setting is still on, so the switch returns there.
    setWanted(undefined)
  }

  // `??` lets a `wanted` of false through; with `||` the switch would stay on while it is being
  // turned off.
  return { active: wanted ?? isActive, isProcessing: wanted !== undefined, sync, enable, disable }
}
