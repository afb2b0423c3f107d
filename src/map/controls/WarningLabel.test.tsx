/*
 * Checks the banner for a landed flight against a real store: the name it shows, the page its link
 * leads to, and its return at the next landing after it was closed. Each row of the table gives
 * the unit setting, the flight, the expected name and the expected navigation.
 */
import '@/ui/theme/register'
import { act, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { makeStore } from '@/app/store'
import { navigate } from '@/core/navigation'
import { initialSettings, setUnits } from '@/core/settingsSlice'
import { discardFlightCard, flightCardLoaded, type LandedFlight } from '@/map/mapCardsSlice'
import { bindStore } from '@/store/access'
import { WarningLabel } from './WarningLabel'

jest.mock('@/core/navigation')

/**
 * The two differ, so the name on the banner proves which of them the setting chose.
 */
const both = { fnia: 'AB123', cs: 'ABC123' }

test.each<[string, 'iata' | 'icao', LandedFlight, string, unknown[]]>([
  ['number', 'iata', both, 'AB123', ['NewFlightPage', { flightNumber: 'AB123', fid: 1 }]],
  ['callsign', 'icao', both, 'ABC123', ['NewFlightPage', { flightNumber: 'AB123', fid: 1 }]],
  ['registration', 'iata', { acr: 'CS-TJF' }, 'CS-TJF', ['AircraftPage', { registration: 'CS-TJF' }]],
])('a landed flight is named by its %s, and leads to its page', (_, designator, flight, name, page) => {
  const { store } = makeStore()
  bindStore(store)
  store.dispatch(setUnits({ units: { ...initialSettings.units, designator } }))
  render(
    <Provider store={store}>
      <WarningLabel />
    </Provider>,
  )
  const land = () =>
    act(() => {
      store.dispatch(flightCardLoaded({ fid: 1, arra: '5', ...flight }))
      store.dispatch(discardFlightCard(false, false))
    })
  land()
  const banner = () => screen.queryByText(`Followed flight ${name} has landed.`)
  expect(banner()).toBeTruthy()
  act(() => screen.getByText(/See flight details/).click())
  expect(navigate).toHaveBeenLastCalledWith(...page)
  expect(banner()).toBeNull()
  // The same flight lands with equal values but as a new object, so the earlier closing no longer
  // holds.
  land()
  expect(banner()).toBeTruthy()
})
