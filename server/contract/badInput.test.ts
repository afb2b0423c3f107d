/** @jest-environment node */
import { startTestServer, testNow } from '../testClient'
import { type Asked, encoded, isRecord, requests, routeOf } from './requests'

type Server = Awaited<ReturnType<typeof startTestServer>>
let server: Server
// Several hundred requests each.
jest.setTimeout(30_000)
beforeAll(async () => {
  // One server serves all cases below, so what one case changes is still there for the next.
  server = await startTestServer()
})
afterAll(() => server.stop())

/** The same request with one part after the other replaced: named parts of the path, parameters, fields. */
function spoiled(asked: Asked, value: unknown) {
  // The route knows which parts of the path are named. Without a match there are none, and only
  // parameters and fields are replaced.
  const { address, match, method } = routeOf(asked, server.settings)
  const body = asked[2]
  // Encoding keeps the value within its part of the address: a null byte becomes "%00". In an
  // address `null` turns into the text "null", while a body field gets the value itself.
  const text = encodeURIComponent(String(value))
  const addresses = [
    ...Object.values(match?.path ?? {}).map(part => address.href.replace(`/${part}`, `/${text}`)),
    ...[...address.searchParams].map(([name, old]) =>
      address.href.replace(`${name}=${old}`, `${name}=${text}`),
    ),
  ]
  // A body of two fields gives two requests, each with one field replaced and the other intact. A
  // text or a buffer has no fields to replace.
  const fields = isRecord(body) ? Object.keys(body) : []
  return [
    ...addresses.map(href => ({ method, href, body })),
    ...fields.map(name => ({ method, href: address.href, body: { ...(body as object), [name]: value } })),
  ]
}

test.each([
  ['the name of a built-in property', 'constructor'],
  ['a negative number', '-1'],
  ['a huge number', '99999999999999'],
  ['a null byte', '\0'],
  ['a very long text', 'x'.repeat(4000)],
  ['null', null],
  ['a nested list', [[]]],
])('no endpoint fails when one part of the request is %s', async (_, value) => {
  const login = { email: 'ana@tovren.test', password: 'flyhigh1' }
  const { token } = (await (await server.post('/api/login', login)).json()) as { token: string }
  const fid = server.services.world.flightsOfCase('flight-plan', testNow)[0]!.fid
  const failures: string[] = []
  for (const { body, href, method } of requests({ fid, token }).flatMap(each => spoiled(each, value))) {
    const { status } = await server.ask(href, { method, body: encoded(body) })
    // A refusal in the 400s is a proper answer to bad input; only a status from 500 on counts.
    // Failures are collected, so that one run shows them all.
    if (status >= 500) failures.push(`${status} ${method} ${href}`)
  }
  expect(failures).toEqual([])
})
