/** @jest-environment node */
import { routes } from '../routes'
import { startTestServer, testNow } from '../testClient'
import { encoded, ownRequests, requests, routeOf } from './requests'
import { type Sample, typeErrors } from './typeErrors'

type Server = Awaited<ReturnType<typeof startTestServer>>
let server: Server

// Pictures are drawn, and the compiler reads all answers.
jest.setTimeout(60_000)

beforeAll(async () => {
  server = await startTestServer()
})
afterAll(() => server.stop())

/**
 * Gives the token of one of the test accounts, which share a password and differ in what they
 * hold.
 */
const signIn = async (name: string) =>
  (await (
    await server.post('/api/login', { email: `${name}@tovren.test`, password: 'flyhigh1' })
  ).json()) as { token: string }

/** Keys that hold what the app reads as missing: no value, an empty text, or a 0 as a place or heading. */
function misreadKeys(value: unknown, key = ''): string[] {
  // `typeof null` is 'object', so null has to be caught before the step into objects.
  if (value === null) return [key]
  if (value === '') return mayBeEmpty.includes(key) ? [] : [key]
  // A latitude of 0 under `aporgla` is reported, since the key ends in "la"; a `delay` of 0 is a
  // real value and passes.
  if (value === 0) return /(la|lo|lat|lon|lng|hd)$/.test(key) ? [key] : []
  if (typeof value !== 'object') return []
  // Elements of a list are judged under the key of the list, as an index would say nothing: a null
  // inside `list` is reported as "list".
  return Object.entries(value).flatMap(([name, part]) => misreadKeys(part, Array.isArray(value) ? key : name))
}
/**
 * Keys for which an empty text is a value of its own; an empty `phu`, for instance, means that
 * there is no credit.
 */
const mayBeEmpty = ['', 'alia', 'iata', 'phu', 'MonitoredFacility', 'fleet']

test('every endpoint answers what the app relies on', async () => {
  const fid = server.services.world.flightsOfCase('flight-plan', testNow)[0]!.fid
  const { token } = await signIn('ana')
  const asked = requests({ fid, token })
  // `unshift` puts these before the requests of ana, whose list ends with the deletion of her
  // account. Each carries its user's token in the address.
  for (const name of ['admin', 'owner', 'full', 'lena', 'new'])
    asked.unshift(...ownRequests((await signIn(name)).token))

  // Starts with all routes and loses each one that a request reaches. What is left has no sample,
  // so a new endpoint fails this test until requests.ts asks for it.
  const unvisited = new Set(routes)
  const samples: Sample[] = []
  const wrongContent: string[] = []
  for (const each of asked) {
    const [name, type, body] = each
    const { address, match, method } = routeOf(each, server.settings)
    if (match) unvisited.delete(match.route)
    const headers = { Authorization: `Bearer ${token}` }
    const answer = await server.ask(address.href, { method, headers, body: encoded(body) })
    const content = answer.headers.get('Content-Type') ?? ''
    // JSON is kept for the type check whatever its status, so refusals are compared with their
    // type as well. For the rest the start of the content type decides, which lets a charset
    // follow.
    if (content.startsWith('application/json')) samples.push({ name, type, answer: await answer.json() })
    else if (!content.startsWith(type)) wrongContent.push(`${name}: ${answer.status} ${content}`)
  }

  expect([...unvisited].map(({ host, method, path }) => `${method} ${host} ${path}`)).toEqual([])
  expect(wrongContent).toEqual([])
  expect(typeErrors(samples)).toEqual([])
  // The set names a key once per answer, even if a hundred rows share the problem. The request's
  // name comes first and is skipped when the keys are counted.
  const misread = samples.map(({ answer, name }) => [name, ...new Set(misreadKeys(answer))])
  expect(misread.filter(([, ...keys]) => keys.length > 0)).toEqual([])
})

// Proves that the checks can fail at all; if they found nothing, the test above would pass for any
// answer.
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
