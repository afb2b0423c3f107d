/*
 * Designators are matched by case: "B77W" gives 12, but "b77w" falls back to 0.
 */
import { getModel } from './iconModels'

test.each([
  ['A320', 0],
  ['B77W', 12],
  ['J328', 15],
  ['PA12', 21],
  ['UF13', 21],
  ['EC35', 24],
  ['H160', 25],
  ['GRND', 32],
  ['', 0],
  ['b77w', 0],
])('the type "%s" has picture model %i', (designator, model) => {
  expect(getModel(designator)).toBe(model)
})
