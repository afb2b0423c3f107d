/*
 * Checks the texts and details of a flight row by calling the functions behind them with small
 * rows, without rendering anything.
 */
import type { FlightRow } from '@/contract/flightRow'
import { rowFlightDetails, shownTime } from '@/flight/rowFlightDetails'
import { statusText } from '@/history/StatusColumn'
import { dayLines, distanceText, flightNumbers } from './flightTexts'

// Within a longer status the time gets non-breaking spaces and two-digit minutes; a time that
// stands alone is left as it is.
test.each([
  ['Landed 1h 5m ago', 'Landed 1h\u00A005m ago'],
  ['Late 1d 2h 3m', 'Late 1d\u00A02h 03m'],
  ['1h 5m', '1h 5m'],
])('the status "%s" keeps its time together', (text, shown) => {
  expect(statusText(text)).toBe(shown)
})

// The cs stands in for a missing fnic, but neither code stands in for the other kind.
test.each<[FlightRow, string | undefined, string | undefined]>([
  [{ fnia: 'TP1', fnic: 'TAP1', cs: 'TAP1X' }, 'TP1', 'TAP1'],
  [{ cs: 'TAP1X' }, undefined, 'TAP1X'],
  [{ fnia: 'TP1' }, 'TP1', undefined],
])('%j shows its number by the preferred code', (row, iata, icao) => {
  expect([flightNumbers(row, 'iata').primary, flightNumbers(row, 'icao').primary]).toEqual([iata, icao])
})

// The row holds metres: 1,000,000 / 1000 = 1000 km, which is about 540 NM or 621 mi.
test.each([
  ['NM', '540 NM'],
  ['km', '1000 km'],
  ['mi', '621 mi'],
] as const)('a distance in %s', (distance, text) => {
  expect(distanceText({ distance: 1_000_000 }, { distance })).toBe(text)
})

// Only exactly two words are split, with the month capitalised and put first.
test('a day of two words stands on two lines', () => {
  expect([dayLines('6 jan'), dayLines('6 of Jan'), dayLines('Today')]).toEqual([
    ['Jan', '6'],
    ['6 of Jan'],
    ['Today'],
  ])
})

// The scheduled time is taken from deps_utc, while the shown time is the depe of 10:20.
test('both ends of a flight, in UTC where the row tells it', () => {
  const row = { deps: '10:00', deps_utc: '09:00', depe: '10:20', aporgtzns: 'CET', lastlaloci: 'Lisbon' }
  const { departure } = rowFlightDetails(row, 'iata', true)
  expect([departure.scheduled, shownTime(departure), departure.airport.timezone]).toEqual([
    '09:00',
    '10:20',
    'UTC',
  ])
  // The last place seen counts as near the arrival only once the flight has landed.
  const lastSeen = (status: 'live' | 'landed') =>
    rowFlightDetails({ ...row, status }, 'iata').arrival.near_city
  expect([lastSeen('live'), lastSeen('landed')]).toEqual([undefined, 'Lisbon'])
})
