/*
 * Checks the sentences that stored route and airport searches turn into, filled in as plain text.
 * Undefined stands for an entry that gives no sentence.
 */
import type { RecentSearch, RouteSearch } from '@/core/searchHistory'
import { fillIn } from '@/i18n/fillIn'
import { t } from '@/i18n/i18n'
import { recentSearchText } from './recentSearchText'

const origin = { icao: 'LPPT', iata: 'LIS', city: 'Lisbon' }
const destination = { icao: 'EGLL', iata: 'LHR', city: 'London' }
const airline = { alic: 'TAP', alia: 'TP', alna: 'TAP Air Portugal' }

function read(search: RecentSearch) {
  // The designator is fixed, so London reads as EGLL and not LHR.
  const text = recentSearchText(search, 'icao')
  // The tags only mark emphasis on the screen, so they are removed before comparing.
  return text && fillIn(t(text.key).replace(/<\/?em>/g, ''), text.values)
}

// A flight number without an airline is ignored, and an airline named '0' goes by its code.
test.each<[RouteSearch, string | undefined]>([
  [{ destination }, 'Flights to London (EGLL)'],
  [{ origin, flight: '12' }, 'Flights from Lisbon (LPPT)'],
  [{ origin, airline }, 'TAP Air Portugal flights from Lisbon (LPPT)'],
  [
    { origin, destination, airline: { ...airline, alna: '0' }, flight: '1354' },
    'TAP flight TAP1354 from Lisbon (LPPT) to London (EGLL)',
  ],
  [{ airline }, undefined],
])('a recent search for a route reads well', (query, text) => {
  expect(read({ type: 'byRoute', query })).toBe(text)
})

test.each([
  [{ selectedCountry: 'pt', filter: 'li' }, 'Airports from Portugal containing li'],
  [{ selectedCountry: 'pt' }, 'Airports from Portugal'],
  [{ filter: 'li' }, 'Airports containing li'],
  [{}, undefined],
])('a recent search for airports reads well', (query, text) => {
  expect(read({ type: 'byAirport', query })).toBe(text)
})
