/*
 * Checks how the camera finds a centre and a zoom for padding, regions, sets of points and
 * altitudes. Several tests project the result back through `pointOf` or `coordinateOf`, so they
 * also fail when the camera and the Mercator code disagree. The expected numbers rest on a world
 * 256 points wide at zoom 0 that doubles with each zoom.
 */
import { isSameRegion } from '@/geo/region'
import { cameraForRegion, centerBeside, fitPoints, freeArea, regionInView, zoomOfAltitude } from './camera'
import { coordinateOf, placeOf } from './mercator'
import { pointOf, regionOf, type View } from './view'

const size = { width: 400, height: 800 }

test.each([
  ['is divided by the scale', { left: 100, bottom: 200 }, { left: 50, top: 0, width: 350, height: 700 }],
  [
    'leaves a third free',
    { top: 1200, bottom: 1200 },
    { left: 0, top: 800 / 3, width: 400, height: 800 / 3 },
  ],
  ['shrinks in proportion', { left: 1200, right: 400 }, { left: 200, top: 0, width: 400 / 3, height: 800 }],
])('padding %s', (_, padding, area) => {
  // The scale of 2 turns a left padding of 100 into 50 points. In the last case 600 and 200 points
  // would use up the width of 400, so both shrink to a third, 200 and 66.7, and 133.3 stay free.
  const free = freeArea(size, padding, 2)
  for (const [side, length] of Object.entries(area)) expect(free[side as 'left']).toBeCloseTo(length)
})

test('a padded target stands in the middle of the free area, also on a turned map', () => {
  const target = placeOf({ latitude: 50, longitude: 10 })
  // The free area is 300 wide from x = 100 and 500 high from y = 0, so its middle is at 250, 250.
  // The heading of 70 shows whether the offset from the view's centre is turned along with the
  // map.
  const area = freeArea(size, { left: 100, bottom: 300 }, 1)
  for (const heading of [0, 70]) {
    const view: View = { ...centerBeside(target, 7, heading, size, area), zoom: 7, heading, ...size }
    const point = pointOf(view, target.x, target.y)
    expect(point.x).toBeCloseTo(250)
    expect(point.y).toBeCloseTo(250)
  }
})

test('a map shows more than the region that it is to show, and that whole view again as it is', () => {
  const wide = { latitude: 50, longitude: 10, latitudeDelta: 1, longitudeDelta: 20 }
  // The size is twice as high as wide, so the 20 degrees of longitude decide the zoom and far more
  // latitude than the wanted degree comes into view.
  const shown = regionInView(wide, size)
  expect(shown.longitudeDelta).toBeCloseTo(20)
  expect(shown.latitudeDelta).toBeGreaterThan(5)
  expect(isSameRegion(regionInView(shown, size), shown)).toBe(true)
})

test('a region that a map reported brings back the same view', () => {
  // At this zoom 400 points span about 57 degrees, so the view reaches across the 180th meridian
  // and its region has to survive the wrap.
  const view: View = { ...placeOf({ latitude: 58, longitude: 179 }), zoom: 3.3, heading: 0, ...size }
  const { center, zoom } = cameraForRegion(regionOf(view), size)
  expect(zoom).toBeCloseTo(3.3)
  expect(coordinateOf(center).latitude).toBeCloseTo(58)
  expect(coordinateOf(center).longitude).toBeCloseTo(179)
})

test.each([
  [
    'across the 180th meridian',
    [
      [0, 170],
      [10, -170],
    ],
    [5, 180],
    5,
  ],
  [
    'across the middle',
    [
      [0, -10],
      [10, 10],
    ],
    [5, 0],
    5,
  ],
  [
    'no closer than 14',
    [
      [10, 10],
      [10.0001, 10.0001],
    ],
    [10, 10],
    14,
  ],
  [
    'a single place, without a zoom',
    [
      [10, 10],
      [10, 10],
    ],
    [10, 10],
    undefined,
  ],
  [
    'without unreadable points',
    [
      [10, 10],
      [Number.NaN, 4],
    ],
    [10, 10],
    undefined,
  ],
])('a fit goes %s', (_, points, center, zoom) => {
  // At zoom 5 the world is 256 * 2 ** 5 = 2 ** 13 points wide, so this box holds exactly 20
  // degrees of longitude, the span of the first two cases.
  const fit = fitPoints(
    points.map(([latitude, longitude]) => ({ latitude: latitude!, longitude: longitude! })),
    { width: 2 ** 13 * (20 / 360), height: 4000 },
  )!
  // Compared loosely, because the middle on a Mercator map is not the mean latitude: between 0 and
  // 10 degrees it lies near 5.02.
  expect(coordinateOf(fit.center).latitude).toBeCloseTo(center[0]!, 1)
  // The sign is dropped because 180 and -180 are the same meridian.
  expect(Math.abs(coordinateOf(fit.center).longitude)).toBeCloseTo(center[1]!)
  if (zoom) expect(fit.zoom).toBeCloseTo(zoom)
  else expect(fit.zoom).toBeUndefined()
})

test('points that do not all fit are shown where most of them are', () => {
  // At zoom 4 the width of 400 points spans about 35 degrees: 50, 55 and 60 fit together, while 0
  // and -150 are too far away. The latitudes are a fifth of the longitudes, hence 11 at the
  // centre.
  const longitudes = [0, 50, 55, 60, -150]
  const points = longitudes.map(longitude => ({ latitude: longitude / 5, longitude }))
  const fit = fitPoints(points, size, 4)!
  expect(fit.zoom).toBe(4)
  expect(coordinateOf(fit.center).longitude).toBeCloseTo(55)
  expect(coordinateOf(fit.center).latitude).toBeCloseTo(11)
})

test('where the lowest zoom is too close for the wanted padding, as many as possible are seen whole', () => {
  const longitudes = [-30, 0, 10, 30, 31]
  const points = longitudes.map(longitude => ({ latitude: 0, longitude }))
  // At zoom 4 a degree takes about 11.4 points, so 0 to 31 needs some 353: too much for the padded
  // width of 300, but not for the whole 400 of the last argument. The point at -30 fits in neither
  // along with the others.
  const fit = fitPoints(points, freeArea(size, { right: 100 }, 1), 4, freeArea(size, {}, 1))!
  const view: View = { ...centerBeside(fit.center, 4, 0, size, fit.area), zoom: 4, heading: 0, ...size }
  const seen = points.map(point => pointOf(view, placeOf(point).x, 0).x)
  expect(seen[0]).toBeLessThan(-20)
  expect(seen[1]).toBeGreaterThanOrEqual(18)
  expect(seen[4]).toBeLessThanOrEqual(size.width - 18)
})

test('no point, no fit', () => expect(fitPoints([], size)).toBeUndefined())

test('the altitude decides how much of the ground half the height spans', () => {
  // Half the height, 400 points, has to span 100 km * tan(15°), about 26.8 km. The cosine of 60
  // degrees halves the length of the equator for this latitude.
  const altitude = 100_000
  const zoom = zoomOfAltitude(altitude, 60, 800)
  const metresPerPoint = (40_075_016.686 * Math.cos(Math.PI / 3)) / (256 * 2 ** zoom)
  expect(400 * metresPerPoint).toBeCloseTo(altitude * Math.tan(Math.PI / 12))
})
