/*
 * Checks three small lookups with tables of cases: whether a map filter differs from the defaults,
 * which label a source code gets, and which mail addresses are debug accounts.
 */
import { isDebugEmail } from './debugEmails'
import { hasUserFilters, mapDefaults } from './mapFilter'
import { getSourceLabel } from './sources'

test.each([
  ['nothing', {}, false],
  ['what the map sets itself', { flightid: 5, station: 'EXT-1', ff: true, far: 'CS-TNX', zoom: 3 }, false],
  ['equal ranges', { altitude: [-1500, 70000] }, false],
  ['a range', { altitude: [0, 70000] }, true],
  ['a preset', { preset: 7 }, true],
  ['a source that is off', { mlat: false }, true],
  ['an unknown key', { extra: 1 }, true],
])('a filter that changes %s', (_, change, isOfTheUser) => {
  // The equal range is a new array, so it passes only if ranges are compared by content.
  expect(hasUserFilters({ ...mapDefaults.filter, ...change } as typeof mapDefaults.filter)).toBe(isOfTheUser)
})

test('source labels', () => {
  // Codes without a label come back unchanged. `constructor` must do so too, although every plain
  // object inherits a property of that name.
  expect(['ADSB', 'MLAT', '', 'constructor'].map(getSourceLabel)).toEqual([
    'ADS-B',
    'MLAT',
    '',
    'constructor',
  ])
})

test.each([
  ['admin@tovren.test', true],
  ['Anna@debug.tovren.test', true],
  ['anna@debug.tovren.test.evil.test', false],
  ['xadmin@tovren.test', false],
  [undefined, false],
])('%s is a debug account: %p', (email, isDebug) => {
  expect(isDebugEmail(email)).toBe(isDebug)
})
