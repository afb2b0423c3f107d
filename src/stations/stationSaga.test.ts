/*
 * Follows one station through the store: first the target, then its record, then its coverage, and
 * last an answer that comes too late. The mocked requests echo the sn they were asked for, which
 * is what the saga compares with the map.
 */
import { makeStore } from '@/app/store'
import { setMapInit } from '@/core/settingsSlice'
import { bindStore } from '@/store/access'
import { ajaxStationData, ajaxStationRange } from './stationRequest'
import { fetchStation, fetchStationRange } from './stationSlice'

jest.mock('./stationRequest')
const nextTurn = () => new Promise(resolve => setTimeout(resolve))

test('only the station that the map still holds is stored, with its coverage', async () => {
  const { store } = makeStore()
  bindStore(store)
  const { dispatch } = store
  const state = () => store.getState().station
  jest.mocked(ajaxStationData).mockImplementation(async ({ sn }) => ({ sn, city: 'Lisbon' }))
  jest.mocked(ajaxStationRange).mockImplementation(async ({ sn }) => ({ sn, range: [] }))

  dispatch(setMapInit({ map: { sn: 'A', country: 'Portugal' } }))
  dispatch(fetchStation())
  // The target is there without waiting, because the saga runs on until it has to wait for the
  // request.
  expect(state()).toMatchObject({ isFetching: true, data: { sn: 'A', country: 'Portugal' } })
  await nextTurn()
  expect(state()).toMatchObject({ isFetching: false, data: { sn: 'A', city: 'Lisbon' } })
  dispatch(fetchStationRange())
  await nextTurn()
  // An empty range is still an answer and no error.
  expect(state()).toMatchObject({ range: [], errorRange: false, isFetchingRange: false })

  dispatch(fetchStation())
  // The map lets go of A while its answer is under way, so the record of A is refused.
  dispatch(setMapInit({ map: 'live' }))
  await nextTurn()
  expect(state()).toMatchObject({ error: true, data: {} })
})
