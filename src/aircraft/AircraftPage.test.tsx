/*
 * Tests the aircraft page against a store made of the real reducers. The store has no middleware,
 * so the tests play the part of the server and dispatch the answers and failures themselves. They
 * check which boxes show and can be pressed, and how the page waits, fails and asks again.
 */
import '@/ui/theme/register'
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { type Action, combineReducers, legacy_createStore as createStore } from 'redux'
import { settings } from '@/core/settingsSlice'
import { user } from '@/core/userSlice'
import { discardHistory, fetchInfo, history, infoFailed, infoLoaded } from '@/history/historySlice'
import { bindStore } from '@/store/access'
import { AircraftPage } from './AircraftPage'

function open(registration: string) {
  // Some tests open several pages, and texts of an earlier one would otherwise still be found in
  // the document.
  cleanup()
  const store = createStore(combineReducers({ history, settings, user }))
  // Code that uses dispatch and getState from the store access module must reach this same store.
  bindStore(store as never)
  render(
    <Provider store={store}>
      <AircraftPage route={{ key: '', name: 'AircraftPage', params: { registration } }} />
    </Provider>,
  )
  return store
}

/** The texts of the boxes, and those that can be pressed. */
function show(registration: string, answer: object) {
  const store = open(registration)
  // An answer is stored together with the request it belongs to, so the fetchInfo here has to name
  // the same registration as the page.
  const loaded = infoLoaded({ [registration]: answer }, fetchInfo('acr', registration))
  act(() => store.dispatch(loaded as never))
  return {
    page: document.body.textContent,
    buttons: screen.getAllByRole('button').map(button => button.textContent),
  }
}

test('the registry is told of aircraft of the United States alone', () => {
  // The second row shows that the case of the letter does not matter.
  for (const [registration, isTold] of [
    ['N779XY', true],
    ['n779xy', true],
    ['CS-TNX', false],
  ] as const)
    expect(show(registration, {}).page.includes('Aircraft Details')).toBe(isTold)
})

test('what is not known cannot be pressed', () => {
  const { page, buttons } = show('CS-TNX', { bl: true, acr: 'CS-TNX', alic: '{PVT}', alna: 'Private owner' })
  expect(page).toContain('RegistrationN/A')
  expect(page).toContain('Previous FlightN/A to N/A')
  // Buttons without text, such as those with just an icon, are filtered out.
  expect(buttons.filter(Boolean)).toEqual(['See aircraft activity'])
})

test('an aircraft leads to its airline, its place on the map and its previous flight', () => {
  const lastFlight = { fid: 7, fnia: 'TP1', aporgia: 'LIS', apdstia: 'LHR', arrivalRelative: 'Landed 2h ago' }
  const place = { live: true, acstatus: 'live', aclastlaloco: 'France' }
  const { buttons } = show('CS-TNX', { alic: 'TAP', alna: 'TAP', ...place, lastFlight })
  // toEqual compares the order too, so the list follows the page from top to bottom.
  expect(buttons.filter(Boolean)).toEqual([
    'AirlineTAP',
    'Last Known LocationIn flight - Near France',
    'Previous FlightLIS to LHR, Landed 2h ago',
    'See aircraft activity',
  ])
})

test('the page waits for its own answer alone, tells a failure from an unknown aircraft, and asks again', () => {
  const store = open('CS-TNX')
  const send = (action: Action) => act(() => void store.dispatch(action as never))
  // A full round for a different aircraft. It must neither end the wait for CS-TNX nor, later,
  // wipe out its failure.
  const answerOther = () => {
    send(fetchInfo('acr', 'CS-TUA'))
    send(infoLoaded({ 'CS-TUA': {} }, fetchInfo('acr', 'CS-TUA')))
  }
  answerOther()
  expect(screen.queryByText('No data available.')).toBeNull()
  send(infoFailed(fetchInfo('acr', 'CS-TNX')))
  answerOther()
  fireEvent.click(screen.getByText('Try again'))
  // The click starts a new request, and while that is waiting the offer to try again is gone.
  expect(screen.queryByText('Try again')).toBeNull()
})

test('an aircraft that another page made the state forget is asked for again', () => {
  const store = open('CS-TNX')
  act(() => void store.dispatch(infoLoaded({ 'CS-TNX': {} }, fetchInfo('acr', 'CS-TNX')) as never))
  act(() => void store.dispatch(discardHistory('CS-TNX') as never))
  // The answer had ended the first request, so the one waiting now was caused by the discard.
  expect(store.getState().history.requests['HISTORY/FETCHING_INFO/acr/CS-TNX']?.waiting).toBe(1)
})
