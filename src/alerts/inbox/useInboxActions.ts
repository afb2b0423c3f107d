/*
 * Builds the entries of the top bar as plain data: a menu to manage, switch and clear alerts, and
 * a button to create one. They are made anew at each render, so the label and icon of the switch
 * follow isEnabled.
 */
import { useContext } from 'react'
import { maxRules } from '@/alerts/alertRule'
import { clearNotifications, toggleNotifications } from '@/alerts/notificationsSlice'
import { navigate } from '@/core/navigation'
import { t } from '@/i18n/i18n'
import { dispatch, getState } from '@/store/access'
import {
  Add,
  Delete,
  MoreVertical,
  NotificationsEdit,
  NotificationsOff,
  NotificationsOn,
} from '@/ui/icons/icons'
import { ActionSheetContext } from '@/ui/menus/ActionSheetProvider'
import { usePopup } from '@/ui/popups/usePopup'

/** The buttons in the top bar of the inbox. */
export function useInboxActions(isEnabled: boolean) {
  const { openActionSheet } = useContext(ActionSheetContext)
  const popup = usePopup()

  const askToClear = () =>
    openActionSheet('single', {
      title: t('clearAlerts'),
      description: t('clearAlertsConfirm'),
      actionLabel: 'clearAllAlerts',
      actionStyle: 'danger',
      // The sheet reports the user's choice as an action, and any other than positive leaves the
      // alerts alone.
      onAction: ({ action }) => action === 'positive' && dispatch(clearNotifications()),
    })

  function create() {
    // The rules are counted at the moment of the press, not at render. Once there are maxRules of
    // them, a popup opens instead of the page.
    if (getState().notifications.config.length < maxRules) navigate('CreateAlertPage')
    else popup.openAlert({ title: t('maxAlertsReached') })
  }

  const menu = [
    {
      action: 'manage-alerts',
      label: t('manage'),
      icon: NotificationsEdit,
      onPress: () => navigate('ManageAlertsPage'),
    },
    {
      action: 'enable-alerts',
      label: t(isEnabled ? 'disableAlerts' : 'enableAlerts'),
      icon: isEnabled ? NotificationsOff : NotificationsOn,
      // The action does not say on or off, so isEnabled affects only the label and icon.
      onPress: () => dispatch(toggleNotifications()),
    },
    {
      action: 'clear-alerts',
      label: t('clearInbox'),
      icon: Delete,
      color: 'red' as const,
      onPress: askToClear,
    },
  ]
  return [
    { action: 'more-options', label: t('more'), icon: MoreVertical, actions: menu },
    { action: 'add', label: t('createNewAlert'), icon: Add, color: 'primary' as const, onPress: create },
  ]
}
