/** @jest-environment node */
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { create, fromBinary, toBinary } from '@bufbuild/protobuf'
import { CountSchema, Flights, KeyValueSchema } from '@/api/live/flights_pb'
import { liveTransport } from './liveTransport'

/**
 * One part of a body: its kind, a length of four bytes, then the content. Only the last length
 * byte is filled, so content must stay under 256 bytes. The trailer text for status 0 has 15
 * bytes, which gives 80 00 00 00 0f.
 */
const part = (kind: number, content: Uint8Array) =>
  Buffer.concat([Buffer.from([kind, 0, 0, 0, content.length]), content])
const message = part(0, toBinary(CountSchema, create(CountSchema, { v: 12_345 })))
const trailers = (text: string) => part(0x80, Buffer.from(text))

const received: Record<string, unknown>[] = []
const server = createServer(async (request, response) => {
  const chunks: Buffer[] = []
  for await (const chunk of request) chunks.push(chunk)
  // The first five bytes are the kind and the length; the message follows them.
  const question = fromBinary(KeyValueSchema, Buffer.concat(chunks).subarray(5))
  received.push({ url: request.url, question, deadline: request.headers['grpc-timeout'] })
  const answers: Record<string, () => unknown> = {
    sound: () => response.end(Buffer.concat([message, trailers('grpc-status:0\r\n')])),
    refused: () => response.end(trailers('grpc-status:16\r\ngrpc-message:Unknown\r\n')),
    'refused at once': () => response.setHeader('grpc-status', '14').end(),
    broken: () => response.writeHead(502).end(),
  }
  // A key without an entry, such as silent, leaves the request open.
  answers[question.k]?.()
})

let transport: ReturnType<typeof liveTransport.create>
beforeAll(async () => {
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve))
  transport = liveTransport.create(`http://127.0.0.1:${(server.address() as AddressInfo).port}`)
})
afterAll(() => {
  server.closeAllConnections()
  server.close()
})

const ask = (k: string, options?: { signal?: AbortSignal; timeout?: number }) =>
  transport.unary(Flights.method.getStatistics, { k }, options)

test('a call sends its message and reads the one that comes back', async () => {
  expect(await ask('sound', { timeout: 7500 })).toMatchObject({ v: 12_345 })
  // The whole list must match, its length included, so this has to be the first test that reaches
  // the server.
  expect(received).toMatchObject([
    { url: '/Flights/GetStatistics', question: { k: 'sound' }, deadline: '7500m' },
  ])
})

// The refusal stands in the trailers, in a header, or in the HTTP status itself.
test.each([
  ['refused', 'status 16'],
  ['refused at once', 'status 14'],
  ['broken', '502'],
])('a call that is %s fails', async (kind, words) => {
  await expect(ask(kind)).rejects.toThrow(words)
})

test('a silent service is left alone when the signal or the time limit says so', async () => {
  await expect(ask('silent', { timeout: 30 })).rejects.toThrow('abort')
  const controller = new AbortController()
  const pending = ask('silent', { signal: controller.signal })
  // The call runs up to its first wait before it returns, so it already listens to the signal
  // here.
  controller.abort()
  await expect(pending).rejects.toThrow('abort')
})

test('a call whose answer breaks off ends with its time limit', async () => {
  // As on an iPhone, where the reading of such a body never ends.
  const arrayBuffer = () => new Promise<ArrayBuffer>(() => {})
  // Only the next fetch is replaced. Its empty response counts as good, so the call gets as far as
  // reading the body and hangs there.
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(Object.assign(new Response(), { arrayBuffer }))
  await expect(ask('sound', { timeout: 30 })).rejects.toThrow('abort')
})
