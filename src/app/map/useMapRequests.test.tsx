/*
 * Runs the two hooks of the map requests together with MissingFlight in a bare component, on a
 * real store, and checks what they do to mode, filters and messages. Navigation and the fleet and
 * station requests are mocked. Tests either dispatch actions or pass new route parameters, then
 * read the store or the page.
 */
import '@/ui/theme/register'
import { act, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { makeStore } from '@/app/store'
import type { MapParams } from '@/core/routeNames'
import { setMapInit, setUnits } from '@/core/settingsSlice'
import { accountStatusLoaded } from '@/core/userSlice'
import { filterFlights } from '@/filters/filterFlights'
import { updateFilterTimestamp, updateMapFilter } from '@/map/mapFiltersSlice'
import { markersLoaded, setFitElements, setLastMapUpdate } from '@/map/mapMarkersSlice'
import { checkLive } from '@/map/searchSlice'
import { bindStore } from '@/store/access'
import { PopupProvider } from '@/ui/popups/PopupProvider'
import { SnackbarProvider } from '@/ui/popups/SnackbarProvider'
import { MissingFlight } from './MissingFlight'
import { useMapMode, useMapRequests } from './useMapRequests'

// With setParams mocked, the hooks cannot clear a parameter themselves; it stays until show passes
// others.
jest.mock('@/core/navigation')
jest.mock('@/fleet/fleetTrackerRequest')
jest.mock('@/stations/stationRequest')

const station = { sn: 'EXT-1', lat: 50, lng: 8 } as never
let store: ReturnType<typeof makeStore>['store']
const filters = () => store.getState().mapFilters.filters
const mode = () => store.getState().settings.map

/**
 * The hooks are called in the same order as on the map screen.
 */
function MapStandIn({ params }: { params: MapParams }) {
  useMapMode(params)
  useMapRequests(params)
  return <MissingFlight />
}
const screenWith = (params: MapParams) => (
  <Provider store={store}>
    <PopupProvider>
      <SnackbarProvider>
        <MapStandIn params={params} />
      </SnackbarProvider>
    </PopupProvider>
  </Provider>
)
/**
 * act lets the effects that follow from the actions finish before the test reads the store.
 */
const change = (...actions: Parameters<typeof store.dispatch>[0][]) =>
  act(() => actions.forEach(action => void store.dispatch(action)))

let page: ReturnType<typeof render>
/**
 * Draws the same component again, so the refs in which the hooks remember the last mode and codes
 * survive.
 */
const show = (params: MapParams) => page.rerender(screenWith(params))
beforeEach(() => {
  store = makeStore().store
  bindStore(store)
  page = render(screenWith({}))
})

test('each mode has its own filter, and the next one clears it', () => {
  change(accountStatusLoaded({ fleet: 'D-AIMA,D-AIMB' }))
  // The airline filter is set first to show that entering the fleet mode clears it.
  change(updateMapFilter({ airline: 'DLH' }), setMapInit({ map: 'fleet-tracker' }))
  expect(filters()).toMatchObject({ ff: true, far: 'D-AIMA,D-AIMB', airline: null })
  change(updateMapFilter({ station: 'EXT-1' }), setMapInit({ map: station }))
  expect(filters()).toMatchObject({ ff: null, far: null, station: 'EXT-1' })
  change(setMapInit({ map: 'live' }))
  expect(filters()).toMatchObject({ ff: null, far: null, station: null })
})

test('the fleet is for signed-in users', async () => {
  show({ key: 'fleet-tracker' })
  expect(mode()).toBe('live')
  expect((await screen.findByRole('alertdialog')).textContent).toContain(
    'Sign in to have access to this feature',
  )
  change(accountStatusLoaded({ email: 'a@tovren.test' }))
  // The key must change in between: it would still be 'fleet-tracker' from the first request, and
  // the effect would not run again.
  show({})
  show({ key: 'fleet-tracker' })
  expect(mode()).toBe('fleet-tracker')
})

test('with other codes every aircraft is asked for anew, also those that stand still', () => {
  // Any timestamp will do, as long as the switch of codes has something to turn into false.
  change(updateFilterTimestamp(1234))
  change(setUnits({ units: { ...store.getState().settings.units, designator: 'icao' } }))
  expect(store.getState().mapFilters.timestamp).toBe(false)
})

test('a flight that a search has found is selected on the live map', () => {
  change(setMapInit({ map: station }))
  change(checkLive(7))
  // The request leaves the station, sets the filter to 7 and is then discarded, hence the 0.
  expect([mode(), filters().flightid, store.getState().search.checkLive]).toEqual(['live', 7, 0])
  // Number('../x') is NaN, no safe integer, so the filter keeps flight 7.
  change(checkLive('../x'))
  expect(filters().flightid).toBe(7)
})

test('a flight that the next answer lacks has gone, and the user is told', async () => {
  // The time must differ with each answer, for MissingFlight looks at the markers only when it
  // changes.
  const answer = (id: string, time: number) =>
    change(markersLoaded([[{ id, info: {} } as never]], 0), setLastMapUpdate(time))
  change(checkLive(7))
  answer('7', 1)
  // Flight 7 was found in the first answer and is no longer waited for, so its absence now brings
  // no message. Flight 9 is still awaited when answer 3 comes without it.
  answer('8', 2) // it has landed since
  expect(screen.queryByText('No flights found.')).toBeNull()
  change(checkLive(9))
  answer('8', 3)
  await screen.findByText('No flights found.')
})

test('a filter from a card stands alone, spares the selected flight, and goes when it is pressed again', () => {
  change(updateMapFilter({ flightid: 7, country: 'de' }))
  act(() => filterFlights('airline', 'DLH'))
  // The country goes because the new filter replaces the old one; only the flight stays.
  expect(filters()).toMatchObject({ airline: 'DLH', country: null, flightid: 7 })
  act(() => filterFlights('airline', 'DLH'))
  expect(filters()).toMatchObject({ airline: null, flightid: 7 })
})

test('the camera goes to the airport of a filter, not to aircraft that an earlier filter asked for', () => {
  // Stands for an earlier filter whose aircraft the camera was still to fit.
  change(setFitElements(true))
  act(() => filterFlights('airport', 'EGLL'))
  expect(store.getState().mapMarkers.fitElements).toBe(false)
})
