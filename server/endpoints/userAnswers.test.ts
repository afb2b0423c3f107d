/** @jest-environment node */
import { type Sample, typeErrors } from '../contract/typeErrors'
import { startTestServer } from '../testClient'

type Server = Awaited<ReturnType<typeof startTestServer>>
let server: Server
beforeAll(async () => {
  server = await startTestServer()
})
afterAll(() => server.stop())

async function signIn(name: string) {
  const body = { email: `${name}@tovren.test`, password: 'flyhigh1' }
  return (await (await server.post('/api/login', body)).json()) as { token: string }
}

test('what signed-in users get is what the app relies on', async () => {
  const samples: Sample[] = []
  for (const name of ['ana', 'admin', 'owner', 'full', 'lena', 'new']) {
    const account = await signIn(name)
    const ask = (path: string) =>
      server.json(`${path}${path.includes('?') ? '&' : '?'}token=${account.token}`)
    const received = (await ask('/notifications/received')) as { data: unknown }[]
    const answers: [type: string, answer: unknown][] = [
      ['accounts.UserAccount', account],
      ['accounts.NotificationToken[]', await ask('/notifications/created')],
      ['accounts.ReceivedNotification[]', received.map(({ data }) => data)],
      ['fleet.FleetAnswer', await ask('/fleet-tracker/get?batch=0')],
      ['fleet.FleetManagerRecord[]', await ask('/fleet-tracker/get?manager=1')],
      ['fleet.FilterSet[]', await ask('/get-filter-sets')],
    ]
    samples.push(...answers.map(([type, answer]) => ({ name: `${name}: ${type}`, type, answer })))
  }
  const place = { lat: 51.5, lng: -0.1, radius: 100, limit: 30 }
  for (const params of [{ feed: 'mostTracked' }, { feed: 'nearby', ...place }]) {
    const answer = await (await server.post(`${server.settings.data}/feed`, { params })).json()
    expect((answer as unknown[]).length).toBeGreaterThan(7)
    samples.push({ name: params.feed, type: 'search.FeedAnswer', answer })
  }
  expect(typeErrors(samples)).toEqual([])
})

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
  const { token } = await signIn('full')
  expect((await server.post(path.replace('TOKEN', token), body)).status).toBe(status)
})

test('a full list of filters and a managed fleet are refused with a message to read', async () => {
  const { token } = await signIn('full')
  const preset = await server.post(`/save-filter-set?token=${token}`, { filterSetName: 'New', prefs: [] })
  expect(await preset.json()).toEqual({ status: 'error', message: 'You can save 10 filters at most.' })
  const admin = await signIn('admin')
  const fleet = await server.post(`/fleet-tracker/app-save?token=${admin.token}`, { fleet: {} })
  expect(await fleet.json()).toMatchObject({ status: 'error' })
})

test('a fleet tells apart aircraft that fly, are blocked or unknown, in every batch', async () => {
  const { token } = await signIn('ana')
  const ask = (batch: number) => server.json(`/fleet-tracker/get?batch=${batch}&token=${token}`)
  const flying = { acr: 'CS-TNX', id: expect.any(Number) }
  const all = await ask(0)
  expect(all).toMatchObject([flying, { acr: 'CS-TUA' }, { acr: 'G-BLKD', bl: true }, { acr: 'CS-NONE' }])
  expect(Object.keys((all as object[])[3]!)).toEqual(['acr'])
  expect(await ask(1)).toMatchObject([flying])
})
