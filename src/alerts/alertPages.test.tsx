/*
 * Drives the pages for creating and editing an alert and the alerts inbox on a real store, while
 * the requests, the navigation module and the focus hook are replaced. `open` builds a fresh
 * store, gives it an account with a token, loads the rules and renders the page, so an answer that
 * this first load should meet has to be set before `open` is called. The tests then press switches
 * and buttons by role and accessible name, and check what the page shows and what reached the
 * mocked requests or navigation.
 */
import type { NotificationToken } from '@/contract/alerts'
import '@/ui/theme/register'
import { act, fireEvent, render, screen } from '@testing-library/react'
import type { ReactElement } from 'react'
import { Provider } from 'react-redux'
import { makeStore } from '@/app/store'
import { closePage, navigate } from '@/core/navigation'
import { accountStatusLoaded } from '@/core/userSlice'
import { bindStore, dispatch } from '@/store/access'
import { SnackbarProvider } from '@/ui/popups/SnackbarProvider'
import { AlertsInboxPage } from './AlertsInboxPage'
import { parseNotificationConfig } from './alertRule'
import { CreateAlertPage } from './CreateAlertPage'
import { EditAlertPage } from './EditAlertPage'
import * as requests from './notificationsRequest'
import { getNotificationsConfig, processNotifications } from './notificationsSlice'

jest.mock('./notificationsRequest')
jest.mock('@/core/navigation')
// The rest of the library stays real. The focus hook does nothing, because it needs a navigator
// around the page and the tests render the page without one.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: () => {},
}))
const server = jest.mocked(requests)

/**
 * "UPDATED" together with 30 minutes is parsed as an enabled MINUTES_TO. The form has no switch
 * for that event, so this rule shows whether saving keeps what the user cannot see.
 */
const saved: NotificationToken['notificationSettings'] = {
  eventTypes: ['LANDED', 'UPDATED'],
  airline: 'BAW', // without its record
  minutesToDestination: 30,
}
const rule = parseNotificationConfig({ tokenId: 'r-1', notificationSettings: saved })

async function open(page: ReactElement) {
  const { store } = makeStore()
  // The `dispatch` of these tests and the `getState` in `useAlert` go through the bound store, so
  // it has to be the same one that the Provider gets.
  bindStore(store)
  store.dispatch(accountStatusLoaded({ email: 'ana@tovren.test', token: 't' }))
  await act(async () => store.dispatch(getNotificationsConfig()))
  render(
    <Provider store={store}>
      <SnackbarProvider>{page}</SnackbarProvider>
    </Provider>,
  )
  // Lets promises that the first render started settle before a test looks at the page.
  await act(async () => {})
}
const press = (name: string, role = 'button') =>
  act(async () => fireEvent.click(screen.getByRole(role, { name })))
const isOn = (name: string) => screen.getByRole('switch', { name }).getAttribute('aria-checked')

beforeEach(() => {
  // Set again for each test, because `mockRejectedValue` in a test replaces the answer for all
  // later calls and not just for one.
  server.getNotifications.mockResolvedValue([rule])
  server.syncNotifications.mockResolvedValue([[], []])
})

test('what was edited outlives a reload of the rules and a lost answer, and is saved with all that the rule held', async () => {
  const route = { key: 'rule', name: 'EditAlertPage', params: { alertId: 'r-1' } } as const
  await open(<EditAlertPage route={route} />)
  await press('Takes off', 'switch')
  // From here on every load of the rules fails. The switch must stay on regardless, since
  // `useAlert` edits its own copy and not the rule in the store.
  server.getNotifications.mockRejectedValue(new Error())
  await act(async () => dispatch(getNotificationsConfig()))

  server.saveNotification.mockRejectedValueOnce(new Error())
  await press('Save changes')
  // Either text will do: which one is shown depends on what `connectionProblem` finds.
  expect(await screen.findByText(/problem connecting|No Internet/)).toBeTruthy()
  expect([isOn('Takes off'), isOn('Lands'), isOn('Diverts')]).toEqual(['true', 'true', 'false'])

  server.saveNotification.mockResolvedValueOnce(rule)
  await press('Save changes')
  const flags = { id: 'r-1', sendEmail: false, singleUse: false }
  // TAKEOFF comes first although it was chosen last, because the model lists events in the order
  // of EVENTS.
  expect(server.saveNotification.mock.lastCall![0]).toEqual({
    ...saved,
    ...flags,
    eventTypes: ['TAKEOFF', 'LANDED', 'UPDATED'],
  })
  expect(closePage).toHaveBeenCalledWith('rule')
})

test('events wait for a filter, and a filter shuts those that it cannot be combined with', async () => {
  await open(<CreateAlertPage route={{ key: 'new', name: 'CreateAlertPage', params: undefined }} />)
  // An enabled button has no `aria-disabled` at all, hence null and not "false" below.
  const isDisabled = (name: RegExp) => screen.getByRole('button', { name }).getAttribute('aria-disabled')
  expect(isDisabled(/^create alert/i)).toBe('true')
  fireEvent.change(screen.getByRole('textbox'), { target: { value: 'TP1354' } })
  // The flight number opens the create button and shuts the airline, while the aircraft type can
  // still be combined with it.
  expect([/^create alert/i, /^airline/i, /^aircraft type/i].map(isDisabled)).toEqual([null, 'true', null])

  await press('7600', 'switch')
  await press('7500', 'switch')
  server.saveNotification.mockResolvedValueOnce(rule)
  await press('Create Alert')
  // The codes keep the order in which they were pressed: 7600 starts the list and 7500 is
  // appended.
  expect(server.saveNotification.mock.lastCall![0]).toMatchObject({
    eventTypes: ['SQUAWK_CHANGED'],
    flightNumber: 'TP1354',
    squawkCodes: [7600, 7500],
  })
})

test('an inbox without an answer says so, and what arrives opens its flight', async () => {
  server.getNotifications.mockRejectedValue(new Error())
  // Fails for a single call; later ones get the empty answer from `beforeEach`.
  server.syncNotifications.mockRejectedValueOnce(new Error())
  await open(<AlertsInboxPage />)
  expect(screen.getByText(/problem connecting/)).toBeTruthy()
  // A load that failed must not be mistaken for an account without rules.
  expect(screen.queryByText(/haven't set up/)).toBeNull()

  server.getNotifications.mockResolvedValue([])
  await press('Try again')
  expect(screen.getByText(/haven't set up/)).toBeTruthy()

  const flight = { event_target: 'FLIGHT_NUMBER', fnic: 'TAP1354', fnia: 'TP1354', fid: '7' } as const
  await act(async () =>
    dispatch(processNotifications({ msgId: '1', title: 'It has landed', event_type: 'LANDED', ...flight })),
  )
  fireEvent.click(screen.getByRole('button', { name: /It has landed/ }))
  // The page is opened with the `fnic` of the message, TAP1354, and not with its `fnia`, TP1354.
  expect(navigate).toHaveBeenCalledWith('NewFlightPage', { flightNumber: 'TAP1354', fid: '7' })
})
