/*
 * Turns a press into the creation or removal of a single-use rule for the landing of one flight.
 * `toggle` turns away presses that cannot be served, `change` makes sure of a current list and
 * looks in it for the flight's rule, and `create` or `remove` sends the request and tells the
 * outcome in the snackbar. The rules live in the store and are read anew after each awaited step,
 * since values from the render would be out of date by then.
 */
import { useRef } from 'react'
import type { FlightRecord } from '@/api/parsers/flightRecord'
import { AppError } from '@/core/AppError'
import { selectIsSignedIn } from '@/core/userSlice'
import { useFlightNumber } from '@/core/useUnits'
import { type TextKey, t } from '@/i18n/i18n'
import { getState } from '@/store/access'
import { perform } from '@/store/effects'
import { useSnackbar } from '@/ui/popups/SnackbarProvider'
import { usePopup } from '@/ui/popups/usePopup'
import { filterCode } from './alertFilters'
import { maxRules } from './alertRule'
import type { NotificationConfig } from './alertTypes'
import {
  getNotificationsConfig,
  refusalText,
  removeNotification,
  saveNotification,
  selectNotifications,
} from './notificationsSlice'

/**
 * A function and not a value, so that each call sees the state of that moment.
 */
const rules = () => selectNotifications(getState())
const loadRules = () => perform(getNotificationsConfig())

/** Sets or removes the one-time alert for the landing of a flight. */
export function useLandingAlert(flight: FlightRecord | undefined) {
  const { flightNumber, primary, secondary } = useFlightNumber(flight)
  const registration = flight?.aircraft.registration
  const popup = usePopup()
  const snackbar = useSnackbar()
  // A ref changes at once, without a render, so a second quick press already finds it set.
  const isBusy = useRef(false)

  // Either code is enough: for a flight with the numbers TP1 and TAP1, a rule for TAP1 matches
  // even if its aircraft is another. The checks for a filled code matter, because otherwise a rule
  // without an aircraft could match a flight without a registration.
  const isLandingAlert = ({ events, filters, singleUse }: NotificationConfig) => {
    const number = filterCode(filters, 'flightNumber')
    const aircraft = filterCode(filters, 'registration')
    const isOfFlight =
      (!!number && [primary, secondary].includes(number)) || (!!aircraft && aircraft === registration)
    return singleUse && events.LANDED.enabled && isOfFlight
  }

  const showProgress = (key: TextKey) => snackbar.show({ text: t(key, { flightNumber }), loading: true })
  const showSuccess = (key: TextKey) =>
    snackbar.update({ text: t(key, { flightNumber }), loading: false, checked: true, timeout: 3000 })
  const showError = (cause?: unknown) =>
    snackbar.show({ text: new AppError(cause).message, closable: true, timeout: true })

  async function create() {
    showProgress('creatingLandingAlert')
    await perform(
      saveNotification({
        sendEmail: true,
        singleUse: true,
        eventTypes: ['LANDED'],
        flightNumber: primary,
        registration,
      }),
    )
    // A refusal is read from the store, where `editingError` holds it, and not caught here.
    const { editingError } = rules()
    if (editingError) return showError(refusalText(editingError))
    showSuccess('landingAlertCreated')
    // Success is told before this reload, but `toggle` stays busy until the reload has ended.
    await loadRules()
  }

  async function remove({ id }: NotificationConfig) {
    showProgress('removingLandingAlert')
    await perform(removeNotification(id))
    // Only the new list tells whether the rule is gone.
    await loadRules()
    // A failed reload counts as an error too, since an old list proves nothing about the rule.
    const { config, error } = rules()
    if (error || config.some(rule => rule.id === id)) showError()
    else showSuccess('landingAlertRemoved')
  }

  async function change() {
    // The rules are kept in step only while alerts are on.
    const { enabled, isFetching, error } = rules()
    if (!enabled || isFetching || error) await loadRules()
    const { config } = rules()
    // The search comes before the limit, so an alert can still be removed when the list is full.
    // The limit counts rules of every kind, not just landing alerts.
    const existing = config.find(isLandingAlert)
    if (existing) await remove(existing)
    else if (config.length < maxRules) await create()
    else popup.openAlert({ title: t('Notifications'), text: t('maxAlertsReached') })
  }

  return {
    async toggle() {
      if (!flight || isBusy.current) return
      if (flight.isBlocked) {
        // Nobody is told where it lands.
        snackbar.show({ text: t('actionsUnavailableForBlockedRegistrations'), timeout: 1500 })
        return
      }
      if (!selectIsSignedIn(getState())) {
        popup.openAlert({ title: t('alerts'), text: t('signInAccessFeature'), buttonText: t('ok') })
        return
      }
      // Set only after the checks above, so their early returns leave the next press free.
      isBusy.current = true
      await change()
      isBusy.current = false
    },
  }
}
