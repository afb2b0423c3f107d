/*
 * Drives the search sagas and their slice through a real store, with both lookups mocked. One test
 * covers the order of answers and repeated failures to find a flight, the other a lookup that
 * throws.
 */
import { getAirportInfo } from '@/api/reference/airports'
import { makeStore } from '@/app/store'
import { ajaxSearchLiveFlight } from './liveLookupRequest'
import { checkAirport, searchLiveFlight } from './searchSlice'

jest.mock('./liveLookupRequest')
jest.mock('@/api/reference/airports', () => ({
  ...jest.requireActual('@/api/reference/airports'),
  getAirportInfo: jest.fn(),
}))
const lookUp = jest.mocked(ajaxSearchLiveFlight)
const lookUpAirport = jest.mocked(getAirportInfo)

const query = (text: string) => ({ key: 'fnia', type: 'flights', query: text }) as const
/**
 * A timer fires after the pending promise callbacks, so the sagas have run as far as they can.
 */
const settled = () => new Promise(resolve => setTimeout(resolve))

test('a live flight is found by name; the newest search wins', async () => {
  const { store } = makeStore()
  const state = () => store.getState().search
  // Filled in with the resolver of the first lookup, which stays pending while the second is
  // answered.
  let answerFirst = (_: { id?: string }) => {}
  lookUp.mockReturnValueOnce(new Promise(resolve => (answerFirst = resolve)))
  lookUp.mockResolvedValueOnce({ id: '22' })
  store.dispatch(searchLiveFlight(query('TP1')))
  store.dispatch(searchLiveFlight(query('TP2'), 8))
  await settled()
  // The older answer comes last on purpose: its saga was cancelled by the newer search, so 11 must
  // not replace 22.
  answerFirst({ id: '11' })
  await settled()
  expect(state()).toMatchObject({ checkLive: 22, setMapZoom: 8, searchHistory: '' })

  // An answer without an id means not found, here for both searches that follow.
  lookUp.mockResolvedValue({})
  store.dispatch(searchLiveFlight(query('TP3')))
  await settled()
  const first = state().searchHistory
  expect(first).toEqual(query('TP3'))
  store.dispatch(searchLiveFlight(query('TP3')))
  await settled()
  expect(state().searchHistory).not.toBe(first) // or its page would not open again
})

test('a failed lookup of an airport changes nothing, and the next one is answered', async () => {
  const { store } = makeStore()
  const lisbon = { icao: 'LPPT' } as never
  lookUpAirport.mockRejectedValueOnce(new Error('API request failed'))
  store.dispatch(checkAirport('xxxx'))
  await settled()
  expect(store.getState().search.checkAirport).toBe(0)
  // Shows that the failure did not end the watcher, which still takes the next action.
  lookUpAirport.mockResolvedValueOnce(lisbon)
  store.dispatch(checkAirport('lis'))
  await settled()
  expect(store.getState().search.checkAirport).toBe(lisbon)
})
