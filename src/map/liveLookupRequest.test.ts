/*
 * Checks how both lookups are sent and what they make of an answer without a flight. Without
 * tokens they go out by `get`, and the flight search stands in the address; for a station owner
 * they go out by `post`, with search and credentials in the body.
 */
import { httpClient } from '@/api/http/httpClient'
import { url } from '@/api/http/url'
import { ajaxSearchLiveFlight, ajaxSearchRandomFlight } from './liveLookupRequest'

const get = jest.spyOn(httpClient, 'get')
const post = jest.spyOn(httpClient, 'post')
const answer = (data: unknown) => ({ data, status: 200, config: {} })

test('lookups of a station owner are posted with the credentials', async () => {
  get.mockResolvedValue(answer({ id: '5' }))
  post.mockResolvedValue(answer({ id: '5' }))
  expect(await ajaxSearchLiveFlight('TP 1&2', {})).toEqual({ id: '5' })
  // The space and the ampersand are escaped to stay part of the search.
  expect(get.mock.calls[0]![0]).toBe(`${url.api.flightLocation}TP%201%262`)

  const owner = { qz_token: 'q', token: 'u' }
  const credentials = { qz_token: 'q', app_token: true, token: 'u' }
  await ajaxSearchLiveFlight('TP1', owner)
  await ajaxSearchRandomFlight(owner)
  expect(post.mock.calls.map(([address, body]) => [address, body])).toEqual([
    [url.api.flightLocation, { params: { search: 'TP1', type: 'flight', ...credentials } }],
    [url.api.flightRandom, { params: credentials }],
  ])
})

// An empty array counts as no flight too, so all three bodies give {}.
test.each([[null], [''], [[]]])('a body of %j names no flight', async body => {
  get.mockResolvedValue(answer(body))
  expect(await ajaxSearchLiveFlight('TP1', {})).toEqual({})
  expect(await ajaxSearchRandomFlight({})).toEqual({})
})
