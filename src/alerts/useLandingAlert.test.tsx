/*
 * Runs the landing alert hook against a real store and the notifications saga, with only the
 * request module mocked. The mocked requests share the list `rules`, which plays the server:
 * saving appends to it, removing filters it and reading returns it. Each test opens the hook,
 * presses `toggle` within `act`, and then looks at the snackbar text or at the rules beyond the
 * two that are there from the start.
 */
import { act, renderHook, screen } from '@testing-library/react'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { applyMiddleware, combineReducers, legacy_createStore as createStore } from 'redux'
import createSagaMiddleware from 'redux-saga'
import type { FlightRecord } from '@/api/parsers/flightRecord'
import type { NotificationModel } from '@/contract/alerts'
import { settings } from '@/core/settingsSlice'
import { accountStatusLoaded, user } from '@/core/userSlice'
import { bindStore, dispatch } from '@/store/access'
import '@/ui/theme/register'
import { SnackbarProvider } from '@/ui/popups/SnackbarProvider'
import { parseNotificationConfig } from './alertRule'
import * as requests from './notificationsRequest'
import { notificationsSaga } from './notificationsSaga'
import { getNotificationsConfig, notifications } from './notificationsSlice'
import { useLandingAlert } from './useLandingAlert'

jest.mock('./notificationsRequest')
const server = jest.mocked(requests)

/**
 * The cast allows a partial record. Both codes and the registration are given because a rule may
 * name the flight by any of the three.
 */
const flight = {
  aircraft: { registration: 'CS-TNX' },
  callsign: 'TAP1',
  flightNumber: { iata: 'TP1', icao: 'TAP1' },
} as FlightRecord

/**
 * Turns the model that the hook saves into the answer of a server, with `singleUse` as 1 or 0.
 * `sendEmail` is picked out only to keep it from ending up among the filters.
 */
const rule = (id: string, { eventTypes, singleUse, sendEmail, ...filters }: Partial<NotificationModel>) =>
  parseNotificationConfig({
    tokenId: id,
    notificationSettings: { eventTypes, ...filters },
    singleUse: singleUse ? 1 : 0,
  })
/**
 * Neither rule may pass for the flight's own: the first has the right aircraft but is not for
 * single use, the second is for single use but names another aircraft. Were one of them matched, a
 * press would remove it instead of creating an alert.
 */
const otherRules = [
  rule('every landing', { eventTypes: ['LANDED'], registration: 'CS-TNX' }),
  rule('another aircraft', { eventTypes: ['LANDED'], registration: 'CS-TUA', singleUse: true }),
]

let rules: ReturnType<typeof rule>[]
beforeEach(() => {
  // A copy, since one test pushes onto `rules`, which would otherwise leak into `otherRules` and
  // so into later tests.
  rules = [...otherRules]
  // The function reads the variable when it is called, so it also returns lists that were assigned
  // after this line.
  server.getNotifications.mockImplementation(async () => rules)
  server.saveNotification.mockImplementation(async model => {
    const saved = rule('new', model)
    rules = [...rules, saved]
    return saved
  })
  server.removeNotification.mockImplementation(async id => {
    rules = rules.filter(each => each.id !== id)
  })
})

const reducer = combineReducers({ notifications, settings, user })
/**
 * Builds a fresh store for each call. The saga can run only after `createStore` has mounted its
 * middleware, and the store must be bound because the hook reads it through `getState`, outside
 * React. The account is loaded last, as `toggle` stops at a popup for anybody who is not signed
 * in.
 */
function open(shown?: FlightRecord) {
  const effects = createSagaMiddleware()
  const store = createStore(reducer as never, applyMiddleware(effects))
  bindStore(store as never)
  effects.run(notificationsSaga)
  store.dispatch(accountStatusLoaded({ email: 'ana@tovren.test', token: 't' }))
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <SnackbarProvider>{children}</SnackbarProvider>
    </Provider>
  )
  return renderHook(useLandingAlert, { wrapper, initialProps: shown })
}
/**
 * New rules are appended, so whatever follows the first two is what the test or the hook has
 * added.
 */
const ids = () => rules.map(({ id }) => id).slice(otherRules.length)

test('a press sets the alert of a flight that came after the screen, the next one removes it', async () => {
  // Opens without a flight and gets one with the next render, so the hook must not hold on to its
  // first argument.
  const { result, rerender } = open()
  rerender(flight)
  await act(() => result.current.toggle())
  await screen.findByText('Landing alert created for flight TP1.')
  expect(ids()).toEqual(['new'])
  await act(() => result.current.toggle())
  await screen.findByText('Landing alert removed for flight TP1.')
  expect(ids()).toEqual([])
})

test.each([
  ['its aircraft', { registration: 'CS-TNX' }],
  ['its other number', { flightNumber: 'TAP1' }],
])("an alert that was set for %s is the flight's own", async (_, filter) => {
  // With `TP1` as the number shown, the second case matches only through the ICAO form `TAP1`.
  rules.push(rule('old', { eventTypes: ['LANDED'], singleUse: true, ...filter }))
  const { result } = open(flight)
  // Not awaited, so the press may come while the list is still on its way.
  dispatch(getNotificationsConfig())
  await act(() => result.current.toggle())
  expect(ids()).toEqual([])
})

test('a blocked flight gets no alert, which could never come', async () => {
  const { result } = open({ ...flight, isBlocked: true })
  await act(() => result.current.toggle())
  expect(await screen.findByText(/^Actions are unavailable/)).toBeTruthy()
  expect(ids()).toEqual([])
})

// The reason may be the whole body or the `message` of a record; either way the user must read the
// same words.
test.each(['Too many rules.', { status: 'error', message: 'Too many rules.' }])(
  'what the server refuses is told',
  async data => {
    // Holds until `beforeEach` sets the working implementation again.
    server.saveNotification.mockRejectedValue({ response: { data } })
    const { result } = open(flight)
    await act(() => result.current.toggle())
    expect(await screen.findByText('Too many rules.')).toBeTruthy()
  },
)
