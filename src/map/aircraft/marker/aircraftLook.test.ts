/*
 * Checks what an aircraft looks like for given reports, headings and map options, and when it is
 * hidden. The helper fills in an airborne A320 at zoom 7, so that each case names only what
 * differs. Results come from the real icon tables.
 */
import type { MarkerInfo, Reading } from '@/api/markers/types'
import { aircraftLook, isFilteredOut, type LookInput } from './aircraftLook'

const mapOptions = { showEmergencyAnimation: true, showMostTrackedAnimation: true }
type Given = Partial<LookInput> & { heading?: Reading; selected?: boolean }
const look = (info: Partial<MarkerInfo>, { heading = 45, selected = false, ...more }: Given = {}) => {
  const reported = { model: 'A320', source: 'ADSB', fal: 30_000, ...info } as MarkerInfo
  return aircraftLook({ zoom: 7, mapOptions, ...more }, reported, heading, selected)
}

// The picture's own heading and the rest add up to the whole: 45 is a picture drawn for 30, turned
// by 15. 359.6 passes 359 and wraps to 0.
test.each([
  [45, 45],
  [359, 359],
  [359.6, 0],
  [-10, 350],
  ['' as const, 0],
])('a heading of %s turns the picture by %s degrees', (heading, rotation) => {
  expect(look({}, { heading })!.rotation).toBeCloseTo(rotation)
})

test('a balloon never turns, and a ground vehicle is never airborne', () => {
  expect(look({ model: 'BALL' })!.rotation).toBe(0)
  expect(look({ model: 'GRND', ground: false })!.image).toBe(look({ model: 'GRND', ground: true })!.image)
})

test('the order on the map and the pulses', () => {
  const both = { isMostTracked: true }
  expect(look({})).toMatchObject({ zIndex: 6, pulse: null, ring: null })
  expect(look({ model: 'GRND' })!.zIndex).toBe(4)
  expect(look({}, { selected: true })!.zIndex).toBe(9)
  // Both pulses would apply here, and the emergency goes first.
  expect(look({ sq: 7700 }, both)).toMatchObject({ zIndex: 8, pulse: 'emergency' })
  const calm = { ...both, mapOptions: { ...mapOptions, showEmergencyAnimation: false } }
  expect(look({ sq: 7700 }, calm)!.pulse).toBe('mostTracked')
  expect(look({ source: 'ESTI', estiso: 'SATE' })!.ring).not.toBeNull()
})

test('the ranges of the filter hide aircraft, but not the selected one', () => {
  const isHidden = (fal: Reading, altitude: [number, number]) =>
    isFilteredOut({ altitude }, { fal } as MarkerInfo)
  expect(isHidden(30_000, [0, 20_000])).toBe(true)
  // An unknown altitude cannot be shown to lie within a narrowed range, so it is hidden.
  expect(isHidden('', [0, 20_000])).toBe(true)
  expect(isHidden(20_000, [0, 20_000])).toBe(false)
  // The whole range means no filter, so even an unknown altitude stays.
  expect(isHidden('', [-1500, 70_000])).toBe(false)
  expect(look({}, { isFilteredOut: true })).toBeNull()
  expect(look({}, { isFilteredOut: true, selected: true })).not.toBeNull()
})
