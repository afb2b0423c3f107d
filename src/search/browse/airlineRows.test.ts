/*
 * Checks how airlineRows filters, groups and sorts, with names that have a leading blank, an
 * accent, a digit or are missing.
 */
import { airlineRows } from './airlineRows'

const airlines = [
  { alic: 'SWA', alia: 'WN', alna: 'Southwest Airlines' },
  { alic: 'AAL', alia: 'AA', alna: 'American Airlines' },
  { alic: 'AAW', alia: '8U', alna: ' Afriqiyah' },
  { alic: 'ECE', alia: '', alna: 'éclair' },
  { alic: 'ZZZ', alia: '', alna: '0' },
  { alic: 'NIN', alia: '9N', alna: '9 Air' },
  { alic: 'XAA', alia: 'XX' } as { alic: string; alia: string; alna: string },
]

// The text "aa" finds AAL and AAW by their codes but not XAA, which contains it without beginning
// with it.
test.each([
  ['all', '', ['#', 'ZZZ', 'NIN', 'XAA', 'A', 'AAL', 'AAW', 'E', 'ECE', 'S', 'SWA']],
  ['the beginnings of names and codes', 'aa', ['A', 'AAL', 'AAW']],
  ['a blank counts', 'SOUTHWEST ', ['S', 'SWA']],
  ['nothing', 'LISBON', []],
])('airlines below their letters: %s', (_, text, shown) => {
  expect(airlineRows(airlines, text).map(row => (typeof row === 'string' ? row : row.alic))).toEqual(shown)
})
