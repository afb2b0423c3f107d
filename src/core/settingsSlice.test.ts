/*
 * Runs real actions through the `settings` reducer, starting from the initial settings, and checks
 * the search history and the AR range that come out. The helpers replay a series of changes in
 * order, so each case reads as what the user did.
 */
import { addToHistory, deleteFromHistory, initialSettings, settings, setUnits } from './settingsSlice'

type Change = Parameters<typeof settings>[1]
const after = (...changes: Change[]) => changes.reduce(settings, initialSettings)
const recent = (...changes: Change[]) => after(...changes).searchHistory.recent

const lis = { iata: 'LIS', icao: 'LPPT' }
const egll = { icao: 'EGLL' }
const route = { origin: lis, destination: egll }

// Seven picks with D repeated: A falls out when F comes, then D moves to the front. Picked things
// leave `recent` empty.
test('a list of picked things holds the last five, each once', () => {
  const picks = ['A', 'B', 'C', 'D', 'E', 'F', 'D'].map(icao => addToHistory('airports', { icao }))
  const { searchHistory } = after(...picks)
  expect(searchHistory.airports.map(({ icao }) => icao)).toEqual(['D', 'F', 'E', 'C', 'B'])
  expect(searchHistory.recent).toEqual([])
})

// Each row lists the changes and then the kinds expected in `recent`, newest first.
test.each([
  ['the same text twice', [addToHistory('quick', 'TP1'), addToHistory('quick', 'TP1')], ['quick']],
  [
    'the same text of another kind',
    [addToHistory('quick', 'TAP'), addToHistory('byAirline', 'TAP')],
    ['byAirline', 'quick'],
  ],
  ['an empty text', [addToHistory('quick', '')], []],
  ['a route without airports', [addToHistory('byRoute', { flight: 'TP1' })], []],
  ['a route and its removal', [addToHistory('byRoute', route), deleteFromHistory('byRoute', route)], []],
  [
    'the removal of a picked thing',
    [addToHistory('quick', 'A'), deleteFromHistory('airports', lis)],
    ['quick'],
  ],
])('recent searches after %s', (_, changes, kinds) => {
  expect(recent(...changes)?.map(({ type }) => type)).toEqual(kinds)
})

// The empty IATA codes must not make LPEV and LPCO look like the same destination.
test('a route is known by its codes, also where an airport has no IATA code', () => {
  const unnamed = (icao: string) => addToHistory('byRoute', { origin: lis, destination: { iata: '', icao } })
  const found = recent(addToHistory('byRoute', route), unnamed('LPEV'), unnamed('LPCO'))
  expect(found?.map(({ query }) => (query as { key: string }).key)).toEqual([
    'LIS-LPCO--',
    'LIS-LPEV--',
    'LIS-EGLL--',
  ])
})

// Ranges are kilometres throughout: 40 stays 40 in another unit. The first row starts exactly at
// the limit for NM and moves up to that for km, while 98 exceeds the limit for miles and is cut.
test.each([
  ['at its maximum', 'NM', 92.59999990665919, 'km', 100],
  ['within the new maximum', 'NM', 40, 'km', 40],
  ['above the new maximum', 'km', 98, 'mi', 96.5606403476801],
] as const)('a range %s follows the distance unit', (_, from, arRange, to, expected) => {
  const { units } = initialSettings
  const before = { ...initialSettings, arRange, units: { ...units, distance: from } }
  expect(settings(before, setUnits({ units: { ...units, distance: to } })).arRange).toBe(expected)
})
