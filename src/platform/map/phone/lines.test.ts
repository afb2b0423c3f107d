import { androidLine, lineKey } from './lines'

const coordinates = [
  { latitude: 0, longitude: 0 },
  { latitude: 1, longitude: 1 },
]

test('a line that loses its colours or dashes is made anew', () => {
  const plain = lineKey({ coordinates })
  expect(lineKey({ coordinates, strokeColors: ['red', 'blue'] })).not.toBe(plain)
  expect(lineKey({ coordinates, lineDashPattern: [10, 10] })).not.toBe(plain)
  expect(lineKey({ coordinates: [], strokeColor: 'red' })).toBe(plain)
})

test("Android's line is told what it draws as the others do", () => {
  expect(androidLine({ coordinates, strokeColors: ['red', 'blue'], lineDashPattern: [25, 15] }, 2)).toEqual({
    strokeColors: ['blue'],
    lineDashPattern: [50, 30],
  })
})
