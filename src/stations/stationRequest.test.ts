/*
 * Checks that the two station questions cancel each other and that both forms of a coverage become
 * the same list of points. The one-time answers of the mocked get are used up in the order of the
 * calls, so each must be set before its question.
 */
import { httpClient } from '@/api/http/httpClient'
import { ajaxStationData, ajaxStationRange } from './stationRequest'

const get = jest.spyOn(httpClient, 'get')
const answer = (data: unknown) => ({ data, status: 200, config: {} })
// Stays unanswered until it is cancelled.
const silence: typeof httpClient.get = (_address, options) =>
  new Promise((_resolve, reject) => options!.signal!.addEventListener('abort', reject))

test('only the newest question about a station is answered', async () => {
  get.mockImplementationOnce(silence)
  // Not awaited here: it settles only when the range question below aborts it, and then gives an
  // empty list.
  const data = ajaxStationData({ sn: 'EXT-1' }, {})
  // GeoJSON puts the longitude first, so [5, 45] becomes latitude 45, longitude 5. The point with
  // longitude 0 is dropped.
  const coordinates = [
    [
      [5, 45],
      [0, 45],
      [6, 46],
    ],
  ]
  get.mockResolvedValueOnce(answer({ coords: { geometry: { coordinates } } }))
  const range = ajaxStationRange({ sn: 'EXT-1' }, {})
  expect(await data).toEqual([])
  expect(await range).toEqual({
    sn: 'EXT-1',
    range: [
      { latitude: 45, longitude: 5 },
      { latitude: 46, longitude: 6 },
    ],
  })
  get.mockResolvedValueOnce(answer({ coords: { a: { lat: 45, lng: 5 }, b: { lat: 45, lng: 0 } } }))
  expect(await ajaxStationRange({ sn: 'EXT-1' }, {})).toMatchObject({
    range: [{ latitude: 45, longitude: 5 }],
  })
})
