/*
 * Watches the account in the store and brings squawk alerts, notification settings and the
 * device's registration into line when it changes. A ref holds the last account dealt with, so
 * signing in, signing out and a mere update can be told apart.
 */
import { useRef } from 'react'
import {
  addDevice,
  clearUnreadNotifications,
  getNotificationsConfig,
  removeDevice,
  syncNotifications,
} from '@/alerts/notificationsSlice'
import { useSquawkNotification } from '@/alerts/useSquawkNotification'
import { amplitudeOptOut } from '@/core/analytics/productAnalytics'
import { useDidMountEffect } from '@/core/useDidMountEffect'
import { notifications } from '@/platform/notifications'
import { dispatch, getState } from '@/store/access'
import { useSelector } from '@/store/hooks'

// Keeps alerts and this device's registration in step with the signed-in account.
export function useAccountChanges() {
  const account = useSelector(state => state.user.data)
  const isAsking = useSelector(state => state.user.isFetching)
  const permissions = useSelector(state => state.settings.onboardingPermissions)
  const previous = useRef(account)
  const { sync } = useSquawkNotification()

  useDidMountEffect(() => {
    // The ref stays untouched while a request runs, so the settled account is compared with the
    // one from before it.
    if (isAsking || account === previous.current) return // the answer is the next change
    const { email: previousEmail } = previous.current
    const { enabled } = getState().notifications
    previous.current = account
    if (account.token) sync()
    if (account.email) {
      if (enabled) dispatch(syncNotifications())
      dispatch(getNotificationsConfig()) // the rules are the account's, whether this device hears of them or not
      // Only a change from no email to an email registers the device; an update of a signed-in
      // account does not repeat it.
      if (enabled && !previousEmail) dispatch(addDevice())
    } else if (enabled && previousEmail) {
      // The current account has no email any more, so the remembered one says whose registration
      // to remove.
      dispatch(removeDevice(previousEmail))
      notifications.removeAllDelivered()
      dispatch(clearUnreadNotifications())
    }
  }, [account, isAsking])

  useDidMountEffect(() => amplitudeOptOut(permissions), [permissions])
}
