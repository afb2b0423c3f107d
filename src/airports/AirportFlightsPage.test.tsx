/*
 * Renders the airport page on a small real store and follows what a change of aircraft class does
 * to the boards and to the requests.
 */
import '@/ui/theme/register'
import { act, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { type Action, combineReducers, legacy_createStore as createStore } from 'redux'
import { setAirportFlightsClassFilter, settings } from '@/core/settingsSlice'
import { fetchHistory, history, historyLoaded } from '@/history/historySlice'
import { bindStore } from '@/store/access'
import { AirportFlightsPage } from './AirportFlightsPage'

test('another aircraft class empties both boards and asks for both', () => {
  const asked: Action[] = []
  const reducer = combineReducers({ history, settings })
  // Wraps the reducer to note each history request before passing it on, so the state still
  // changes as it would without the wrapper.
  const store = createStore((state: ReturnType<typeof reducer> | undefined, action: Action) => {
    if (action.type === 'HISTORY/FETCHING_DATA') asked.push(action)
    return reducer(state, action as never)
  })
  // The page dispatches through the store access module and not only through the Provider, so both
  // must have this store.
  bindStore(store as never)
  const params = { icao: 'LPPT', code: 'LIS', tab: 'arrivals' as const }
  render(
    <Provider store={store}>
      <AirportFlightsPage route={{ key: '', name: 'AirportFlightsPage', params }} />
    </Provider>,
  )
  const arrivals = { list: [{ fid: 1, fnia: 'TP1', arrdate: 'Wed, 10 Jun 2026', aporgci: 'Porto' }] }
  act(() => store.dispatch(historyLoaded({ LPPT: { arrivals } }, fetchHistory('apdstic', 'LPPT'), 0)))
  expect(screen.getByText('Porto')).toBeTruthy()
  // Forgets the requests made while mounting. The array is emptied in place because the reducer
  // holds on to it.
  asked.length = 0

  act(() => store.dispatch(setAirportFlightsClassFilter('C')))
  expect(screen.queryByText('Porto')).toBeNull()
  // Exactly two requests, departures before arrivals, which is the order in which reload calls
  // them.
  expect(asked).toEqual(
    ['aporgic', 'apdstic'].map(key => fetchHistory(key as 'aporgic', 'LPPT', { filters: { class: 'C' } })),
  )
})
