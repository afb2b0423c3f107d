/** @jest-environment node */
import { createServer, type IncomingMessage } from 'node:http'
import type { AddressInfo } from 'node:net'
import { http } from './http'

/**
 * What the server heard last. Each finished request replaces it, so a test must look right after
 * its own call.
 */
let received: { url?: string; method?: string; headers: IncomingMessage['headers']; body: string }

const server = createServer((request, response) => {
  let body = ''
  request.on('data', chunk => {
    body += chunk
  })
  request.on('end', () => {
    received = { url: request.url, method: request.method, headers: request.headers, body }
    // The request is noted but never answered, so only the caller's signal or time limit can end
    // it.
    if (request.url?.startsWith('/silent')) return
    // Outside the special paths, the caller picks the answer itself: the text of its x-answer
    // header comes back as the body.
    const [status, answer] = request.url?.startsWith('/refused')
      ? [400, 'Too many rules.']
      : [200, request.headers['x-answer']]
    response.writeHead(status as number).end(answer)
  })
})

let base = ''
beforeAll(async () => {
  // Port 0 lets the system choose a free port, so the base address is known only once the server
  // listens.
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve))
  base = `http://127.0.0.1:${(server.address() as AddressInfo).port}`
})
afterAll(() => {
  server.closeAllConnections()
  server.close()
})

test('parameters join the query, lists keep their brackets and empty ones stay away', async () => {
  await http.plain.get(`${base}/search?all=1`, {
    params: { query: 'São João + 1', live: true, none: null, absent: undefined, types: ['A320', 'B738'] },
  })
  // The query already in the address stays first. A space becomes %20 and a plus %2B, since a bare
  // plus could be read as a space.
  expect(received.url).toBe(
    '/search?all=1&query=S%C3%A3o%20Jo%C3%A3o%20%2B%201&live=true&types[]=A320&types[]=B738',
  )
})

test.each([
  ['a record', { a: [1] }, '{"a":[1]}', 'application/json'],
  ['a text', ' {"a": 1} ', ' {"a": 1} ', 'text/plain;charset=utf-8'],
])('%s as body', async (_, body, sent, type) => {
  // Origin is given so that its absence at the server, checked below, proves that the client drops
  // it.
  const client = http.create({ 'App-Version': '3.1.5', Origin: 'http://elsewhere' })
  client.defaults.headers.common.Authorization = 'Bearer t'
  await client.post(base, body)
  expect(received.body).toBe(sent)
  expect(received.headers).toMatchObject({
    'content-type': type,
    'app-version': '3.1.5',
    authorization: 'Bearer t',
  })
  expect(received.headers.origin).toBeUndefined()
  // A delete has no argument for a body, so it travels as data among the options.
  await client.delete(base, { data: body })
  expect(received).toMatchObject({ method: 'DELETE', body: sent })
})

// Nulls vanish from records and from lists that hold records, but stay in lists of plain values.
// Text that is not JSON comes through as it is.
test.each([
  ['{"a":1}', { a: 1 }],
  ['Server Error', 'Server Error'],
  ['', ''],
  ['{"a":null,"b":{"c":null,"d":0}}', { b: { d: 0 } }],
  ['[null,{"a":[null]}]', [{ a: [] }]],
  ['[[50,null],null]', [[50, null], null]], // places in lists of values have a meaning
])('the answer %j is read as %j', async (answer, data) => {
  expect(await http.plain.get(base, { headers: { 'x-answer': answer } })).toMatchObject({ data, status: 200 })
})

test('a refusal carries the status and the words of the server', async () => {
  // The caught error becomes the value. Had the call succeeded, there would be no response in it
  // and the next check would fail.
  const error = await http.plain.get(`${base}/refused`).catch(failure => failure)
  expect(error.response).toMatchObject({ status: 400, data: 'Too many rules.' })
})

test('a silent server is left alone when the signal or the time limit says so', async () => {
  const controller = new AbortController()
  const pending = http.plain.get(`${base}/silent`, { signal: controller.signal })
  setTimeout(() => controller.abort(), 20)
  await expect(pending).rejects.toThrow('canceled')
  await expect(http.plain.get(`${base}/silent`, { timeout: 30 })).rejects.toThrow('timeout of 30ms exceeded')
})
