/*
 * Checks that ajaxRouteAirlines gives the same rows whether the body is a bare array or a record
 * that holds the array under data.
 */
import { httpClient } from '@/api/http/httpClient'
import { ajaxRouteAirlines } from './routeFlightsRequest'

const tap = { alic: 'TAP', alia: 'TP', alna: 'TAP Air Portugal' }

test.each([
  ['a list', [tap]],
  ['a record with a list', { data: [tap] }],
])('the airlines of a route may come as %s', async (_, data) => {
  jest.spyOn(httpClient, 'get').mockResolvedValueOnce({ data, status: 200, config: {} })
  expect(await ajaxRouteAirlines({ origin: 'LPPT', destination: 'EGLL', date: 0 }, 'en')).toEqual([tap])
})
