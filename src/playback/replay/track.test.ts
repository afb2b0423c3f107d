/*
 * Checks positions between recorded points and the progress along a track. Most cases build a
 * flight of two points and look at its middle, and the last one covers a track with a single
 * point.
 */
import { getInterpolatedPosition, makeTrack, momentAt, progressAt } from './track'

const MINUTE = 60_000
/**
 * The readings of the two points differ, so a test can tell that a moment takes those of the later
 * one.
 */
const flight = (minutes: number, from: [number, number], to: [number, number]) =>
  makeTrack({ 1000: [...from, 100, 45, 200, 300], [1000 + minutes * MINUTE]: [...to, 500, 77, 250, 0] })

// Gaps of 10 minutes lie below the limit of 15 and are flown straight, those of 30 lie above it.
// Where there is no movement, the recorded heading of 77 remains.
test.each<[string, number, [number, number], [number, number], [number, number, heading: number]]>([
  ['straight on over a short gap', 10, [60, 0], [60, 40], [60, 20, 72]],
  ['along the great circle over a long one', 30, [60, 0], [60, 40], [61.5, 20, 90]],
  ['the short way over the 180th meridian', 10, [10, 179], [10, -179], [10, -180, 90]],
  ['nowhere between two points at one place', 10, [10, 20], [10, 20], [10, 20, 77]],
  ['nowhere during a long stay', 30, [10, 20], [10, 20], [10, 20, 77]],
])('an aircraft flies %s', (_, minutes, from, to, [latitude, longitude, heading]) => {
  const halfway = getInterpolatedPosition(flight(minutes, from, to), 0, 1000 + (minutes * MINUTE) / 2)
  expect(halfway.latitude).toBeCloseTo(latitude, 1)
  expect(halfway.longitude).toBeCloseTo(longitude, 1)
  expect(Math.abs(halfway.heading - heading)).toBeLessThan(1)
  expect(halfway).toMatchObject({ altitude: 500, speed: 250, verticalSpeed: 0 })
})

test('a track of one point has nowhere to go', () => {
  const track = makeTrack({ 1000: [10, 20, 100, 45, 200, 300] })
  expect(progressAt(track, 1000)).toBe(0)
  // No time is later than the only one, so the point itself comes back without interpolation.
  expect(momentAt(track, 50)).toMatchObject({ index: 0, moment: { latitude: 10, heading: 45 } })
})
