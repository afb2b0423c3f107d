/*
 * Runs the real store with its sagas against a mocked station request, and checks what the map
 * does when a station is shown or left: its controls, the radio and an open airport card. The
 * tests share one store, so each starts with what the one before left behind, and their order
 * matters.
 */
import { makeStore } from '@/app/store'
import { setMapInit, setVHF, type VhfSelection } from '@/core/settingsSlice'
import { toggleControls } from '@/map/controlsVisibility'
import { selectAirportCard } from '@/map/mapCardsSlice'
import { bindStore } from '@/store/access'
import { ajaxStationData } from './stationRequest'
import { fetchStation } from './stationSlice'

jest.mock('./stationRequest')
/**
 * A timer fires only after the waiting promise callbacks, so by then the mocked answer has gone
 * through the sagas into the store.
 */
const nextTurn = () => new Promise(resolve => setTimeout(resolve))

const { store } = makeStore()
bindStore(store)
const { dispatch } = store
const radio = () => store.getState().settings.vhf
const hidesControls = () => store.getState().mapCards.menuHide

/**
 * The map must hold the station before the fetch, because the saga reads its target from the
 * settings.
 */
async function show(sn: string, record: object = {}) {
  jest.mocked(ajaxStationData).mockResolvedValue({ sn, ...record })
  dispatch(setMapInit({ map: { sn } }))
  dispatch(fetchStation())
  await nextTurn()
}

test('the map shows its controls again after a station, also when a press had shown them before', async () => {
  await show('EXT-1')
  expect(hidesControls()).toBe(true)
  toggleControls()
  dispatch(setMapInit({ map: 'live' }))
  expect(hidesControls()).toBe(false)
  expect(store.getState().station.data).toEqual({})
})

// The second visit to EXT-2 comes without leaving the station in between, so its radio is not
// started again and the chosen one stays.
test('a station plays its radio, until the user chooses another one', async () => {
  const coords = { lat: 38, lng: -9 }
  await show('EXT-2', { audio: true, MonitoredFacility: 'Lisbon Approach', coords })
  expect(radio()).toEqual(['EXT-2', 'Lisbon Approach', { latitude: 38, longitude: -9 }])

  const chosen: VhfSelection = ['EXTVHF0005', 'EXTVHF0005', {}, 'Spain']
  dispatch(setVHF(chosen))
  await show('EXT-2', { audio: true, MonitoredFacility: 'Lisbon Approach', coords })
  expect(radio()).toEqual(chosen)

  dispatch(setMapInit({ map: 'live' }))
  expect(hidesControls()).toBe(true)

  // No audio flag is needed with this prefix. The target alone sets the radio without a place; the
  // record then brings coords, the choice counts as incomplete and is set again with 38 and -9.
  await show('EXTVHF0007', { coords }) // a pure radio receiver, whose place comes with its record
  expect(radio()).toEqual(['EXTVHF0007', undefined, { latitude: 38, longitude: -9 }])
})

test('a station that is chosen while the card of an airport is open shows its own', async () => {
  dispatch(selectAirportCard(['LPPT', 'LIS', 'Humberto Delgado Airport', 38.7, -9.1, 'l', 'pt', 'Lisbon']))
  await show('EXT-3')
  expect(store.getState().mapCards.airport).toBeNull()
  expect(hidesControls()).toBe(true)
})
