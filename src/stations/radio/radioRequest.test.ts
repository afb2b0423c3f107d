/*
 * Feeds ajaxVHFList three answers with status 200 and checks that entries survive only when their
 * value is an array. The error record holds nothing but texts, so it ends as an empty record.
 */
import { httpClient } from '@/api/http/httpClient'
import { ajaxVHFList } from './radioRequest'

test.each([
  ['a text with status 200', 'Server Error', {}],
  ['an error record', { status: 'error', msg: 'Busy' }, {}],
  ['the list', { Spain: [{ SN: 'EXTVHF1' }] }, { Spain: [{ SN: 'EXTVHF1' }] }],
])('of %s only the countries count', async (_, data, expected) => {
  jest.spyOn(httpClient, 'get').mockResolvedValueOnce({ data, status: 200, config: {} })
  expect(await ajaxVHFList()).toEqual(expected)
})
