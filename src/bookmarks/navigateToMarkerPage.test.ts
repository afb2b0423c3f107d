/*
 * Checks which navigation call or store action each kind of bookmark leads to. Navigation is
 * mocked and the store is a stub that records what is dispatched.
 */
import type { Bookmark } from '@/contract/account'
import * as navigation from '@/core/navigation'
import { bindStore } from '@/store/access'
import { navigateToMarkerPage } from './navigateToMarkerPage'

jest.mock('@/core/navigation')
const { navigate, focusMap, goBack } = jest.mocked(navigation)
const sent = jest.fn()
const getState = () => ({ settings: { units: { designator: 'iata' } } })
bindStore({ getState: getState as never, dispatch: sent })

const open = (type: Bookmark['type'], params: Bookmark['params'], details = {}) =>
  navigateToMarkerPage({ id: 1, type, params, label: 'Kept', ...details })

test('a bookmark opens what it names', () => {
  open('registration', 'CS-TNX')
  expect(navigate).toHaveBeenLastCalledWith('AircraftPage', { registration: 'CS-TNX' })
  open('airline', 'TAP')
  expect(navigate).toHaveBeenLastCalledWith('NewAirlinePage', { icao: 'TAP', name: 'Kept' })
  // Stored as longitude, latitude; expected as latitude, longitude, with the zoom one lower.
  open('map', { center: [10, 50], zoom: 7 })
  expect(focusMap).toHaveBeenLastCalledWith({ location: [50, 10, 6] })
  // Must stand before the airport and station cases, which do dispatch.
  expect(sent).not.toHaveBeenCalled()

  open('airport', 'LPPT', { iata: 'LIS' })
  expect(focusMap).toHaveBeenLastCalledWith({ type: 'airport', id: 'LPPT' })
  // The last action is the filter, not the reset before it. It uses LIS because the stub prefers
  // IATA codes.
  expect(sent.mock.lastCall).toMatchObject([{ filter: { routes: 'LIS-,-LIS' } }])
  open('station', 'EXT-1')
  expect(goBack).toHaveBeenCalledTimes(1)
  expect(sent.mock.lastCall).toMatchObject([{ map: { map: { sn: 'EXT-1' } } }])
})
