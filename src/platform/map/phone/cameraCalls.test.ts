/*
 * Checks which numbers the camera calls hand to a phone's map, with mock functions in place of the
 * native one. The maps start over `home` at zoom 11, and results are turned back into a center,
 * zoom or point before they are compared.
 */
import { device } from '@/platform/device'
import { altitudeOfZoom, cameraForRegion } from '@/platform/map/geo/camera'
import { placeOf } from '@/platform/map/geo/mercator'
import { pointOf, regionOf, wholeSpan } from '@/platform/map/geo/view'
import { cameraCalls, type Shown } from './cameraCalls'

const size = { width: 1280, height: 800 }
const home = { latitude: 50, longitude: 10 }

/**
 * `cameraCalls` reads the system once, when it is called: a test has to replace `device.os` before
 * it comes here.
 */
function makeMap(minZoomLevel = 0) {
  const region = regionOf({ ...placeOf(home), ...size, zoom: 11, heading: 0 })
  const shown: Shown = { ...size, region, minZoomLevel }
  const map = {
    animateCamera: jest.fn(),
    setCamera: jest.fn(),
    getCamera: jest.fn(),
    animateToRegion: jest.fn(),
    fitToCoordinates: jest.fn(),
  }
  return { map, calls: cameraCalls(map, shown) }
}

// This also puts back the replaced `device.os`.
afterEach(() => {
  jest.restoreAllMocks()
})

test("a fit keeps to the map's lowest zoom, and then to the least padding", () => {
  const { map, calls } = makeMap(4.5)
  const farApart = [home, { latitude: 50, longitude: 60 }, { latitude: 50, longitude: 150 }]
  calls.fitToCoordinates(farApart, { edgePadding: { left: 500 }, leastPadding: {} })
  const { center, zoom } = cameraForRegion(map.animateToRegion.mock.calls[0][0], size)
  expect(zoom).toBeCloseTo(4.5)
  // The center lies at 35 degrees, midway between the first two places: the third is given up, and
  // the left padding no longer pushes the view aside.
  expect(center.x).toBeCloseTo((placeOf(home).x + placeOf(farApart[1]!).x) / 2)
})

test("Apple's map is told the corners of a fit", () => {
  jest.replaceProperty(device, 'os', 'ios')
  const { map, calls } = makeMap()
  // The middle of these latitudes is 40, but on the Mercator map it is about 48. Corners leave no
  // doubt which is meant.
  const tall = [
    { latitude: 10, longitude: 10 },
    { latitude: 70, longitude: 12 },
  ]
  calls.fitToCoordinates(tall)
  const [[north, south]] = map.fitToCoordinates.mock.calls[0]
  expect([north.latitude, south.latitude]).toEqual([expect.closeTo(70, 5), expect.closeTo(10, 5)])
})

test('a padded move that follows a jump to another zoom is aimed for that one', () => {
  jest.replaceProperty(device, 'os', 'ios')
  const { map, calls } = makeMap()
  calls.setCamera({ altitude: altitudeOfZoom(6, home.latitude, size.height) })
  calls.animateCamera({ center: home }, { edgePadding: { bottom: 400 * device.window().scale } })
  const [{ center }] = map.animateCamera.mock.calls[0]
  const target = placeOf(home)
  const view = { ...placeOf(center), ...size, zoom: 6, heading: 0 }
  // Padding of 400 points leaves the upper 400 of 800 free, with their middle at 200. Worked out
  // for the old zoom 11, the shift would shrink to a 32nd and the target would stand near 394.
  expect(pointOf(view, target.x, target.y).y).toBeCloseTo(200, 0)
})

test('no region reaches the map over which it would end the app', () => {
  const { map, calls } = makeMap()
  calls.animateToRegion({ ...home, latitudeDelta: Number.NaN, longitudeDelta: 3 })
  expect(map.animateToRegion).not.toHaveBeenCalled()
  calls.animateToRegion({ ...home, latitudeDelta: 390, longitudeDelta: 360 }, 0)
  expect(map.animateToRegion).toHaveBeenCalledWith({ ...home, latitudeDelta: 180, longitudeDelta: 359 }, 0)
})

// A negative span has crossed the 180th meridian and gains 360. A span of 0 has both edges on one
// meridian, which means the whole turn.
test.each([
  [20, 20],
  [-340, 20], // from 170 to -170
  [0, 360],
])('a reported span of %i degrees is one of %i', (longitudeDelta, whole) => {
  expect(wholeSpan({ ...home, latitudeDelta: 10, longitudeDelta }).longitudeDelta).toBe(whole)
})
