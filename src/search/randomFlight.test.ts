/*
 * Checks the search for a random flight against a mocked request: which field becomes the query,
 * which flights are passed over, and when the search gives up. Each test sets what the server
 * answers and looks at the query that comes out or at the number of requests.
 */
import { ajaxSearchRandomFlight } from '@/map/liveLookupRequest'
import { findRandomFlight } from './randomFlight'

jest.mock('@/map/liveLookupRequest')
const request = jest.mocked(ajaxSearchRandomFlight)
beforeEach(() => request.mockReset())

/**
 * With a positive fid and a pr between 0 and 100 this counts as flying; each case adds just the
 * fields it is about.
 */
const flying = { fid: 7, pr: 50 }

test.each([
  ['a number', { ...flying, fnia: 'TP1', acr: 'CS-TJF' }, { key: 'fnia', type: 'flights', query: 'TP1' }],
  ['a callsign', { ...flying, fnia: '', cs: 'TAP1' }, { key: 'fnia', type: 'flights', query: 'TAP1' }],
  ['an address', { ...flying, ms: '4951C2' }, { key: 'acr', type: 'registration', query: '4951C2' }],
])('a flight with %s is looked for by it', async (_, flight, query) => {
  request.mockResolvedValue(flight)
  expect(await findRandomFlight({})).toEqual(query)
})

test('hidden, waiting and landed flights are passed over, five at most', async () => {
  // The first two answers serve one call each, the third all later ones, so that attempts three to
  // five see a landed flight.
  request.mockResolvedValueOnce({ ...flying, fnia: 'TP1', acr: 'BLOCKED' })
  request.mockResolvedValueOnce({ ...flying, fnia: 'TP1', pr: 0 })
  request.mockResolvedValue({ ...flying, fnia: 'TP1', pr: 100 })
  expect(await findRandomFlight({})).toBeUndefined()
  expect(request).toHaveBeenCalledTimes(5)
})

test('a stalled server ends the search after 15 seconds', async () => {
  jest.useFakeTimers()
  request.mockImplementation(
    (_, signal) =>
      new Promise((_, reject) => signal!.addEventListener('abort', () => reject(new Error('canceled')))),
  )
  // The expectation is attached before the clock moves, so that the rejection finds a handler when
  // it comes.
  const search = expect(findRandomFlight({})).rejects.toThrow()
  await jest.advanceTimersByTimeAsync(15_000)
  await search
  // The aborted signal ends the loop, hence no second attempt.
  expect(request).toHaveBeenCalledTimes(1)
  jest.useRealTimers()
})
