/*
 * Checks which area is asked for and how the body of an answer is read. The second test replaces
 * `httpClient.get`, so its answers come from the mock.
 */
import { httpClient } from '@/api/http/httpClient'
import { ajaxRunways, runwayBounds } from './runwaysRequest'

const region = (latitude: number, longitude: number) => ({
  latitude,
  longitude,
  latitudeDelta: 2,
  longitudeDelta: 4,
})

// Latitude 10 with a delta of 2 spans 9 to 11, and the margin makes that 8.5 to 11.5.
test.each([
  ['widened by half a degree', 10, 20, [8.5, 11.5, 17.5, 22.5]],
  ['cut at the pole', 89, 20, [87.5, 90, 17.5, 22.5]],
  ['cut at the date line', 10, 178, [8.5, 11.5, 175.5, 180]],
])('the area asked for is %s', (_, latitude, longitude, bounds) => {
  const area = runwayBounds(region(latitude, longitude))
  expect([area.minY, area.maxY, area.minX, area.maxX]).toEqual(bounds)
})

test('a body that is no list is a failure, an empty one means no runways', async () => {
  const get = jest.spyOn(httpClient, 'get')
  // The status is 200, so it is the body alone that makes this a failure.
  get.mockResolvedValueOnce({ data: 'Server Error', status: 200, config: {} })
  await expect(ajaxRunways(region(10, 20), {})).rejects.toThrow('API request failed')
  get.mockResolvedValueOnce({ data: '', status: 200, config: {} })
  expect(await ajaxRunways(region(10, 20), {})).toEqual([])
})
