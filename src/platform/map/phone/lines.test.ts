/*
 * Checks how a line's properties are fitted to each system's map: when a native line can be used
 * again, what Android's is told, and how Apple's is cut into pieces.
 */
import { androidLine, appleLines, lineKey } from './lines'

const coordinates = [
  { latitude: 0, longitude: 0 },
  { latitude: 1, longitude: 1 },
]

test('a line that loses its colours or dashes is made anew', () => {
  const plain = lineKey({ coordinates })
  expect(lineKey({ coordinates, strokeColors: ['red', 'blue'] })).not.toBe(plain)
  expect(lineKey({ coordinates, lineDashPattern: [10, 10] })).not.toBe(plain)
  // Neither the places nor a single colour count, so an emptied line keeps its kind.
  expect(lineKey({ coordinates: [], strokeColor: 'red' })).toBe(plain)
})

test("Android's line is told what it draws as the others do", () => {
  // The first colour goes, as the piece between the two points takes that of its end. At 2 pixels
  // a point, dashes of 25 and 15 become 50 and 30.
  expect(androidLine({ coordinates, strokeColors: ['red', 'blue'], lineDashPattern: [25, 15] }, 2)).toEqual({
    strokeColors: ['blue'],
    lineDashPattern: [50, 30],
  })
})

test("on Apple's map each point of a long line keeps its colour, and the line goes the short way round", () => {
  const across = [
    { latitude: 50, longitude: 170 },
    { latitude: 50, longitude: 179 },
    { latitude: 50, longitude: -179 },
  ]
  const [west, east, ...more] = appleLines({ coordinates: across, strokeColors: ['red', 'green', 'blue'] })
  const colorAt = (line: typeof west, longitude: number) =>
    line!.strokeColors[line!.coordinates.findIndex(point => point.longitude === longitude)]
  expect([170, 179, 180].map(longitude => colorAt(west, longitude))).toEqual(['red', 'green', 'blue'])
  expect([-180, -179].map(longitude => colorAt(east, longitude))).toEqual(['blue', 'blue'])
  // Two given points and the edge make three; the others were put in along the great circle.
  expect(west!.coordinates.length).toBeGreaterThan(5)
  expect(more).toEqual([])
})
