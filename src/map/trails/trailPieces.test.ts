/*
 * Checks how the pieces of a trail are coloured and filtered before they are drawn, and which
 * flights a filter leaves.
 */
import { mapDefaults } from '@/api/constants/mapFilter'
import type { FlightMarker, RouteSegment } from '@/api/markers/types'
import { drawnPieces, flightsInFilter } from './trailPieces'

const piece = (color: string, colors: string[] = [], more = {}): RouteSegment => ({
  coords: [],
  color,
  colors,
  ...more,
})

test('estimated pieces are black for the selected flight and go on in the last colour for others', () => {
  const pieces = [piece('#bd3d9d', ['#000000', '#123456', '#000000']), piece('#000000'), piece('#000000')]
  expect(drawnPieces(pieces, false, true).map(({ color }) => color)).toEqual([
    '#bd3d9d',
    '#000000',
    '#000000',
  ])
  // The first piece ends in #123456, which the second takes over. The second has no colours of its
  // own, so the third falls back to green.
  const other = drawnPieces(pieces, true, true)
  expect(other.map(({ color }) => color)).toEqual(['#bd3d9d', '#123456', '#19f205'])
  // The first point has no colour before it and becomes green, the last one repeats #123456.
  expect(other[0]!.colors).toEqual(['#19f205', '#123456', '#123456'])
})

test('the flight plan shows only when chosen', () => {
  const plan = piece('rgba(0,0,255,0.9)', [], { fpla: true })
  expect(drawnPieces([plan], false, false)).toEqual([])
  expect(drawnPieces([plan], false, true)).toEqual([plan])
})

test('a filter of the user hides trails of aircraft outside its ranges, on the ground or gone', () => {
  const markers = [
    { id: '1', info: { fal: 30_000, speed: 400 } },
    { id: '2', info: { fal: 0, speed: 10 } },
    { id: '3', info: { fal: 10_000, speed: 300 } },
  ] as FlightMarker[]
  const left = (filter: object) => flightsInFilter(markers, { ...mapDefaults.filter, ...filter })
  expect(left({})).toBeNull()
  // Flight 2 has an altitude of 0, which counts as none, and flight 3 is below 20,000.
  expect(left({ altitude: [20_000, 40_000] })).toEqual(new Set(['1']))
})
