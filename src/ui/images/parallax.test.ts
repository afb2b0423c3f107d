import { parallax } from './parallax'

test('the centred photo fills the width between the insets, its neighbours stand a gap beside it', () => {
  const { scale, adjacentScale, offset } = parallax(400, 24, 8)
  expect(scale).toBeCloseTo(0.88)
  expect(adjacentScale).toBeCloseTo(0.81488)
  expect(offset).toBeCloseTo(53.024)
})
