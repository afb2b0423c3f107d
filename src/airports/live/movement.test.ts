/*
 * Checks in two tables what the panel says about a flight and how the map looks for it. The rows
 * carry just the few fields that matter to the result.
 */
import { flightSearch, type MovementType, movementStatus } from './movement'

// The sixth row is on the ground as well as on a runway, and the runway wins.
test.each<[MovementType, object, string, boolean]>([
  ['arrival', { arrivalRelative: 'Landing in 3m', status: 'live' }, 'Landing in 3m', false],
  ['arrival', { arrivalRelative: 'Landing in 40 seconds' }, 'Landing', true],
  ['departure', { departureRelative: 'Departing in 9 seconds' }, 'Departing', false],
  ['departure', { departureRelative: 'Departing in 9 seconds', ground: 'true' }, 'Taxiing', false],
  ['departure', { status: 'scheduled', ground: 'true' }, 'Taxiing', false],
  ['departure', { status: 'scheduled', ground: 'true', on_runway: '27L' }, 'On runway 27L', true],
  ['arrival', { status: 'cancelled' }, 'cancelled', false],
])('of an %s with %j the panel says "%s"', (type, flight, text, isUrgent) => {
  expect(movementStatus(flight, type)).toEqual({ text, isUrgent })
})

// `fnia` wins over `cs` and `acr`, and `acr` over `ms`. The row on the ground gets zoom 14, the
// others 10.
test.each([
  [{ fnia: 'TP1', cs: 'TAP1', acr: 'CS-TJF' }, 'TP1', 'flights', 10],
  [{ cs: 'TAP1', ground: 'true' as const }, 'TAP1', 'flights', 14],
  [{ acr: 'CS-TJF', ms: '4952A1' }, 'CS-TJF', 'registration', 10],
  [{ ms: '4952A1' }, '4952A1', 'registration', 10],
])('the map looks for %j by %s', (flight, query, type, zoom) => {
  expect(flightSearch(flight)).toEqual([expect.objectContaining({ query, type }), zoom])
})
