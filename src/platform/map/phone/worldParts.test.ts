/*
 * Cuts the area of a large circle with `worldParts` and compares the westernmost and easternmost
 * longitude of each part.
 */
import { circleShape } from '@/platform/map/shapes/rings'
import { worldParts } from './worldParts'

/**
 * 9,340,386 / 6,371,008 radians are about 84 degrees: around longitude 150 the circle reaches from
 * 66 to 234, and 234 comes in again at -126.
 */
const QUARTER = 9_340_386 // metres, of the deep night

const edgesOf = (parts: ReturnType<typeof worldParts>) =>
  parts.map(part => {
    const longitudes = part.map(({ longitude }) => Math.round(longitude))
    return [Math.min(...longitudes), Math.max(...longitudes)]
  })

test.each([
  ['in one piece', { latitude: 0, longitude: 20 }, [[-64, 104]]],
  [
    'in two across the 180th meridian',
    { latitude: 0, longitude: 150 },
    [
      [-180, -126],
      [66, 180],
    ],
  ],
  ['around the world when it holds a pole', { latitude: -23, longitude: 150 }, [[-180, 180]]],
])('the night is drawn %s', (_, center, edges) => {
  const parts = worldParts(circleShape(center, QUARTER).area)
  expect(edgesOf(parts)).toEqual(edges)
  expect(parts.flat().every(({ latitude }) => Math.abs(latitude) <= 85)).toBe(true)
})
