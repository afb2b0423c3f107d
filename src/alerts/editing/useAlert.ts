import { useEffect, useState } from 'react'
import { type AlertEventKey, EVENTS } from '@/alerts/alertEvents'
import { FILTERS, filterCode, filterKeys } from '@/alerts/alertFilters'
import { toNotificationModel } from '@/alerts/alertRule'
import type { AlertFilterKey, AlertFilters, NotificationConfig } from '@/alerts/alertTypes'
import {
  refusalText,
  removeNotification,
  saveNotification,
  selectNotifications,
} from '@/alerts/notificationsSlice'
import { AppError } from '@/core/AppError'
import { t } from '@/i18n/i18n'
import { connectionProblem } from '@/loading/connection'
import { getState } from '@/store/access'
import { perform } from '@/store/effects'
import { useSelector } from '@/store/hooks'
import { useSnackbar } from '@/ui/popups/SnackbarProvider'

type EditedRule = Omit<NotificationConfig, 'id'> & { id?: NotificationConfig['id'] }

const noEvent = { enabled: false, parameters: {} }
const newRule: EditedRule = {
  filters: {},
  events: Object.fromEntries(
    (Object.keys(EVENTS) as AlertEventKey[]).map(key => [key, noEvent]),
  ) as EditedRule['events'],
  sendEmail: false,
  singleUse: false,
}

/** A new rule, or the one with the id, while it is edited. */
export function useAlert(alertId?: string | number) {
  const stored = useSelector(state => selectNotifications(state).config.find(({ id }) => id === alertId))
  // The list of rules is loaded anew at times, and a removed rule leaves it at once: neither touches what was typed.
  const [edited, setEdited] = useState(alertId === undefined ? newRule : stored)
  if (!edited && stored) setEdited(stored)
  const [work, setWork] = useState<'saving' | 'deleting'>()
  const snackbar = useSnackbar()

  const rule = edited ?? newRule
  const set = filterKeys.filter(key => filterCode(rule.filters, key))
  const tooBroad = set.length === 1 && !!FILTERS[set[0]!].broad
  useEffect(() => {
    if (tooBroad) snackbar.show({ text: t('alertToBroad'), closable: true })
  }, [tooBroad, snackbar])

  const change = (fields: Partial<EditedRule>) => setEdited({ ...rule, ...fields })

  return {
    ...rule,
    isKnown: !!edited,
    isFiltered: set.length > 0,
    isSaving: work === 'saving',
    isBusy: !!work,
    change,
    setFilter: <Key extends AlertFilterKey>(key: Key, value: AlertFilters[Key]) =>
      change({ filters: { ...rule.filters, [key]: value } }),

    /** Answers whether the server has taken the rule; if not, the user is told why. */
    async save() {
      setWork('saving')
      snackbar.close() // the result of the last try would take its remaining time from that of this one
      await perform(saveNotification(toNotificationModel(rule)))
      const { editingError } = selectNotifications(getState())
      if (editingError) {
        const { message } = new AppError(refusalText(editingError), t(await connectionProblem()))
        snackbar.show({ text: message, closable: true, timeout: true })
      }
      setWork(undefined)
      return !editingError
    },
    async remove() {
      if (!rule.id) return
      setWork('deleting')
      await perform(removeNotification(rule.id))
    },
  }
}
export type EditedAlert = ReturnType<typeof useAlert>
