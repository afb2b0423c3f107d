/*
 * Checks how pending requests end and how the bearer header follows the account, using the app's
 * own client with its `get` replaced by a spy.
 */
import { API_CANCELLED, API_FAILED, requestError } from './errors'
import { httpClient, setBearerToken } from './httpClient'
import { latestRequest } from './latestRequest'

const get = jest.spyOn(httpClient, 'get')
// Stays unanswered until it is cancelled.
const silence: typeof httpClient.get = (_address, options) =>
  new Promise((_resolve, reject) => options!.signal!.addEventListener('abort', reject))

test('a request that gave way or was cancelled is told from one that took too long', async () => {
  get.mockImplementation(silence)
  const latest = latestRequest()
  const ask = (timeout?: number) =>
    latest(signal => httpClient.get('/', { signal }), timeout).catch(error => requestError(error).message)
  // Has no time-out, so only the request after it can end it; that one then runs out of its 5 ms
  // and counts as a failure.
  const first = ask()
  const second = ask(5)
  expect(await Promise.all([first, second])).toEqual([API_CANCELLED, API_FAILED])
  const third = ask()
  latest.cancel()
  expect(await third).toBe(API_CANCELLED)
})

test('the bearer token goes with the account', () => {
  // `setBearerToken` changes this same object, so the reference stays current.
  const { common } = httpClient.defaults.headers
  setBearerToken('abc')
  expect(common.Authorization).toBe('Bearer abc')
  setBearerToken(undefined)
  // The key itself must be gone, not merely undefined.
  expect(common).not.toHaveProperty('Authorization')
})
