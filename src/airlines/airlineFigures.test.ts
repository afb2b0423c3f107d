/*
 * Checks the figures of the airline pages: how a fleet is grouped and ordered, and how yearly
 * counts turn into daily averages and shares.
 */
import { airportMovements } from './airportMovements'
import { groupFleetByType } from './fleetGroups'

// A320 and E190 both have two aircraft. The sort is stable, so the type met first in the fleet
// stays ahead.
test('the fleet stands in groups, the largest first', () => {
  const types = ['A320', 'B738', 'A320', undefined, 'E190', 'B738', 'B738', 'E190']
  const groups = groupFleetByType(types.map((type, index) => ({ type, registration: `CS-${index}` })))
  expect(groups.map(({ type, numberOfUnits }) => `${type} ${numberOfUnits}`)).toEqual([
    'B738 3',
    'A320 2',
    'E190 2',
    'unknown 1',
  ])
  expect(groups[1]!.fleet.map(({ registration }) => registration)).toEqual(['CS-0', 'CS-2'])
})

const averages = (...counts: number[]) =>
  airportMovements(counts.map(count => ({ city: 'Lisbon', icao: 'LPPT', count }))).map(row => row.average)

test('airports tell their movements of a day, unless they are less than one in a thousand', () => {
  expect(averages(183, 400)).toEqual(['0.5 (31.4%)', '1.1 (68.6%)'])
  // 10 of 10000 is exactly 0.1% and stays, though its daily average rounds to 0. In the next case
  // 9 of 10000 is 0.09% and is dropped.
  expect(averages(9990, 10)).toEqual(['27.4 (99.9%)', '0 (0.1%)'])
  expect(averages(9991, 9)).toEqual(['27.4 (99.9%)'])
  expect(averages(730)).toEqual(['2 (100%)'])
  // A total of zero makes each share NaN, which fails the comparison, so no row comes out.
  expect(averages(0, 0)).toEqual([])
})

test('a missing code or city leaves no gap', () => {
  const names = [{ city: 'Lisbon', icao: 'LPPT', iata: 'LIS' }, { icao: 'LPPT' }, { city: 'Lisbon' }]
  const rows = airportMovements(names.map(name => ({ ...name, count: 1 })))
  expect(rows.map(({ airport }) => airport)).toEqual(['Lisbon LPPT/LIS', 'LPPT', 'Lisbon'])
})
