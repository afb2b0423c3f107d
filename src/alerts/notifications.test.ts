/** @jest-environment node */
import { startTestServer, until } from '@server/testClient'
import { applyMiddleware, combineReducers, legacy_createStore as createStore, type Store } from 'redux'
import createSagaMiddleware from 'redux-saga'
import { accountStatusLoaded } from '@/core/userSlice'
import type { RootState } from '@/store/state'

jest.mock('@/platform/device', () => ({
  device: { os: 'android', buildNumber: '1', localeIdentifier: 'en_GB' },
}))
/**
 * Jest moves the jest.mock calls above the other code and lets their factories use outer variables
 * only if the name starts with "mock". The arrow in the factory looks mockToken up when getToken
 * is called, so it may be assigned later than the mock is declared.
 */
const mockToken = jest.fn(async () => 'device+1')
jest.mock('@/platform/push', () => ({ push: { getToken: () => mockToken() } }))
/**
 * Stands in for the device's storage. It is not emptied between tests, so a stored push token
 * outlives the test that registered it.
 */
const mockEntries = new Map<string, string>()
jest.mock('@/platform/storage', () => ({
  storage: {
    getItem: async (key: string) => mockEntries.get(key) ?? null,
    setItem: async (key: string, value: string) => mockEntries.set(key, value),
    removeItem: async (key: string) => mockEntries.delete(key),
  },
}))
jest.mock('@/platform/notifications', () => ({ notifications: { removeAllDelivered() {} } }))

// The app's requests learn the address of the server when they are first loaded.
const load = () => ({
  ...(require('./notificationsSlice') as typeof import('./notificationsSlice')),
  ...(require('./notificationsSaga') as typeof import('./notificationsSaga')),
  ...(require('@/core/userSlice') as typeof import('@/core/userSlice')),
  ...(require('@/core/settingsSlice') as typeof import('@/core/settingsSlice')),
})
let app: ReturnType<typeof load>
let server: Awaited<ReturnType<typeof startTestServer>>
let store: Store<RootState>

// The order matters: the port is known only after the server has started, and the variable has to
// be set before load requires the modules.
beforeAll(async () => {
  server = await startTestServer()
  process.env.EXPO_PUBLIC_SITE = `http://localhost:${server.port}`
  app = load()
})
afterAll(() => server.stop())
beforeEach(async () => {
  await server.post('/__test/reset', {})
  const effects = createSagaMiddleware()
  const { notifications, settings, user } = app
  const reducer = combineReducers({ notifications, settings, user }) as never
  store = createStore(reducer, applyMiddleware(effects)) as never
  // redux-saga refuses to run a saga before its middleware is mounted, so this has to follow
  // createStore.
  effects.run(app.notificationsSaga)
})

const alerts = () => store.getState().notifications
/**
 * Reads the account straight from the server's memory, without a request, so that a test can
 * compare both sides.
 */
const onServer = (email: string) => server.services.accounts.byEmail(email)!

/**
 * Takes a token directly from the account service. The dispatched status also makes this e-mail
 * the owner of the inbox, which empties it for a new account.
 */
function signIn(email: string) {
  const token = server.services.accounts.signIn(onServer(email))
  store.dispatch(accountStatusLoaded({ email, token }))
}
/**
 * The reducer raises isSyncing during the dispatch, so the wait cannot end before the sync has
 * begun. It ends after a failed sync as well.
 */
async function sync() {
  store.dispatch(app.syncNotifications())
  await until(() => !alerts().isSyncing)
}
async function loadRules() {
  store.dispatch(app.getNotificationsConfig())
  await until(() => !alerts().isFetching)
}

test('an alert that comes as a push and with a sync is stored once', async () => {
  signIn('ana@tovren.test')
  const [first] = onServer('ana@tovren.test').inbox
  // The push stores one alert and its id. The sync then finds five unknown ones among the server's
  // six, so unread is 1 + 5 = 6, and the repeated push changes nothing.
  store.dispatch(app.processNotifications(first!))
  await sync()
  store.dispatch(app.processNotifications(first!))
  expect(alerts()).toMatchObject({ unread: 6, stats: { missed: 3, days: 7 } })
  expect(alerts().received).toHaveLength(6)

  store.dispatch(app.clearNotifications())
  expect(alerts()).toMatchObject({ unread: 0, received: [] })
  // The reducer empties the local inbox during the dispatch, but the server's inbox only once the
  // saga's request has arrived.
  await until(() => onServer('ana@tovren.test').inbox.length === 0)
})

test('of the alerts that the server has forgotten only the latest are remembered', async () => {
  signIn('ana@tovren.test')
  await sync()
  // Each push copies the newest alert under an id of its own, which makes 6 + 400 = 406 known ids.
  for (let number = 0; number < 400; number++)
    store.dispatch(app.processNotifications({ ...alerts().received[0]!, msgId: `push-${number}` }))
  // Two syncs are needed. The first keeps the latest 300 ids, push-100 to push-399, and puts the
  // server's six behind them: 306. The second cuts the six oldest of these, and the server's six
  // are already among the rest: 300.
  await sync()
  await sync()
  expect(Object.keys(alerts().receivedIds)).toHaveLength(300)
  expect(alerts().receivedIds).toMatchObject({ 'push-399': true })
  expect(alerts().unread).toBe(406)
})

test('the texts of known alerts follow the language', async () => {
  signIn('ana@tovren.test')
  await sync()
  // Marks all alerts as read, so that the last check can tell whether new texts make an old alert
  // look new again.
  store.dispatch(app.readNotifications())
  const before = alerts().received
  store.dispatch(app.setLocale('de'))
  await sync()
  const { received, unread } = alerts()
  expect(received.map(({ msgId }) => msgId)).toEqual(before.map(({ msgId }) => msgId))
  expect(received.some(({ body }, i) => body !== before[i]!.body)).toBe(true)
  expect([unread, received.some(alert => alert.new)]).toEqual([0, false])
})

test('another account finds nothing of the last one', async () => {
  signIn('ana@tovren.test')
  await sync()
  await loadRules()
  // A status without an e-mail is a sign-out. The inbox stays until a different e-mail arrives.
  store.dispatch(accountStatusLoaded({}))
  expect(alerts().received).toHaveLength(6)
  signIn('new@tovren.test')
  expect(alerts()).toMatchObject({ unread: 0, received: [], receivedIds: {}, config: [] })
})

test('rules are changed and removed on the server', async () => {
  const { toNotificationModel } = require('./alertRule') as typeof import('./alertRule')
  signIn('ana@tovren.test')
  await loadRules()
  const [first, second, third] = alerts().config
  store.dispatch(app.saveNotification({ ...toNotificationModel(first!), sendEmail: false }))
  store.dispatch(app.removeNotification(second!.id))
  await until(() => !alerts().isEditing && !alerts().isDeleting)
  // Saving does not touch the local list, and removing takes the rule out before the server has
  // answered. Only a fresh load shows what the server really holds.
  await loadRules()
  expect(alerts().config).toEqual([{ ...first, sendEmail: false }, third])

  store.dispatch(app.saveNotification({ eventTypes: [], sendEmail: false, singleUse: false }))
  await until(() => !alerts().isEditing)
  // The server's own text gets through to the state; a lost answer would have left the noAnswer
  // record here.
  expect(alerts().editingError).toBe('Please choose at least one filter for the alert.')
})

test('a device without pushes makes rules, too', async () => {
  signIn('new@tovren.test')
  // Only the next request for the token fails. The save then goes out without a device id instead
  // of failing.
  mockToken.mockRejectedValueOnce(new Error('none'))
  const rule = { eventTypes: [], flightNumber: 'TP1354', sendEmail: true, singleUse: false }
  store.dispatch(app.saveNotification(rule))
  await until(() => !alerts().isEditing)
  expect(alerts()).toMatchObject({ editingError: false, created: { id: expect.anything() } })
})

test('a rule that cannot be read hides no other, and a lost answer is no empty list', async () => {
  signIn('ana@tovren.test')
  const route = 'GET www /notifications/created'
  // The first rule has no settings and is skipped while the rules are read; the second one is
  // enough to be listed.
  await server.post('/__test/script', {
    route,
    bodies: [[{ tokenId: 'bad' }, { tokenId: 'r', notificationSettings: {} }]],
  })
  await loadRules()
  expect(alerts()).toMatchObject({ error: false, config: [{ id: 'r' }] })
  await server.post('/__test/faults', { route, kind: 'drop', times: 1 })
  await loadRules()
  // The list is empty after a failure too, so the error flag is what tells a lost answer from a
  // user without rules.
  expect(alerts().error).toBe(true)
})

test('the device is known while its user is signed in and wants alerts', async () => {
  const devices = () => onServer('ana@tovren.test').devices
  signIn('ana@tovren.test')
  store.dispatch(app.addDevice())
  await until(() => devices().includes('device+1'))
  // Alerts are enabled at the start, so the first toggle removes the device and the second one
  // registers it again.
  store.dispatch(app.toggleNotifications())
  await until(() => devices().length === 0)
  store.dispatch(app.toggleNotifications())
  await until(() => devices().length === 1)
  // The e-mail travels in the query, where a plus sign that is not encoded is commonly read as a
  // space. The account is found only if the sign survives.
  onServer('ana@tovren.test').email = 'ana+maps@tovren.test'
  store.dispatch(app.removeDevice('ana+maps@tovren.test'))
  await until(() => onServer('ana+maps@tovren.test').devices.length === 0)
})

test('a device is made known again after its push token has changed or a sign-in has failed to do so', async () => {
  const devices = () => onServer('ana@tovren.test').devices
  signIn('ana@tovren.test')
  store.dispatch(app.addDevice())
  await until(() => devices().includes('device+1'))
  // The sync asks for the token once, through renewDevice, and gets device+2. That differs from
  // the stored device+1, so it is registered; later calls get device+1 again.
  mockToken.mockResolvedValueOnce('device+2')
  await sync()
  await until(() => devices().includes('device+2'))
  // Removing the device also deletes the stored token, so the next sync finds no match and
  // registers device+1 once more.
  store.dispatch(app.removeDevice('ana@tovren.test'))
  await until(() => !devices().includes('device+1'))
  await sync()
  await until(() => devices().includes('device+1'))
})
