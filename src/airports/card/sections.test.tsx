/*
 * Renders sections of the airport card, and the list of nearby airports, with small made-up data
 * and compares the visible text. Each test goes through show(), which supplies a store with
 * nothing but a distance unit. Tables are read row by row, other sections as the text of the whole
 * page.
 */
import '@/ui/theme/register'
import { render, screen } from '@testing-library/react'
import type { ReactElement } from 'react'
import { Provider } from 'react-redux'
import { legacy_createStore as createStore } from 'redux'
import { NearbyAirports } from '@/stations/NearbyAirports'
import { AirportCardConnectionsStats } from './AirportCardConnectionsStats'
import { AirportCardFlightActivity } from './AirportCardFlightActivity'
import { AirportCardRunway } from './AirportCardRunway'
import type { CardAirport } from './airportDetails'

const lisbon = { icao: 'LPPT', name: 'Lisbon', country: 'pt' }
/**
 * The first row holds the column titles, so the tests slice it off or take the last row.
 */
const rows = () => screen.queryAllByRole('row').map(row => row.textContent)

function show(section: ReactElement, distance = 'km') {
  const store = createStore(() => ({ settings: { units: { distance } } }))
  render(<Provider store={store}>{section}</Provider>)
}

test.each([
  [undefined, []],
  [
    {
      takeoff: [
        { runway: '27L', takeoffs_percent_last_3hours: 44.6 },
        { runway: '27R', takeoffs_percent_last_3hours: 55.4 },
      ],
      landing: [],
    },
    ['RUNWAYS USED FOR TAKEOFF27L (45%)27R (55%)', 'RUNWAYS USED FOR LANDINGN/A'],
  ],
] as [CardAirport['runways'], string[]][])('runways in use show their shares: %j', (runways, boxes) => {
  show(<AirportCardRunway airport={{ ...lisbon, runways }} />)
  expect(document.body.textContent).toBe(`Runway In Use${boxes.join('')}`)
})

test('connections count half their movements over a year', () => {
  // Halved and divided by 365 these give 0.049, 0.051, 1.37 and 50, so the first two lie on either
  // side of the rounding limit.
  const airports = [36, 37, 1000, 36_500].map(count => ({ ...lisbon, count }))
  show(<AirportCardConnectionsStats statistics={{ airports }} />)
  expect(rows().slice(1)).toEqual(['<0.1', '0.1', '1.4', '50.0'].map(average => `LisbonLPPT${average}`))
})

test('days read in the words of the user', () => {
  // 'Monday' does not fit the date pattern and has to come through unchanged.
  const flightsPerDay = { 'Mon 2025-Jan-06': 412, Monday: 7 }
  show(<AirportCardFlightActivity statistics={{ flightsPerDay }} />)
  expect(rows().slice(1)).toEqual(['Jan 06, 2025412', 'Monday7'])
})

test.each([
  ['km', '12 km'],
  ['NM', '7 NM'],
  ['mi', '8 mi'],
])('airports nearby stand so many %s away', (unit, distance) => {
  // 12,333 metres are 12.3 km, 6.7 nautical miles or 7.7 miles, each rounded to a whole number.
  const nearest = [{ ...lisbon, iata: 'LIS', fullName: '', distance: 12_333 }]
  show(<NearbyAirports airports={nearest} />, unit)
  expect(rows().at(-1)).toBe(`LisbonLPPT / LIS${distance}`)
})
