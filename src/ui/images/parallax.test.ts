/*
 * Pins the arithmetic of the carousel: photo scales and neighbour offset, then resting places
 * beyond both ends.
 */
import { nearestPlace, parallax } from './parallax'

test('the centred photo fills the width between the insets, its neighbours stand a gap beside it', () => {
  // (400 - 48) / 400 is 0.88, times 0.926 is 0.81488; the offset is (400 - 325.952) / 2 + 24 - 8 =
  // 53.024.
  const { scale, adjacentScale, offset } = parallax(400, 24, 8)
  expect(scale).toBeCloseTo(0.88)
  expect(adjacentScale).toBeCloseTo(0.81488)
  expect(offset).toBeCloseTo(53.024)
})

test.each([
  ['stays on the last photo', false, -1090, { place: 2, photo: 2 }],
  ['stays on the first photo', false, 290, { place: 0, photo: 0 }],
  ['leads on to the first photo of an endless row', true, -1090, { place: 3, photo: 0 }],
  ['leads back to the last photo of an endless row', true, 290, { place: -1, photo: 2 }],
])('a slow drag beyond the end %s', (_, isEndless, offset, rest) => {
  expect(nearestPlace(offset, 400, 3, isEndless)).toEqual(rest)
})
