/*
 * Runs the most tracked list against a mocked `get`, so that no request leaves the test.
 */
import { httpClient } from '@/api/http/httpClient'
import { ajaxLiveMostTracked } from './liveListsRequest'

const get = jest.spyOn(httpClient, 'get')
const answer = (data: unknown) => ({ data, status: 200, config: {} })

test('a fault in the body of a live list empties it, an entry without a flight is left out', async () => {
  get.mockResolvedValueOnce(answer('Server Error'))
  expect(await ajaxLiveMostTracked()).toEqual([])
  // Neither null nor the entry lacking `fid` survives, so one of three is left.
  get.mockResolvedValueOnce(answer([null, { order: 3 }, { fid: 1, order: 2 }]))
  expect(await ajaxLiveMostTracked()).toEqual([{ fid: 1, order: 2 }])
})
