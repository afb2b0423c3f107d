/*
 * Checks that -80 in an 800-point container becomes 720, and that -900, clamped to 0, drops out.
 */
import { resolveSnapPoints } from './snapPoints'

test.each([
  ['from the top of the container', ['50%', -80], 800, ['50%', 720]],
  ['not at nothing', [0, '', 167, -900], 800, [167]],
])('a sheet stops %s', (_, points, height, result) => {
  expect(resolveSnapPoints(points, height)).toEqual(result)
})
