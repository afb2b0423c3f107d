/** @jest-environment node */
import { hostName } from '../http/hosts'
import { makeRouter } from '../http/router'
import { routes } from '../routes'
import { startTestServer, testNow } from '../testClient'
import { type Asked, ownRequests, requests } from './requests'
import { type Sample, typeErrors } from './typeErrors'

type Server = Awaited<ReturnType<typeof startTestServer>>
let server: Server

// Pictures are drawn, and the compiler reads all answers.
jest.setTimeout(60_000)

beforeAll(async () => {
  server = await startTestServer()
})
afterAll(() => server.stop())

const signIn = async (name: string) =>
  (await (
    await server.post('/api/login', { email: `${name}@tovren.test`, password: 'flyhigh1' })
  ).json()) as { token: string }

/** Keys that hold what the app reads as missing: no value, an empty text, or a 0 as a place or heading. */
function misreadKeys(value: unknown, key = ''): string[] {
  if (value === null) return [key]
  if (value === '') return mayBeEmpty.includes(key) ? [] : [key]
  if (value === 0) return /(la|lo|lat|lon|lng|hd)$/.test(key) ? [key] : []
  if (typeof value !== 'object') return []
  return Object.entries(value).flatMap(([name, part]) => misreadKeys(part, Array.isArray(value) ? key : name))
}
const mayBeEmpty = ['', 'alia', 'iata', 'phu', 'MonitoredFacility', 'fleet']

async function ask([request, type, body]: Asked, token: string) {
  const [method = '', host = '', path = ''] = request.split(' ')
  const address = new URL(path, server.settings.webApi.replace('www', host))
  const isText = typeof body !== 'object' || Buffer.isBuffer(body)
  const answer = await server.ask(address.href, {
    method,
    headers: { Authorization: `Bearer ${token}` },
    body: isText ? (body as string) : JSON.stringify(body),
  })
  const match = makeRouter(routes)(hostName(address.host).role, method, address.pathname)
  return { answer, request, type, route: typeof match === 'object' ? match.route : undefined }
}

test('every endpoint answers what the app relies on', async () => {
  const fid = server.services.world.flightsOfCase('flight-plan', testNow)[0]!.fid
  const { token } = await signIn('ana')
  const asked = requests({ fid, token })
  for (const name of ['admin', 'owner', 'full', 'lena', 'new'])
    asked.unshift(...ownRequests((await signIn(name)).token))

  const unvisited = new Set(routes)
  const samples: Sample[] = []
  const wrongContent: string[] = []
  for (const each of asked) {
    const { answer, request, route, type } = await ask(each, token)
    if (route) unvisited.delete(route)
    const content = answer.headers.get('Content-Type') ?? ''
    if (content.startsWith('application/json'))
      samples.push({ name: request, type, answer: await answer.json() })
    else if (!content.startsWith(type)) wrongContent.push(`${request}: ${answer.status} ${content}`)
  }

  expect([...unvisited].map(({ host, method, path }) => `${method} ${host} ${path}`)).toEqual([])
  expect(wrongContent).toEqual([])
  expect(typeErrors(samples)).toEqual([])
  const misread = samples.map(({ answer, name }) => [name, ...new Set(misreadKeys(answer))])
  expect(misread.filter(([, ...keys]) => keys.length > 0)).toEqual([])
})

test('an answer that differs is noticed', () => {
  const answer = { sn: 7, coords: { lat: 1, lng: 2 }, countryCode: 'pt' }
  expect(typeErrors([{ name: 'station', type: 'stations.StationInfo', answer }])).toHaveLength(1)
  expect(
    misreadKeys({
      list: [
        { aporgla: 0, delay: 0, phu: '' },
        { cs: '', fid: null },
      ],
    }),
  ).toEqual(['aporgla', 'cs', 'fid'])
})
