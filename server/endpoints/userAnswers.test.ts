/** @jest-environment node */
import { startTestServer } from '../testClient'

type Server = Awaited<ReturnType<typeof startTestServer>>
/**
 * One server serves all tests of this file, so what a test saves is still there for the next one
 * unless it resets the server.
 */
let server: Server
beforeAll(async () => {
  server = await startTestServer()
})
afterAll(() => server.stop())

/**
 * Works only for accounts that share this password. The reply is not checked here: a refused
 * sign-in has no token and shows up later, in the request that uses it.
 */
async function signIn(name: string) {
  const body = { email: `${name}@tovren.test`, password: 'flyhigh1' }
  return (await (await server.post('/api/login', body)).json()) as { token: string }
}

test('the feed is full around the towns that the app opens with', async () => {
  // Pairs of latitude and longitude, in that order.
  for (const [lat, lng] of [
    [51.5, -0.1],
    [38.7, -9.1],
    [40.7, -74],
  ]) {
    const params = { feed: 'nearby', lat, lng, radius: 100, limit: 30 }
    const flights = await (await server.post(`${server.settings.data}/feed`, { params })).json()
    expect((flights as unknown[]).length).toBeGreaterThan(7)
  }
})

test.each(['TP1354', 'tp 1354', 'TAP 1354'])('the search for "%s" ignores blanks', async typed => {
  const { flights } = await server.json(`/search/advanced?q=${encodeURIComponent(typed)}`)
  // toMatchObject also compares the length of an array, so each spelling has to find exactly this
  // one flight. The third uses the three-letter airline code but expects the same number.
  expect(flights).toMatchObject([{ fnia: 'TP1354' }])
})

// Each row holds a title, a path, a body and the expected status. The table is built before any
// test runs, so TOKEN stands in for a token that exists only after signing in; the first row has
// none and is sent as it is.
test.each([
  ['an unknown user', '/account/bookmarks?token=ut_1', { type: 'airport', params: 'LPPT', label: 'x' }, 401],
  [
    'an unknown kind of bookmark',
    '/account/bookmarks?token=TOKEN',
    { type: 'ship', params: 'x', label: 'x' },
    400,
  ],
  ['an alert without a filter', '/notifications/save?token=TOKEN', { eventTypes: ['LANDED'] }, 400],
  ['an unknown event', '/notifications/save?token=TOKEN', { eventTypes: ['LOST'], airline: 'TAP' }, 400],
  ['more than 100 alerts', '/notifications/save?token=TOKEN', { eventTypes: [], airline: 'TAP' }, 400],
])('%s is refused', async (_, path, body, status) => {
  // The last row sends a single alert, so it counts on this account being at its limit beforehand.
  const { token } = await signIn('full')
  expect((await server.post(path.replace('TOKEN', token), body)).status).toBe(status)
})

test('flights, alerts and refusals are told in the language of the request', async () => {
  const flight = await server.json('/data/flights/info/?type=fnia&query=TP1354&locale=de')
  // The date is compared word for word and so depends on the day in the server's clock, while the
  // label may say landed or planned.
  expect(flight).toMatchObject({
    depdate: 'Di., 7. Jan. 2025',
    statusLabel: { text: expect.stringMatching(/gelandet|[Ll]andet|[Gg]eplant/) },
  })
  const { token } = await signIn('ana')
  // Reads the alerts of one user in two languages with the same token, so the text has to follow
  // the request and not the account.
  const alerts = async (locale: string) =>
    (await server.json(`/notifications/received?token=${token}&locale=${locale}`)).map(
      ({ data }: { data: { body: string } }) => data.body,
    )
  expect([await alerts('en'), await alerts('fr')]).toEqual([
    expect.arrayContaining(['EMERGENCY - Squawk 7600']),
    expect.arrayContaining(['URGENCE - Squawk 7600']),
  ])
  // Here the language comes from the body instead of the address, and the wrong password leads to
  // the refusal.
  const refusal = await server.post('/api/login', { email: 'ana@tovren.test', password: 'x', locale: 'es' })
  expect(await refusal.json()).toMatchObject({ msg: 'Correo electrónico o contraseña incorrectos.' })
})

test('a full list of filters and a managed fleet are refused with a message to read', async () => {
  const { token } = await signIn('full')
  const preset = await server.post(`/save-filter-set?token=${token}`, { filterSetName: 'New', prefs: [] })
  expect(await preset.json()).toEqual({ status: 'error', message: 'You can save 10 filters at most.' })
  const admin = await signIn('admin')
  const fleet = await server.post(`/fleet-tracker/app-save?token=${admin.token}`, { fleet: {} })
  expect(await fleet.json()).toMatchObject({ status: 'error' })
})

test('a reset takes back what users have created', async () => {
  const names = async () => {
    // Signs in on every call, so the reading after the reset does not depend on a token from
    // before it.
    const { token } = await signIn('ana')
    const presets = (await server.json(`/get-filter-sets?token=${token}`)) as { name: string }[]
    return { token, presets: presets.map(({ name }) => name) }
  }
  const { presets, token } = await names()
  await server.post(`/save-filter-set?token=${token}`, { filterSetName: 'New', prefs: [] })
  await server.post(`/update-filter-set?token=${token}`, { setId: 31, filterSetName: 'Other', prefs: [] })
  // The renamed filter keeps its place, the second is untouched and the new one goes to the end.
  // The comparison is exact, so this user must start with two filters, the first having the id 31.
  expect((await names()).presets).toEqual(['Other', presets[1], 'New'])
  await server.post('/__test/reset', {})
  expect((await names()).presets).toEqual(presets)
})

test('a fleet tells apart aircraft that fly, are blocked or unknown, in every batch', async () => {
  const { token } = await signIn('ana')
  const ask = (batch: number) => server.json(`/fleet-tracker/get?batch=${batch}&token=${token}`)
  const flying = { acr: 'CS-TNX', id: expect.any(Number) }
  const all = await ask(0)
  expect(all).toMatchObject([flying, { acr: 'CS-TUA' }, { acr: 'G-BLKD', bl: true }, { acr: 'CS-NONE' }])
  // toMatchObject lets additional keys pass, so this line makes sure that an unknown aircraft
  // carries nothing besides its registration.
  expect(Object.keys((all as object[])[3]!)).toEqual(['acr'])
  // A later batch brings only the aircraft in the air, without the blocked, unknown or other ones
  // of batch 0.
  expect(await ask(1)).toMatchObject([flying])
})
