/*
 * Checks `buildLine` by unpacking its records again: `places` turns the packed numbers back into
 * positions, end marks and colours, which the tests compare with values worked out by hand.
 * Positions are shares of the world's width, so 360 degrees make 1 and longitude 0 lies at 0.5.
 */
import { mercatorX } from '@/platform/map/geo/mercator'
import { buildLine, LINE_RECORD } from './lineBuilder'

const places = (records: Float32Array) =>
  Array.from({ length: records.length / LINE_RECORD.size }, (_, i) => {
    const at = i * LINE_RECORD.size
    // Offsets in a record count 32-bit numbers, while a view of bytes starts at a byte: hence the
    // factor of 4.
    const color = new Uint8Array(records.buffer, (at + LINE_RECORD.color) * 4, 4)
    return {
      x: records[at]! + records[at + 2]!,
      isLast: records[at + LINE_RECORD.last] === 1,
      color: [...color],
    }
  })

test('a line crosses the 180th meridian in one piece and leaves out unreadable and repeated points', () => {
  const coordinates = [170, 178, 178, Number.NaN, -175].map(longitude => ({ latitude: 10, longitude }))
  const line = places(buildLine({ coordinates }).records)
  // -175 comes out as 185: its x of about 0.014 lies more than half a turn from the 0.994 before
  // it, so a whole turn is added.
  expect(line.map(({ x }) => x)).toEqual([170, 178, 185].map(x => expect.closeTo(mercatorX(x), 10)))
  expect(line.map(({ isLast }) => isLast)).toEqual([false, false, true])
})

test('a senseless longitude does not lead a line around the earth for ever', () => {
  const { west, east } = buildLine({ coordinates: [1e30, 5].map(longitude => ({ latitude: 10, longitude })) })
  expect(Math.max(-west, east)).toBeLessThanOrEqual(1)
})

test('a great circle bends to the pole, with colours that blend along the way', () => {
  const coordinates = [
    { latitude: 50, longitude: -60 },
    { latitude: 50, longitude: 60 },
  ]
  const { records } = buildLine({ coordinates, strokeColors: ['#ff0000', '#0000ff80'], geodesic: true })
  const line = places(records)
  expect(line.length).toBeGreaterThan(60)
  expect(line[0]!.color).toEqual([255, 0, 0, 255])
  expect(line.at(-1)!.color).toEqual([0, 0, 255, 128])
  // Longitude 0 is halfway between the ends, where red has fallen from 255 to about 127.
  const middle = line.find(({ x }) => Math.abs(x - 0.5) < 0.005)!
  expect(middle.color[0]).toBeGreaterThan(110)
  expect(middle.color[0]).toBeLessThan(145)
})

test('dashes need both a dash and a gap', () => {
  const coordinates = [
    { latitude: 0, longitude: 0 },
    { latitude: 0, longitude: 36 },
  ]
  const dashed = buildLine({ coordinates, lineDashPattern: [25, 15] })
  // 36 of 360 degrees are 0.1 of the world's width.
  expect(dashed).toMatchObject({ dashes: { dash: 25, gap: 15 }, lengths: [0, expect.closeTo(0.1)] })
  expect(buildLine({ coordinates, lineDashPattern: [10] }).dashes).toEqual({ dash: 10, gap: 10 })
  expect(buildLine({ coordinates }).dashes).toBeUndefined()
})
