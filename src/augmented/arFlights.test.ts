/*
 * Checks where arFlights puts an aircraft, which ones it leaves out, and the zooms of
 * calcZoomFromKm. The first two work on one base entry that each case changes a little.
 */
import type { FeedFlight } from '@/contract/flightInfo'
import { distance } from '@/geo/region'
import { arFlights } from './arFlights'
import { calcZoomFromKm } from './mapZoom'

const now = 1_000_000_000
/**
 * 360 knots are 0.1 nautical miles a second. Heard 10 seconds ago and moved 20 ahead, the aircraft
 * covers 3 miles; on the ground only the 10 seconds count, which makes 1.
 */
const entry = { fid: 7, la: 50, lo: 8, gs: 360, hd: 90, svd: now - 10_000, alt: 30_000, order: 40 }
const limits = { range: 50, altitude: 40_000 }
const shown = (change: Partial<FeedFlight>) => arFlights([{ ...entry, ...change }], limits, now)

test.each([
  ['in the air, where it will be in 20 seconds', {}, 3],
  ['on the ground, where it is by now', { ground: true }, 1],
])('an aircraft %s', (_, change, nauticalMiles) => {
  const { latitude, longitude } = shown(change)[0]!.coords
  expect(distance(50, 8, latitude, longitude)).toBeCloseTo(nauticalMiles, 1)
  expect(longitude).toBeGreaterThan(8)
})

test.each([
  ['at the end of the range', { order: 50 }, false],
  ['at the highest altitude', { alt: 40_000 }, true],
  ['above it', { alt: 40_001 }, false],
  ['of no known altitude', { alt: undefined }, false],
  ['that taxies', { gs: 20 }, false],
])('an aircraft %s', (_, change, isShown) => {
  expect(shown(change)).toHaveLength(isShown ? 1 : 0)
})

test.each([
  [2, 110, 11.59],
  [92.6, 110, 6.03],
  [92.6, 200, 6.92],
] as const)('%d km fill a map of %d points at zoom %d', (kilometres, width, zoom) => {
  expect(calcZoomFromKm(kilometres, width)).toBeCloseTo(zoom, 1)
})
