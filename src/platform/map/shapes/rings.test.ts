/*
 * Holds the ring geometry to worked positions: how longitudes run on across the 180th meridian,
 * which ring counts as the whole map, and where the points of a circle lie. Circles are measured
 * with a formula of the test's own, apart from the one in `circleShape`.
 */
import { placeOf } from '@/platform/map/geo/mercator'
import { circleShape, closedRing, coversWorld, holdsPlace } from './rings'

const points = (...pairs: [number, number][]) =>
  pairs.map(([latitude, longitude]) => ({ latitude, longitude }))

test('a ring crosses the 180th meridian on the shorter way and is closed', () => {
  // From -170 to 170 are 340 degrees, so -170 becomes 190; from there 175 is only 15 away and
  // stays.
  const corners = points([0, 170], [10, -170], [20, 175])
  expect(closedRing(corners)).toEqual([
    [170, 0],
    [190, 10],
    [175, 20],
    [170, 0],
  ])
  expect(holdsPlace(corners, placeOf({ latitude: 10, longitude: 180 }))).toBe(true)
  expect(holdsPlace(corners, placeOf({ latitude: 1, longitude: 185 }))).toBe(false)
})

test('only a ring along the map’s edges covers the world', () => {
  // The points at longitude 0 keep each step within 180 degrees: straight from -179.999999 to
  // 179.999999 `closedRing` would go the short way, and the ring would lose its width.
  const edges = points(
    [85, 0],
    [85, -179.999999],
    [-85, -179.999999],
    [-85, 0],
    [-85, 179.999999],
    [85, 179.999999],
  )
  expect(coversWorld(closedRing(edges))).toBe(true)
  expect(coversWorld(closedRing(points([85, -90], [85, 90], [-85, 90], [-85, -90])))).toBe(false)
})

// The sine of the height above the horizon of a point straight over the circle's centre.
const cosineOfDistance = (
  latitude: number,
  longitude: number,
  center: { latitude: number; longitude: number },
) => {
  const [a, b, turn] = [latitude, center.latitude, longitude - center.longitude].map(
    angle => (angle * Math.PI) / 180,
  )
  return Math.sin(a!) * Math.sin(b!) + Math.cos(a!) * Math.cos(b!) * Math.cos(turn!)
}

test.each([
  ['a station ring', { latitude: 52, longitude: 179 }, 463_000, 0],
  ['the night around the north pole', { latitude: 20, longitude: 200 }, 9_944_546, 90],
  ['the night around the south pole', { latitude: -23, longitude: -40 }, 9_340_386, -90],
  ['the night at an equinox', { latitude: 0.2, longitude: 180 }, 9_944_546, 0],
])('every point of %s lies at its radius', (_, center, radius, pole) => {
  const { area, outline } = circleShape(center, radius)
  for (const [longitude, latitude] of outline)
    expect(cosineOfDistance(latitude!, longitude!, center)).toBeCloseTo(Math.cos(radius / 6_371_008), 6)
  // Only a circle that holds a pole gets corners at latitude 90 or -90; at the equinox 0.2 + 89.4
  // degrees fall short of 90.
  expect(area.some(position => position[1] === pole)).toBe(pole !== 0)
  if (pole) expect([outline[0]![0], outline.at(-1)![0]]).toEqual([-180, 180])
})
