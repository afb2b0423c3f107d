/*
 * Runs the hook against a real store with fake timers and follows the flag that hides the map's
 * controls while the panel opens and closes twice.
 */
import { act, renderHook } from '@testing-library/react'
import { Provider } from 'react-redux'
import { makeStore } from '@/app/store'
import { toggleAirportLive } from '@/map/airportLiveSlice'
import { selectAirportCard } from '@/map/mapCardsSlice'
import { bindStore } from '@/store/access'
import { useLivePanel } from './useLivePanel'

jest.mock('@/history/airportLiveRequest', () => ({ ajaxAirportLiveRequest: async () => ({}) }))
beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('the controls of the map come back after the panel, but not over a card that took its place', async () => {
  const { store } = makeStore()
  bindStore(store)
  renderHook(() => useLivePanel(() => {}, 400), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  })
  const hidesControls = () => store.getState().mapCards.menuHide
  const toggle = () =>
    act(async () => {
      // The same action opens the panel and closes it, so the calls of `toggle` alternate.
      store.dispatch(toggleAirportLive({ icao: 'LPPT' }))
      // The hook waits 100 ms before it touches the controls; read earlier, the flag would still
      // be the old one.
      await jest.advanceTimersByTimeAsync(100)
    })
  await toggle()
  expect(hidesControls()).toBe(true)
  await toggle()
  expect(hidesControls()).toBe(false)

  await toggle()
  act(() => void store.dispatch(selectAirportCard(['LPPR', 'OPO', 'Porto', 41, -8, 'l', 'pt', 'Porto'])))
  await toggle()
  expect(hidesControls()).toBe(true)
})
