/** @jest-environment node */
import { startTestServer, until } from '@server/testClient'
import { applyMiddleware, combineReducers, legacy_createStore as createStore, type Store } from 'redux'
import createSagaMiddleware from 'redux-saga'
import type { AlertRecord } from '@/core/alert'
import type { Settings } from '@/core/settingsSlice'
import type { UserAccount } from '@/core/userSlice'
import { network } from '@/platform/network'
import type { RootState } from '@/store/state'

/**
 * An in-memory store that offers both styles of access, `read`/`write` and `getItem`/`setItem`,
 * over one map. Each call makes a map of its own, so secrets and plain storage stay apart. Jest
 * lifts `jest.mock` above the imports and lets a factory use an outer name only if it begins with
 * `mock`; the factory itself runs when the module is first required.
 */
const mockStore = () => {
  const entries = new Map<string, string>()
  return {
    read: async (key: string) => entries.get(key) ?? null,
    // Writing an empty value deletes the key, so a later `read` gives null, whereas `setItem`
    // keeps an empty string.
    write: async (key: string, value: string) => void (value ? entries.set(key, value) : entries.delete(key)),
    getItem: async (key: string) => entries.get(key) ?? null,
    setItem: async (key: string, value: string) => void entries.set(key, value),
    removeItem: async (key: string) => void entries.delete(key),
  }
}
jest.mock('@/platform/secretStore', () => ({ secretStore: mockStore() }))
jest.mock('@/platform/storage', () => ({ storage: mockStore() }))
// Has no answer of its own: `beforeEach` supplies one, and a test can replace it to play a lost
// connection.
jest.mock('@/platform/network', () => ({ network: { fetch: jest.fn() } }))
jest.mock('@/platform/pageLanguage', () => ({ pageLanguage: { set() {} } }))
jest.mock('@/platform/signIn', () => ({ facebookSignIn: { logAppEvent() {} } }))
jest.mock('@/platform/device', () => ({
  device: { os: 'android', buildNumber: '1', localeIdentifier: 'en_GB' },
}))

/**
 * One server serves all tests, while `start` replaces the store and the list of alerts.
 */
let server: Awaited<ReturnType<typeof startTestServer>>
let store: Store<RootState>
let alerts: AlertRecord[]

// The app's requests learn the address of the server when they are first loaded.
const load = () => ({
  ...(require('@/core/userSlice') as typeof import('@/core/userSlice')),
  ...(require('@/core/settingsSlice') as typeof import('@/core/settingsSlice')),
  ...(require('./loginSaga') as typeof import('./loginSaga')),
  ...(require('@/settings/settingsSaga') as typeof import('@/settings/settingsSaga')),
  ...(require('./userToken') as typeof import('./userToken')),
  ...(require('@/i18n/i18n') as typeof import('@/i18n/i18n')),
})
let app: ReturnType<typeof load>

beforeAll(async () => {
  server = await startTestServer()
  // Must come before `load()`, and the port is known only once the server is up. That is why the
  // app's modules are required there, and imported above only as types.
  process.env.EXPO_PUBLIC_SITE = `http://localhost:${server.port}`
  app = load()
})
afterAll(() => server.stop())
// Clears what outlasts a test: the records on the server, the token in the mocked store and the
// language of the texts. The app starts last, so that it finds all of this in place.
beforeEach(async () => {
  await server.post('/__test/reset', {})
  await app.userToken.clear()
  await app.loadLanguage('en') // one of the accounts is German
  jest.mocked(network.fetch).mockResolvedValue({ type: 'wifi', isConnected: true, isInternetReachable: true })
  start()
})

/** A start of the app with what it stored before. */
function start(stored?: { data?: UserAccount; settings?: Partial<Settings> }) {
  // The stored token is left alone, so a second `start()` within a test acts as a restart on the
  // same device.
  const effects = createSagaMiddleware()
  const { user, settings, initialSettings } = app
  const first = {
    settings: { ...initialSettings, ...stored?.settings },
    user: { ...user(undefined, { type: '' } as never), data: stored?.data ?? {} },
  }
  // Emptied before the store is created, so the list holds the alerts of this start alone.
  alerts = []
  // A reducer used as a listener: it notes every action that carries an alert. Its state is null
  // because `combineReducers` does not accept undefined.
  const watchAlerts = (state = null, action: { type: string; alert?: AlertRecord }) => {
    if (action.alert) alerts.push(action.alert)
    return state
  }
  const reducer = combineReducers({ user, settings, watchAlerts }) as never
  store = createStore(reducer, first as never, applyMiddleware(effects)) as never
  // The sagas can run only once the middleware is part of a store, hence after `createStore`.
  effects.run(app.loginWatcherSaga)
  effects.run(app.settingsWatcherSaga)
}

const account = () => store.getState().user.data
/**
 * Relies on `isFetching` being raised during the dispatch itself; otherwise the wait would end
 * before the work began.
 */
const settled = () => until(() => !store.getState().user.isFetching)

/**
 * Turns the callbacks in the action into a promise. The saga writes the token before it resolves,
 * so the token is on the device once this is awaited.
 */
const login = (email: string, password = 'flyhigh1') =>
  new Promise<UserAccount>((resolve, reject) => {
    store.dispatch(app.postLogin({ email, password }, resolve, reject))
  })
/**
 * Signs in as two steps: the login yields the account, then `getAccountStatus` puts that record
 * into the store without asking the server again.
 */
async function signIn(email: string) {
  store.dispatch(app.getAccountStatus(await login(email)))
  await settled()
}
/**
 * Without a record in the action, the saga reads the stored token and asks the server for the
 * account.
 */
const refresh = async () => {
  store.dispatch(app.getAccountStatus())
  await settled()
}
/**
 * Undefined means that there is no such account, 0 that it is signed in nowhere.
 */
const tokensOnServer = (email: string) => server.services.accounts.byEmail(email)?.tokens.length

test('a user signs in, is known after a restart and signs out', async () => {
  await signIn('lena@tovren.test')
  expect(account()).toMatchObject({ email: 'lena@tovren.test', isDebug: false })
  const { locale, units } = store.getState().settings
  expect([locale, units.designator]).toEqual(['de', 'icao'])
  expect(store.getState().user.lastEmail).toBe('lena@tovren.test')

  // The record starts empty here; only the token in the mocked store can bring the user back.
  start()
  await refresh()
  expect(account().email).toBe('lena@tovren.test')

  // The record is emptied right after the logout action, so the saga must have taken the token by
  // then, or the server would keep it.
  store.dispatch(app.postLogout())
  store.dispatch(app.getAccountStatus({}))
  await until(() => tokensOnServer('lena@tovren.test') === 0)
  // The device is cleared before the server is asked, so there is nothing more to wait for.
  expect(await app.userToken.read()).toBe('')
  expect(account().email).toBeUndefined()
})

/**
 * Makes the next request to the route fail once; the one after it gets a normal answer.
 */
const fault = (route: string, kind = 'status', more = {}) =>
  server.post('/__test/faults', { route, kind, times: 1, ...more })

// The columns are the name, the kind of fault, whether the internet is reachable, and the expected
// message. Without a fault, the server itself refuses the password.
test.each([
  ['a wrong password', undefined, true, 'Wrong e-mail or password.'],
  ['a text in place of a record', 'text', true, /^Error connecting with the server/],
  ['a lost connection', 'drop', false, 'No Internet Connection'],
])('%s keeps the user out and is told', async (_, kind, isInternetReachable, msg) => {
  jest.mocked(network.fetch).mockResolvedValue({ type: 'wifi', isConnected: true, isInternetReachable })
  if (kind) await fault('POST www /api/login', kind)
  // For a fault the password is undefined, which selects the right default, so only the broken
  // answer can keep the user out. The `catch` makes the refusal the value to be checked.
  const refusal = await login('ana@tovren.test', kind ? undefined : 'wrong').catch(error => error)
  expect(refusal.msg).toMatch(msg)
  expect(await app.userToken.read()).toBe('')
})

test('an account can be reached after a start without its server', async () => {
  await signIn('ana@tovren.test')
  // The token is taken out of the record, as after a start where it lies only in the secret store.
  const { token, ...data } = account()
  start({ data })
  await fault('POST www /api/account')
  await refresh()
  // The request failed, yet the record has its token: `askForAccount` puts it there before it asks
  // the server.
  expect(account()).toEqual({ ...data, token })

  store.dispatch(app.deleteAccount())
  await until(() => store.getState().user.isAccountDeleted)
  expect(server.services.accounts.byEmail('ana@tovren.test')).toBeUndefined()
  expect(account().email).toBeUndefined()
})

test('what the user changes while the account is asked for reaches the server and stays', async () => {
  await signIn('ana@tovren.test')
  const { token, ...data } = account()
  start({ data })
  // The scripted answer holds the settings from before the changes and is held back for 100 ms, so
  // both changes are made while it is on its way.
  await server.post('/__test/script', { route: 'POST www /api/account', bodies: [{ ...data, token }] })
  await fault('POST www /api/account', 'delay', { ms: 100 })
  store.dispatch(app.getAccountStatus())
  // The token appears in the record while the request is still open, which marks the moment to
  // make the changes.
  await until(() => account().token)
  store.dispatch(app.setUserSetting('designator', 'icao'))
  store.dispatch(app.setLocale('fr'))
  await settled()
  const { designator, locale } = server.services.accounts.byEmail('ana@tovren.test')!
  expect([designator, locale]).toEqual(['icao', 'fr'])
  const { settings } = store.getState()
  expect([settings.units.designator, settings.locale]).toEqual(['icao', 'fr'])
})

test('an account answer without a token leaves that of the user in force', async () => {
  await signIn('ana@tovren.test')
  const { token } = account()
  // This answer has an e-mail address but no token, so `askForAccount` has to fill in the one it
  // sent.
  await server.post('/__test/script', {
    route: 'POST www /api/account',
    bodies: [{ email: 'ana@tovren.test' }],
  })
  await refresh()
  // The change arrives at the account only if the client still sends the user's token.
  store.dispatch(app.setUserSetting('designator', 'icao'))
  await until(() => server.services.accounts.byEmail('ana@tovren.test')?.designator === 'icao')
  expect(account().token).toBe(token)
})

test('a deletion that fails says so and changes nothing', async () => {
  await signIn('ana@tovren.test')
  await fault('POST www /api/delete')
  store.dispatch(app.deleteAccount())
  await until(() => alerts.length)
  expect(alerts).toMatchObject([{ title: 'Error' }])
  expect(account().email).toBe('ana@tovren.test')
  // The saga returns before it clears the token, so the user remains signed in.
  expect(await app.userToken.read()).not.toBe('')
})

test('a token that the server has forgotten signs the user out', async () => {
  await signIn('ana@tovren.test')
  server.services.accounts.byEmail('ana@tovren.test')!.tokens = []
  await refresh()
  // A refusal with 401 becomes an empty record, to which `loadAccount` adds only `isDebug`.
  expect(account()).toEqual({ isDebug: false })
})

test('a late answer does not bring back a user who has signed out', async () => {
  await signIn('ana@tovren.test')
  await fault('POST www /api/account', 'delay', { ms: 50 })
  store.dispatch(app.getAccountStatus())
  // The empty record signs the user out while the first request is still open.
  store.dispatch(app.getAccountStatus({}))
  // Waits 100 ms, longer than the delay of 50, so that the older answer would have shown itself.
  await new Promise(resolve => setTimeout(resolve, 100))
  expect(account().email).toBeUndefined()
})

test('the account decides on the language until the user chooses one, which is sent until it arrives', async () => {
  const localeOnServer = () => server.services.accounts.byEmail('ana@tovren.test')?.locale
  await signIn('ana@tovren.test')
  expect(store.getState().settings.locale).toBe('default') // the same language

  // The first attempt to send the language fails, which leaves `fr` as Ana's unsent choice.
  await fault('POST www /api/update-locale')
  store.dispatch(app.setLocale('fr'))
  // Waits for the request to reach the server, so that the fault is used up before the account
  // changes.
  await until(async () => (await server.json('/__test/requests?route=POST www /api/update-locale')).length)
  await signIn('lena@tovren.test')
  // The unsent choice belongs to Ana's address, so Lena gets the language of her own account.
  expect(store.getState().settings.locale).toBe('de')
  await signIn('ana@tovren.test')
  // Ana's address matches the unsent choice, so `fr` is applied and sent again.
  expect(store.getState().settings.locale).toBe('fr')
  await until(() => localeOnServer() === 'fr')
  await until(() => store.getState().settings.unsentLocale === null)

  store.dispatch(app.setLocale('es'))
  store.dispatch(app.getAccountStatus(account())) // comes while the texts are being fetched
  await until(() => localeOnServer() === 'es')
  await until(() => store.getState().settings.unsentLocale === null)
  expect(store.getState().settings.locale).toBe('es')

  server.services.accounts.byEmail('ana@tovren.test')!.locale = 'pt' // on another device
  await refresh()
  // Nothing is unsent now, so the language from the server wins.
  expect(store.getState().settings.locale).toBe('pt')
})

test('a designator counts once the server has taken it', async () => {
  const designator = () => store.getState().settings.units.designator
  store.dispatch(app.setUserSetting('designator', 'icao'))
  // With nobody signed in, the choice takes effect at once.
  expect(designator()).toBe('icao')

  await signIn('ana@tovren.test')
  // Signing in replaces it with the designator of the account.
  expect(designator()).toBe('iata')
  // The server answers with a text that is no valid answer, so the setting must not change.
  await fault('POST www /set-user-setting', 'text')
  store.dispatch(app.setUserSetting('designator', 'icao'))
  await until(async () => (await server.json('/__test/requests?route=POST www /set-user-setting')).length)
  expect(designator()).toBe('iata')
  // The fault was good for one request, so the same choice now goes through.
  store.dispatch(app.setUserSetting('designator', 'icao'))
  await until(() => designator() === 'icao')
})
