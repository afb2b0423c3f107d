/*
 * Plays touches to `Touches` on a fake clock and notes who hears them. The two squares lie around
 * 0, 0, so that `middle` is in both, and latitude 60 only in the larger. Repeated reports have to
 * count once, and a marker's point has to arrive in pixels.
 */
import type { LatLng } from '@/platform/capabilities'
import { device } from '@/platform/device'
import { Touches } from './touches'

const square = (size: number): LatLng[] =>
  [
    [-size, -size],
    [-size, size],
    [size, size],
    [size, -size],
  ].map(([latitude, longitude]) => ({ latitude: latitude!, longitude: longitude! }))

const middle = { latitude: 0, longitude: 0 }

beforeEach(() => {
  jest.useFakeTimers()
})
afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})

test('a touch counts once, for the topmost of what the system tells of', async () => {
  const heard: string[] = []
  const touches = new Touches(() => undefined)
  const hear = (name: string) => () => void heard.push(name)
  touches.add({ current: { coordinates: square(40), zIndex: 3, onPress: hear('area') } })
  touches.add({ current: { coordinates: square(80), zIndex: 2, onPress: hear('ground') } })

  touches.onPolygon(middle)
  touches.onPolygon(middle) // both polygons are told
  expect(heard).toEqual(['area'])

  // Longer than the 400 ms of `ONE_TOUCH`, so what follows is a new touch.
  jest.advanceTimersByTime(1000)
  await touches.onMarker({ coordinate: middle, position: { x: 1, y: 2 } }, { onPress: hear('marker') })
  // Dropped, since the marker has just set `heardAt`.
  touches.onPolygon(middle)
  jest.advanceTimersByTime(1000)
  // Goes on to `onPolygon`: latitude 60 is beyond `area`, which ends at 40, but within `ground`.
  await touches.onMarker({ coordinate: { latitude: 60, longitude: 0 } }, {}) // nobody listens to it
  expect(heard).toEqual(['area', 'marker', 'ground'])
})

test("on Apple's map a marker is where the map says, in pixels", async () => {
  jest.replaceProperty(device, 'os', 'ios')
  jest.spyOn(device, 'window').mockReturnValue({ width: 400, height: 800, scale: 3 })
  const onPress = jest.fn()
  const touches = new Touches(async () => ({ x: 100, y: 200 }))
  // `position` is passed over: the point comes from `pointOf`, times the scale of 3.
  await touches.onMarker({ coordinate: middle, position: { x: 0, y: 0 } }, { onPress })
  expect(onPress).toHaveBeenCalledWith({ x: 300, y: 600 })
})
