/*
 * Checks how a flight page picks its query, keeps to its own record and gives up its route on
 * closing. The tests run the real reducers in a fresh store and render the hook inside a Provider.
 * No middleware is installed, so a fetch action only reaches the reducers and each answer is
 * dispatched by hand.
 */
import { act, renderHook } from '@testing-library/react'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { combineReducers, legacy_createStore as createStore } from 'redux'
import type { FlightPageParams } from '@/core/routeNames'
import { fetchInfo, history, infoLoaded, infoName } from '@/history/historySlice'
import { flightCardLoaded, mapCards } from '@/map/mapCardsSlice'
import { mapFilters, updateMapFilter } from '@/map/mapFiltersSlice'
import { mapRoutes, routeLoaded } from '@/map/mapRoutesSlice'
import { bindStore } from '@/store/access'
import { flightQuery, useFlightPage } from './useFlightPage'

// The flight number wins, then fnia, but only under the key "fnia": the "acr" row keeps its
// registration although it has an fnia.
test.each<[FlightPageParams, object]>([
  [
    { flightNumber: 'TP1', fid: 5 },
    { key: 'fnia', query: 'TP1', fid: 5 },
  ],
  [
    { key: 'fnia', type: 'flights', fnia: 'TP1', query: 'TAP1' },
    { key: 'fnia', query: 'TP1' },
  ],
  [
    { key: 'acr', type: 'registration', fnia: 'TP1', query: 'CS-TNX' },
    { key: 'acr', query: 'CS-TNX' },
  ],
])('a page opened with %j asks for the right record', (params, expected) => {
  // toEqual overlooks the undefined fid of the last two rows.
  expect(flightQuery(params)).toEqual(expected)
})

function makeStore() {
  const store = createStore(combineReducers({ history, mapCards, mapFilters, mapRoutes }))
  // The hooks dispatch through the shared access module, so the store must be bound before a page
  // is rendered.
  bindStore(store as never)
  return store
}

function open(store: ReturnType<typeof makeStore>, params: FlightPageParams) {
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
  return renderHook(() => useFlightPage(params), { wrapper })
}

test('a page never shows the record of another flight with its number', () => {
  const store = makeStore()
  function answer(fid: number) {
    // The request goes along with the answer and also names the entry, so that two flights with
    // one number can be told apart.
    const request = fetchInfo('fnia', 'BLOCKED', fid)
    act(() => store.dispatch(infoLoaded({ [infoName(request)]: { fid, bl: true } }, request)))
  }
  const first = open(store, { flightNumber: 'BLOCKED', fid: 1 }).result
  answer(1)
  const second = open(store, { flightNumber: 'BLOCKED', fid: 2 }).result
  // Flight 1 has been answered under the same number, yet page 2 must stay empty until its own
  // answer.
  expect(second.current.flight).toBeUndefined()
  answer(2)
  expect([first, second].map(({ current }) => current.flight?.fid)).toEqual(['1', '2'])
})

// The filter names the flight the map looks for, and the card says whether it was found. Only when
// both point to flight 1 does the route outlive the page.
test.each([
  ['leaves with its page', 7, true, []],
  ['leaves with its page also when the map looks for the flight in vain', 1, false, []],
  ['stays while the map shows the card of the flight', 1, true, ['1']],
])('a route %s', (_, flightid, hasCard, left) => {
  const store = makeStore()
  store.dispatch(updateMapFilter({ flightid }))
  if (hasCard) store.dispatch(flightCardLoaded({ fid: flightid }))
  // Loaded before the page opens, so that the flight is there at the first render and its effect
  // takes hold of route 1.
  store.dispatch(infoLoaded({ TP1: { fid: 1 } }, fetchInfo('fnia', 'TP1')))
  const { unmount } = open(store, { flightNumber: 'TP1' })
  // Even an empty route makes an entry under "1", whose key is what the last line looks for.
  act(() => store.dispatch(routeLoaded([], '1')))
  unmount()
  expect(Object.keys(store.getState().mapRoutes.data)).toEqual(left)
})
