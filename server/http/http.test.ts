/** @jest-environment node */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { request } from 'node:http'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { brotliDecompressSync } from 'node:zlib'
import type { ServerSettings } from '../settings'
import { startServer } from '../startServer'
import { hostFetch, testNow } from '../testClient'

const folder = mkdtempSync(join(tmpdir(), 'app-'))
/**
 * The app lies one level below the temporary folder, so that `secret.txt` can stand beside it and
 * outside what may be served.
 */
const app = join(folder, 'web')
let server: Awaited<ReturnType<typeof startServer>>
/**
 * Puts the address of the chosen host before the path; most tests talk to the site.
 */
const ask = (path: string, init?: RequestInit, host = 'webApi' as 'webApi' | 'data') =>
  hostFetch(server.settings[host] + path, init)
/**
 * Sets no JSON content type: the server parses a body by the kind that its route declares.
 */
const post = (path: string, body: unknown) => ask(path, { method: 'POST', body: JSON.stringify(body) })

beforeAll(async () => {
  mkdirSync(join(app, 'static'), { recursive: true })
  writeFileSync(join(app, 'index.html'), '<title>Tovren</title>')
  // The name ends in 20 hex digits and so counts as lasting. The content repeats itself over 5000
  // bytes.
  writeFileSync(join(app, 'static', 'index-0123456789abcdef0123.js'), 'let x = 1\n'.repeat(500))
  // Ten bytes whose values are their own offsets, so the text of a range shows which bytes were
  // sent.
  writeFileSync(join(app, 'world.pmtiles'), Buffer.from('0123456789'))
  writeFileSync(join(folder, 'secret.txt'), 'secret')
  // Port 0 lets the system choose a free one, which is why addresses are taken from
  // `server.settings`. With rate 0 the clock stands still, and tests can expect exact times.
  server = await startServer({ port: 0, app, now: testNow, rate: 0, test: true })
})
afterAll(async () => {
  // The server stops before the folder it reads from is removed.
  await server.stop()
  rmSync(folder, { recursive: true })
})
// All tests share one server, so what one of them has set must be gone before the next.
afterEach(() => post('/__test/reset', {}))

// The three rows take different ways through the server: a route, no route, and the preflight.
test.each<[string, string, RequestInit]>([
  ['an answer', '/__platform/settings', {}],
  ['an unknown path', '/nothing/here', {}],
  [
    'a preflight',
    '/anything',
    { method: 'OPTIONS', headers: { 'Access-Control-Request-Headers': 'app-version' } },
  ],
])('%s allows the origin that asks', async (_, path, init) => {
  const { headers } = await ask(path, { ...init, headers: { ...init.headers, Origin: 'null' } })
  // The origin has to be repeated word for word: browsers refuse `*` for requests with
  // credentials. The text "null" is what they send for pages without an origin of their own.
  expect(headers.get('Access-Control-Allow-Origin')).toBe('null')
  expect(headers.get('Access-Control-Allow-Credentials')).toBe('true')
  expect(headers.get('Cross-Origin-Resource-Policy')).toBe('cross-origin')
  // Of the rows only the preflight sets a method, and only it asks for headers.
  if (init.method) expect(headers.get('Access-Control-Allow-Headers')).toBe('app-version')
})

// The rows fail at different steps: finding the route, parsing the body, reading declared fields,
// decoding the address and collecting the body. The last one sends 3,000,000 bytes against a limit
// of 2,097,152.
test.each([
  ['an unknown path', 'GET', '/nothing/here', undefined, 404],
  ['a wrong method', 'DELETE', '/__platform/settings', undefined, 405],
  ['a body that is no JSON', 'POST', '/__test/clock', '{', 400],
  ['a missing field', 'POST', '/__test/script', '{}', 400],
  ['a wrong value', 'GET', '/__test/flights?case=ufo', undefined, 400],
  ['a wrongly encoded address', 'GET', '/__test/flights?case=%zz', undefined, 400],
  ['a huge body', 'POST', '/__test/config', 'x'.repeat(3_000_000), 413],
])('%s is refused with a status that says why', async (_, method, path, body, status) => {
  const answer = await ask(path, { method, body })
  expect(answer.status).toBe(status)
  expect(answer.headers.get('Content-Type')).toMatch('text/plain')
})

test('one plain address reaches all servers, for those who cannot look their names up', async () => {
  // Takes the site's label and name out of the address, so no host name is left by which the
  // servers could be told apart. The data server must then appear as a path, `/-/data`, which
  // `targetOf` cuts off again.
  const site = server.settings.webApi.replace('www.tovren.', '')
  const settings = (await (await hostFetch(`${site}/__platform/settings`)).json()) as ServerSettings
  expect([settings.webApi, settings.data]).toEqual([site, `${site}/-/data`])
  expect((await hostFetch(`${settings.content}/airlines/sq/TAP.png`)).status).toBe(200)
  // The code is asked for in small letters, and the airport is found all the same.
  expect(await (await hostFetch(`${settings.data}/airport-info?airport=lhr`)).json()).toMatchObject({
    icao: 'EGLL',
  })
})

test('links of the former site and referral links lead to the site', async () => {
  // The old address keeps its path and query when it moves to the new host.
  const former = await hostFetch(`http://www.${server.settings.formerWebDomain}/flight/TP1356?x=1`)
  expect([former.status, former.headers.get('Location')]).toEqual([
    301,
    `${server.settings.webApi}/flight/TP1356?x=1`,
  ])
  // The target is encoded so that its own special characters stay part of the one value. A target
  // on the site is followed with 302, while one elsewhere gets 404, so the link host does not
  // redirect to any address it is given.
  const refer = (address: string) =>
    hostFetch(`http://${server.settings.linkDomain}/referral?adj_fallback=${encodeURIComponent(address)}`)
  expect((await refer(`${server.settings.webApi}/about`)).status).toBe(302)
  expect((await refer('http://elsewhere.test/')).status).toBe(404)
})

describe('the built app', () => {
  test('is compressed and kept for good where its name holds a hash', async () => {
    // The header names gzip first, but the server prefers `br`.
    const answer = await ask('/app/static/index-0123456789abcdef0123.js', {
      headers: { 'Accept-Encoding': 'gzip, br' },
    })
    expect(answer.headers.get('Content-Encoding')).toBe('br')
    expect(answer.headers.get('Cache-Control')).toContain('immutable')
    const bytes = Buffer.from(await answer.arrayBuffer())
    // Unpacking here proves that the body really is in the encoding that the header names.
    expect(brotliDecompressSync(bytes).toString()).toBe('let x = 1\n'.repeat(500))
  })

  test('opens with its first page at every address inside it', async () => {
    // The first address has an empty name, which stands for `index.html`. The second has no file
    // and no ending, so it falls back to the same page.
    for (const path of ['/app/', '/app/settings/map']) {
      const answer = await ask(path)
      expect(await answer.text()).toBe('<title>Tovren</title>')
      expect(answer.headers.get('Cache-Control')).toBe('no-cache')
    }
    // A name with an ending is taken for a file, and a missing one must not be answered with the
    // page.
    expect((await ask('/app/missing.js')).status).toBe(404)
    // Asks once for the tag and sends it back, as a browser does with a page it has kept.
    const known = await ask('/app/', {
      headers: { 'If-None-Match': (await ask('/app/')).headers.get('ETag')! },
    })
    expect(known.status).toBe(304)
  })

  // The file has 10 bytes, at 0 to 9. "-2" means the last two, so it starts at 10 - 2 = 8; "10-"
  // starts just past the end and gets 416 with the size alone.
  test.each([
    ['bytes=2-4', 206, '234', 'bytes 2-4/10'],
    ['bytes=7-', 206, '789', 'bytes 7-9/10'],
    ['bytes=-2', 206, '89', 'bytes 8-9/10'],
    ['bytes=10-', 416, '', 'bytes */10'],
  ])('gives the range %s of a map archive', async (Range, status, text, contentRange) => {
    // Accepts gzip on purpose: a range must come uncompressed, or its offsets would not fit the
    // archive.
    const answer = await ask('/app/world.pmtiles', { headers: { Range, 'Accept-Encoding': 'gzip' } })
    expect([answer.status, await answer.text()]).toEqual([status, text])
    expect(answer.headers.get('Content-Range')).toBe(contentRange)
    expect(answer.headers.get('Content-Encoding')).toBeNull()
  })

  // The same way out of the folder in plain dots, encoded dots and an encoded slash, and then a
  // name with a null byte.
  test.each(['/app/../secret.txt', '/app/%2e%2e/secret.txt', '/app/..%2fsecret.txt', '/app/x%00.js'])(
    'does not give away what lies beside it: %s',
    async path => {
      // Connects by number and port and sends the path as it is written.
      const { port } = new URL(server.settings.webApi)
      // `fetch` would tidy the path up.
      const status = await new Promise(resolve =>
        request({ host: '127.0.0.1', port, path }, answer => resolve(answer.resume().statusCode)).end(),
      )
      expect(status).toBe(404)
    },
  )
})

describe('tests can', () => {
  // The pattern consists of method, host label and path. Its spaces and slashes have to be encoded
  // to travel as one value.
  const asked = async (route: string) =>
    (await (await ask(`/__test/requests?route=${encodeURIComponent(route)}`)).json()) as Record<string, any>[]

  test('read what was asked', async () => {
    await ask('/runways?minY=1&maxY=2&minX=a%2Bb+c&x[]=1&x[]=2', {}, 'data')
    const [entry] = await asked('GET data /runways')
    // An encoded plus and a bare one both arrive as a plus, so a bare one is not read as a space.
    // Names ending in `[]` are gathered into a list without the brackets.
    expect(entry!.query).toEqual({ minY: '1', maxY: '2', minX: 'a+b+c', x: ['1', '2'] })
    // The question before this one went to the site, so an empty list also shows that the tests'
    // own requests are not logged.
    expect(await asked('* www *')).toEqual([])
  })

  test('not fill the memory with what they ask', async () => {
    // 33,000 times 3 characters and 4 more make 99,004 bytes, well below the limit for one body.
    // Sixty of them come to almost 6 MB.
    const body = `[${'{},'.repeat(33_000)}{}]`
    for (let asked = 0; asked < 60; asked += 1) await ask('/nothing', { method: 'POST', body })
    // Fewer than 50 of the 60 may be left, so the log has to drop entries.
    expect((await asked('POST www /nothing')).length).toBeLessThan(50)
  })

  test('spoil answers', async () => {
    const route = 'GET www /__platform/*'
    // With `times: 1` the request that follows uses the fault up, and the next case starts without
    // it. Setting a fault does not use one up, since its own path does not fit the pattern.
    const spoiled = async (fault: object) => {
      await post('/__test/faults', { route, times: 1, ...fault })
      return ask('/__platform/settings')
    }
    expect((await spoiled({ kind: 'status', status: 503 })).status).toBe(503)
    expect(await (await spoiled({ kind: 'text' })).text()).toBe('Server Error')
    expect(await (await spoiled({ kind: 'empty' })).text()).toBe('')
    // The connection is cut without an answer, so `fetch` itself fails instead of giving a status.
    await expect(spoiled({ kind: 'drop' })).rejects.toThrow()
    const hanging = spoiled({ kind: 'hang' })
    // A hanging answer never settles, so the test cannot await it. The race against a timer of 100
    // ms shows that nothing has come by then.
    expect(await Promise.race([hanging, new Promise(resolve => setTimeout(resolve, 100, 'waits'))])).toBe(
      'waits',
    )
    const start = Date.now()
    expect((await spoiled({ kind: 'delay', ms: 80 })).status).toBe(200)
    // One millisecond less than the delay, because timer and clock round differently.
    expect(Date.now() - start).toBeGreaterThanOrEqual(79)
    // All faults are used up by now, the hanging one too, so the real answer is back.
    expect((await ask('/__platform/settings')).status).toBe(200)
  })

  test('write the next answers', async () => {
    // The bodies are handed out in order, one for each request. The third request finds none left
    // and gets the server's own flight, whose `fid` is above 0.
    await post('/__test/script', { route: 'GET data /random-flight', bodies: [{ pr: 0 }, { pr: 100 }] })
    const next = async (): Promise<any> => (await ask('/random-flight', {}, 'data')).json()
    expect([await next(), await next()]).toEqual([{ pr: 0 }, { pr: 100 }])
    expect((await next()).fid).toBeGreaterThan(0)
  })

  test('set and move the clock', async () => {
    const clock = async (body: object) => (await post('/__test/clock', body)).json()
    // `now` sets the clock to a moment, and as the rate is 0 it is still there when the answer is
    // written.
    expect(await clock({ now: '2025-03-01T00:00:00Z' })).toEqual({ now: Date.UTC(2025, 2, 1), rate: 0 })
    // `advance` adds to the time set before: 60,000 ms lead from 00:00 to 00:01.
    expect(await clock({ advance: 60_000 })).toEqual({ now: Date.UTC(2025, 2, 1, 0, 1), rate: 0 })
    await post('/__test/reset', {})
    // Resets within the test, to see that the clock returns to the time the server was started
    // with.
    expect(await (await ask('/__test/clock')).json()).toEqual({ now: testNow, rate: 0 })
  })
})

test('a device hears of pushes and of new settings', async () => {
  // The stream is opened before anything is sent, so that the device is already listening.
  const events = await hostFetch(`${server.settings.platformEvents}?device=d1`)
  const message = { messageId: 'm-1', data: { msgId: 'a-1' } }
  await post('/__test/push', { deviceId: 'd1', message })
  // Meant for another device; it must not turn up in what `d1` hears.
  await post('/__test/push', { deviceId: 'd2', message })
  await post('/__test/config', { use_clarity: 'true' })
  let heard = ''
  // The stream stays open, so the loop has to end itself. It stops at the empty object of the
  // config event; the push before it ends in `"}}` and does not match. Text is gathered because a
  // chunk need not hold exactly one event.
  for await (const chunk of events.body as unknown as AsyncIterable<Uint8Array>) {
    heard += Buffer.from(chunk)
    if (heard.endsWith('{}\n\n')) break
  }
  // The line with a lone colon is a comment in an event stream, which clients skip. Comparing the
  // whole text also proves the order and that nothing else was sent.
  expect(heard).toBe(`:\n\nevent: push\ndata: ${JSON.stringify(message)}\n\nevent: config\ndata: {}\n\n`)
  // The event carries no values; a device has to fetch the new settings itself.
  expect(await (await ask('/__platform/remote-config')).json()).toMatchObject({ use_clarity: 'true' })
})
