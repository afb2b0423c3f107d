/*
 * Checks the sun's position at known moments and the circle of night derived from it.
 */
import { calculatePositionOfSun, getShadowPosition, getShadowRadiusFromAngle } from './sun'

test.each([
  ['noon at an equinox', '2025-03-20T12:00:00Z', 0, 1.9],
  ['noon at the June solstice', '2025-06-21T12:00:00Z', 23.44, 0.5],
  ['just after midnight', '2025-02-11T00:00:10Z', -14, -176.5],
])('the sun at %s', (_, time, latitude, longitude) => {
  const sun = calculatePositionOfSun(new Date(time))
  expect(Math.abs(sun.latitude - latitude)).toBeLessThan(0.3)
  expect(Math.abs(sun.longitude - longitude)).toBeLessThan(0.3)
})

test('the night lies opposite the sun and ends at the horizon', () => {
  // The longitude is not wrapped: 210 stays, rather than -150.
  expect(getShadowPosition({ latitude: 10, longitude: 30 })).toEqual({ latitude: -10, longitude: 210 })
  expect(Math.round(getShadowRadiusFromAngle(0.566666))).toBe(9_944_546)
  // 90 - 6 leaves 84 degrees of arc, at about 111,195 metres each.
  expect(Math.round(getShadowRadiusFromAngle(6))).toBe(9_340_386)
})
