/*
 * Checks the conversion between the map's filter and a stored preset in both directions, along
 * with the two questions of whether the user has filtered anything. Each filter is built as a set
 * of changes to the defaults, so a case lists only what matters to it.
 */
import { hasUserFilters, type MapFilter, mapDefaults } from '@/api/constants/mapFilter'
import type { FilterPreset } from '@/contract/filterSets'
import { convertFiltersToPreset, convertPresetToFilters, isFiltersApplied } from './filterPreset'

const withFilter = (changes: Partial<MapFilter>): MapFilter => ({ ...mapDefaults.filter, ...changes })
/**
 * Spread first, so that a case can switch single classes back on after it.
 */
const noClass = { A: false, B: false, G: false, C: false, M: false, H: false, '?': false }

test.each([
  ['nothing', {}, []],
  [
    'lists in a fixed order',
    {
      aircraft: 'A388',
      routes: 'LHR-JFK',
      airport: 'LIS',
      country: 'pt',
      squawk: '7700',
      airline: 'TAP,DLH',
    },
    [
      { airport: 'LIS' },
      { airline: 'TAP,DLH' },
      { route: 'LHR-JFK' },
      { squawk: '7700' },
      { country: 'pt' },
      { 'aircraft-model': 'A388' },
    ],
  ],
  [
    'only the ends of ranges that moved',
    { altitude: [10000, 70000], speed: [0, 500], distance: [100, 900], duration: [0, 14] },
    [{ 'altitude-from': 10000 }, { 'speed-to': 500 }, { 'distance-from': 100, 'distance-to': 900 }],
  ],
  [
    'switches and classes',
    { ...noClass, A: true, C: true, mlat: false, diverted: true, ground: false },
    [{ mlat: false }, { ground: false, diverted: true }, { 'aircraft-classes': ['A', 'C'] }],
  ],
  ['no class at all', noClass, [{ 'aircraft-classes': [] }]],
] as [string, Partial<MapFilter>, object[]][])(
  'a preset keeps %s, and gives it back',
  (_, changes, preset) => {
    // The same case is run both ways. The id is added by hand as null, because
    // convertPresetToFilters leaves it out.
    const filter = withFilter(changes)
    expect(convertFiltersToPreset(filter)).toEqual(preset)
    expect({ preset: null, ...convertPresetToFilters(preset as FilterPreset) }).toEqual(filter)
    expect(isFiltersApplied(filter)).toBe(preset.length > 0)
  },
)

test('a preset of a newer version is applied as far as it is known', () => {
  // "constructor" is inherited by every plain object, so this entry checks that only a table's own
  // keys count as known.
  const newer: object[] = [{ wingspan: 80, airline: 'TAP' }, { constructor: 1 }]
  const filter = convertPresetToFilters(newer)
  expect({ preset: null, ...filter }).toEqual(withFilter({ airline: 'TAP' }))
})

// A bare preset id separates the two questions: hasUserFilters says yes, isFiltersApplied says no,
// since no field differs from its default.
test.each([
  ['the selected flight', { flightid: 7 }, false, false],
  ['a station and a fleet', { station: 'S1', far: 'CS-TJF', ff: true }, false, false],
  ['a preset without a filter', { preset: 3 }, true, false],
])('%s is no filter of the user', (_, changes, hasFilters, isApplied) => {
  const filter = withFilter(changes)
  expect([hasUserFilters(filter), isFiltersApplied(filter)]).toEqual([hasFilters, isApplied])
})
