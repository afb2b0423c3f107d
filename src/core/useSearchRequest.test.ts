/*
 * Drives the search hook with fake timers and a mocked `get`, so that each test decides when time
 * passes and when a request is answered. Every request lands in `sent` in the order it went out,
 * and the tests answer them late, leave them open or reset the hook. The calls are wrapped in
 * `act`, so that the state has settled before an expectation reads it.
 */
import { act, renderHook } from '@testing-library/react'
import { httpClient } from '@/api/http/httpClient'
import type { HttpOptions } from '@/platform/capabilities'
import { useSearchRequest } from './useSearchRequest'

interface Sent {
  q: unknown
  answer(body: unknown): Promise<void>
}

// Requests stay open until they are answered, or end as cancelled ones do.
let sent: Sent[]
jest.spyOn(httpClient, 'get').mockImplementation(
  (_, { params, signal }: HttpOptions = {}) =>
    new Promise((resolve, reject) => {
      // After an answer the promise is settled, and a later abort no longer changes it.
      signal!.addEventListener('abort', () => reject(new Error('canceled')))
      const answer = (data: unknown) => act(async () => resolve({ data, status: 200, config: {} }))
      sent.push({ q: params!.q, answer })
    }),
)

beforeEach(() => {
  sent = []
  jest.useFakeTimers()
})
afterEach(() => jest.useRealTimers())

const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))
const texts = () => sent.map(({ q }) => q)
function start() {
  const { result } = renderHook(() => useSearchRequest<unknown[]>({ url: 'search' }))
  const search = (text: string, pause?: number) =>
    act(async () => {
      result.current.search(text, pause)
      // Zero milliseconds run a search whose pause is 0, while one with the usual pause goes on
      // waiting.
      await jest.advanceTimersByTimeAsync(0)
    })
  const reset = () => act(async () => result.current.reset())
  return { state: () => result.current, search, reset }
}

test('one request follows a pause in typing, if a word of two letters is typed', async () => {
  const { search, state } = start()
  for (const text of ['A', 'AB', 'A B', 'AB C']) {
    await search(text)
    // One millisecond short of the pause of 350: each text restarts the wait, so that only the
    // last one is sent.
    await wait(349)
  }
  expect(texts()).toEqual([])
  await wait(1)
  expect(texts()).toEqual(['AB C'])
  await sent[0]!.answer([1])

  // No word here is longer than one letter: nothing is sent, and the earlier find keeps its own
  // query.
  await search('A B', 0)
  expect(texts()).toEqual(['AB C'])
  expect(state()).toMatchObject({ data: [1], query: 'AB C' })
})

test('an older answer never replaces a newer one, nor ends its busy mark', async () => {
  const { search, state } = start()
  await search('LIS', 0)
  await search('LISB', 0)
  await sent[0]!.answer(['old'])
  expect(state().data).toBeUndefined()
  expect(state().isRequesting).toBe(true)
  await sent[1]!.answer(['new'])
  expect(state()).toMatchObject({ data: ['new'], query: 'LISB', isRequesting: false })

  // Still waiting when 'Porto' takes over its timer, so it is never sent.
  await search('LISBO')
  await search('Porto', 0)
  await wait(350)
  expect(texts()).toEqual(['LIS', 'LISB', 'Porto'])
})

test('a reset drops what was found, the request under way and the waiting search', async () => {
  const { reset, search, state } = start()
  await search('LIS', 0)
  await sent[0]!.answer([1])
  await search('LISB', 0)
  await search('LISBO')
  await reset()
  await wait(350)
  expect(texts()).toEqual(['LIS', 'LISB'])
  expect(state().data).toBeUndefined()
  expect(state().isRequesting).toBe(false)
})

test.each([
  ['a list', [1]],
  ['a record', { data: [1] }],
])('a fault or a stalled server leaves what was found in %s', async (_, answer) => {
  const { search, state } = start()
  await search('LIS', 0)
  await sent[0]!.answer(answer)
  await search('LISB', 0)
  await sent[1]!.answer('Server Error')
  const problem = 'problemConnectingToServer'
  expect(state()).toMatchObject({ data: [1], problem, isRequesting: false })
  await search('LISBO', 0)
  // The hook's default timeout; this request is never answered.
  await wait(15_000)
  expect(state()).toMatchObject({ data: [1], query: 'LIS', isRequesting: false })
})
