/*
 * Checks isOverhead with aircraft placed due south of a fixed user, so that distance depends on
 * latitude alone.
 */
import { isOverhead } from './overhead'

const user = { latitude: 50, longitude: 8 }
const MILE = 1 / 60 // degrees of latitude for a nautical mile
/**
 * At 200 miles with heading 360, the aircraft is moved 160 miles ahead and ends 40 from the user,
 * within the limit of 50.
 */
const south = (miles: number, fields = {}) => ({
  latitude: 50 - miles * MILE,
  longitude: 8,
  heading: 180,
  altitude: 30_000,
  ...fields,
})

test.each([
  ['near', south(49), true],
  ['flying away', south(51), false],
  ['coming near', south(200, { heading: 360 }), true],
  ['too far to come near', south(251, { heading: 360 }), false],
  ['without a heading', south(10, { heading: undefined }), false],
  ['taking off', south(1, { altitude: 649 }), false],
])('an aircraft %s', (_, aircraft, expected) => {
  expect(isOverhead(aircraft, user, 'ft')).toBe(expected)
})

// In metres 653 ft is about 199.0 and 655 ft about 199.6, which rounds up to the limit of 200.
test('the lowest altitude is a round number in the unit of the user', () => {
  expect([653, 655].map(altitude => isOverhead(south(1, { altitude }), user, 'm'))).toEqual([false, true])
})
