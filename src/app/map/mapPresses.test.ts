/*
 * Checks the order in which presses on the map and the back button close what is open, against a
 * real store with navigation and the flight card request mocked. Each test opens things through
 * store actions, presses, and compares the names that open() lists.
 */
import type { FlightMarker } from '@/api/markers/types'
import { makeStore } from '@/app/store'
import type { AirportTuple } from '@/contract/airports'
import { resetStackNavigation, shouldUpdateMap } from '@/core/navigation'
import { setMapInit } from '@/core/settingsSlice'
import { toggleAirportLive } from '@/map/airportLiveSlice'
import {
  fetchFlightCard,
  hasFlightCard,
  manageToCardStack,
  selectAirportCard,
  toggleModeSplitViewFocus,
} from '@/map/mapCardsSlice'
import { bindStore } from '@/store/access'
import { mapBack, mapClick } from './mapPresses'

jest.mock('@/core/navigation')
jest.mock('@/api/live/flightRequest', () => ({ ajaxFlightCard: async () => ({}) }))
// Time stands still unless a test moves it on.
jest.useFakeTimers()

const airport = ['LPPT', 'LIS', 'Lisbon', 38, -9, 'l', 'pt', 'Lisbon'] as AirportTuple
const aircraft = { id: '5', coords: { latitude: 50, longitude: 8 }, info: { fn: 'TP5' } } as FlightMarker

let store: ReturnType<typeof makeStore>['store']
/**
 * Stands in for the fleet panel, whose open state is not in the store; beforeEach has to fold it
 * by hand.
 */
const panel = {
  expanded: false,
  isExpanded: () => panel.expanded,
  collapse() {
    panel.expanded = false
  },
}
beforeEach(() => {
  store = makeStore().store
  bindStore(store)
  panel.expanded = false
  jest.mocked(shouldUpdateMap).mockReturnValue(true)
})

/** What stands open over the map. */
function open() {
  const { mapCards, airportLive, settings } = store.getState()
  const things = {
    flight: hasFlightCard(mapCards),
    board: airportLive.isVisible,
    airport: !!mapCards.airport,
    fleet: panel.expanded,
    station: typeof settings.map === 'object',
    bare: mapCards.menuHide,
  }
  // The names come in the order of the keys above, which the expected strings rely on.
  return Object.entries(things).flatMap(([name, isOpen]) => (isOpen ? [name] : []))
}
const openEverything = () => {
  store.dispatch(fetchFlightCard({ data: aircraft }))
  store.dispatch(selectAirportCard(airport))
  panel.expanded = true
}

// The first press closes the flight and its board together, the second the airport, the third
// folds the panel. From the fourth on nothing is open, so the controls go and come in turn.
test('each press on the empty map closes one thing; then the controls go and come back', () => {
  openEverything()
  store.dispatch(toggleAirportLive({ icao: 'LPPT' }))
  const seen = Array.from({ length: 6 }, () => {
    mapClick(panel)
    jest.advanceTimersByTime(400)
    return open().join()
  })
  expect(seen).toEqual(['airport,fleet,bare', 'fleet', '', 'bare', '', 'bare'])
})

test('a press on the map ends the card of a station', () => {
  store.dispatch(setMapInit({ map: { sn: 'EXT-1' } as never }))
  mapClick(null)
  expect(open()).toEqual([])
})

// With splitViewFocus set, mapClick stops at the navigation reset, so the flight card has to
// survive.
test('beside a page the map only closes the page', () => {
  store.dispatch(fetchFlightCard({ data: aircraft }))
  store.dispatch(toggleModeSplitViewFocus(true))
  mapClick(null)
  expect(resetStackNavigation).toHaveBeenCalled()
  expect(open()).toContain('flight')
})

test('the back button closes the cards and the station, shows the controls, then leaves the app', () => {
  store.dispatch(setMapInit({ map: { sn: 'EXT-1' } as never }))
  openEverything()
  expect(mapBack(panel)).toBe(false) // the panel answers by itself
  panel.expanded = false

  // Flight, airport and station go in that order. The controls are back once the airport has
  // closed, so the fourth press finds nothing and gives false.
  const seen = Array.from({ length: 5 }, () => [mapBack(panel), open().join()])
  expect(seen).toEqual([
    [true, 'airport,station,bare'],
    [true, 'station'],
    [true, ''],
    [false, ''],
    [false, ''],
  ])
})

// From [7, 'LPPT', 5] the entry below the top, LPPT, is asked for and 5 is dropped. The next press
// asks for flight 7 and leaves [7], too short to go back any further.
test('the back button goes through the last cards of the live map', () => {
  for (const card of [7, 'LPPT', 5]) store.dispatch(manageToCardStack(card))
  mapBack(null)
  expect(store.getState().mapCards.stack).toEqual([7, 'LPPT'])
  mapBack(null)
  expect(store.getState()).toMatchObject({ mapCards: { stack: [7] }, search: { checkLive: 7 } })
})
