/*
 * Runs the polling of an airport's live board in a real store, with a mocked request and fake
 * timers. One test counts the requests over simulated time, the other plays a change of airport
 * and an answer that comes too late. Each test makes its own store.
 */
import { makeStore } from '@/app/store'
import { ajaxAirportLiveRequest } from '@/history/airportLiveRequest'
import { discardAirportLive, fetchAirportLive, toggleAirportLive } from '@/map/airportLiveSlice'
import { storage } from '@/platform/storage'

// Just the request is replaced, since the saga also takes liveRowsOf from this module.
jest.mock('@/history/airportLiveRequest', () => ({
  ...jest.requireActual('@/history/airportLiveRequest'),
  ajaxAirportLiveRequest: jest.fn(),
}))
const request = jest.mocked(ajaxAirportLiveRequest)
const lisbon = { icao: 'LPPT', apttype: 'large_airport' }
const porto = { icao: 'LPPR', apttype: 'l' }
const board = (fid: number) => ({ dataFrom: [{ fid }] })

beforeEach(async () => {
  await storage.removeItem('root')
  jest.useFakeTimers()
  request.mockReset()
})
afterEach(() => jest.useRealTimers())

test('the board of the shown airport is asked for every 20 seconds, and given up after 30 failures in a row', async () => {
  const { store } = makeStore()
  request.mockRejectedValue(new Error('API request failed'))
  store.dispatch(toggleAirportLive(lisbon))
  store.dispatch(fetchAirportLive(lisbon))
  // Time for 40 rounds, so a count of 30 shows that the limit ended the requests and not the
  // clock.
  await jest.advanceTimersByTimeAsync(20_000 * 40)
  expect(request).toHaveBeenCalledTimes(30)
  // The fourth argument is the number of rows: 20 for large_airport here, 10 for the type of porto
  // below.
  expect(request.mock.calls[0]![3]).toBe(20)
  store.dispatch(fetchAirportLive(porto))
  // Advancing by 0 lets pending promises settle without reaching the next round.
  await jest.advanceTimersByTimeAsync(0)
  expect(request.mock.calls.at(-1)).toMatchObject(['LPPR', 'en', {}, 10])
})

test('no rows of another airport show, nor any that arrive after the panel closed', async () => {
  const { store } = makeStore()
  const state = () => store.getState().airportLive
  request.mockResolvedValueOnce(board(1))
  store.dispatch(toggleAirportLive(lisbon))
  store.dispatch(fetchAirportLive(lisbon))
  await jest.advanceTimersByTimeAsync(0)
  expect(state().data).toEqual(board(1))

  store.dispatch(toggleAirportLive())
  store.dispatch(toggleAirportLive(porto))
  expect(state()).toMatchObject({ airport: porto, data: {} })

  let answer = (_board: ReturnType<typeof board>) => {}
  // The answer is held back so that it can arrive after the discard.
  request.mockReturnValueOnce(new Promise(resolve => (answer = resolve)))
  store.dispatch(fetchAirportLive(porto))
  store.dispatch(discardAirportLive())
  answer(board(2))
  await jest.advanceTimersByTimeAsync(0)
  expect(state()).toMatchObject({ airport: null, rememberAirport: porto, data: {}, isFetching: false })
})
