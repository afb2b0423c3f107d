import { request } from 'node:http'
import { Readable } from 'node:stream'
import { startServer } from './startServer'

/** As `fetch`, but for the local host names, which Node.js does not resolve. */
export const hostFetch = async (input: string | URL | Request, init: RequestInit = {}): Promise<Response> => {
  const asked = new Request(input, init)
  const { host, pathname, port, search } = new URL(asked.url)
  const body = Buffer.from(await asked.arrayBuffer())
  const headers = { ...Object.fromEntries(asked.headers), host, 'content-length': body.length }
  return new Promise((resolve, reject) => {
    const { method, signal } = asked
    const sent = request(
      { host: '127.0.0.1', port, path: pathname + search, method, headers, signal },
      answer => {
        const { headers: fields, statusCode: status } = answer
        const hasBody = status !== 204 && status !== 304
        resolve(
          new Response(hasBody ? (Readable.toWeb(answer) as ReadableStream) : null, {
            status,
            headers: Object.entries(fields).map(([name, value]): [string, string] => [name, String(value)]),
          }),
        )
      },
    )
    sent.on('error', reject)
    sent.end(body)
  })
}

/** Noon of a winter day: the start of the tests' world. */
export const testNow = Date.UTC(2025, 0, 6, 12)

/** A server of its own for a test file, with a clock that stands still. */
export async function startTestServer() {
  const server = await startServer({ port: 0, now: testNow, rate: 0, test: true })
  const { settings } = server
  const ask = (address: string, init?: RequestInit) =>
    hostFetch(address.startsWith('/') ? settings.webApi + address : address, init)
  return {
    ...server,
    ask,
    /** What the answer holds is for the test to say. */
    json: async (address: string, init?: RequestInit): Promise<any> => (await ask(address, init)).json(),
    post: (address: string, body: unknown, init?: RequestInit) =>
      ask(address, { method: 'POST', body: JSON.stringify(body), ...init }),
  }
}

/** Waits for what follows from an answer. */
export async function until(isReached: () => unknown) {
  for (const end = Date.now() + 4000; !(await isReached()); ) {
    if (Date.now() > end) throw new Error(`In vain: ${isReached}`)
    await new Promise(resolve => setTimeout(resolve, 5))
  }
}
