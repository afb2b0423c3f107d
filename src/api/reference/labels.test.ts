/*
 * Checks the texts that stand for airports and aircraft types, above all which name and which code
 * are taken when some are absent.
 */
import { getAircraftLabel, getAirportLabel } from './labels'

const lisbon = { icao: 'LPPT', iata: 'LIS', name: 'Humberto Delgado Airport', fullName: 'Lisbon' }

// `fullName` goes before `name`. The third row asks for the iata code of an airport that has none,
// so the icao code stands in; the fourth has no name, so there is no label at all.
test.each([
  [lisbon, 'iata', 'Lisbon (LIS)'],
  [lisbon, 'icao', 'Lisbon (LPPT)'],
  [{ icao: 'LPCB', iata: '', name: 'Castelo Branco' }, 'iata', 'Castelo Branco (LPCB)'],
  [{ icao: 'LPCB' }, 'iata', undefined],
] as const)('an airport is labelled with its name and the code that it has', (airport, designator, label) => {
  expect(getAirportLabel(airport, designator)).toBe(label)
})

test('a type of aircraft is labelled with its code and the best name', () => {
  expect(getAircraftLabel({ act: 'A388', actn: 'Airbus A380-800' })).toBe('A388 - Airbus A380-800')
  expect(getAircraftLabel({ act: 'A388' })).toBe('A388')
})
