/*
 * Runs the hook with a mocked HTTP client and a real store, to check paging, a late answer, faults
 * and the filing of recent searches. Each test binds a new store before the hook reads from it, so
 * no history carries over. Answers are queued on get before the render or call that uses them up,
 * and an empty act lets pending promises settle.
 */
import { act, renderHook } from '@testing-library/react'
import { makeStore } from '@/app/store'
import { http } from '@/platform/http'
import { bindStore } from '@/store/access'
import { type RouteFlightsQuery, useRouteFlights } from './useRouteFlights'

// Jest lifts this call above the imports, so the request module already gets the mocked client.
jest.mock('@/platform/http', () => ({ http: { create: () => ({}), plain: { get: jest.fn() } } }))
const get = jest.mocked(http.plain.get)

const day = 1_781_049_600 // midnight in UTC
/**
 * The date lies 80,000 seconds after midnight, so that the tests can tell the bounds of the day
 * from the date itself.
 */
const query: RouteFlightsQuery = {
  origin: { icao: 'LPPT' },
  destination: { icao: 'EGLL' },
  date: day + 80_000,
}
const tap = { alic: 'TAP', alia: 'TP', alna: 'TAP Air Portugal' }
const flight = (fid: number, hour: number) => ({ fid, fnia: `TP${fid}`, depc: day + hour * 3600 })
const page = (list: object[], hasLater = false) => ({ data: { list, hasLater }, status: 200, config: {} })
/**
 * The parameters of the latest request; throws when there was none.
 */
const sent = () => get.mock.lastCall![1]!.params!

let store: ReturnType<typeof makeStore>['store']
const recent = () => store.getState().settings.searchHistory.recent
beforeEach(() => {
  store = makeStore().store
  bindStore(store)
})

const open = () => renderHook(useRouteFlights, { initialProps: query as RouteFlightsQuery })

test('the next page goes on from the last departure, without the flights of that minute', async () => {
  get.mockResolvedValueOnce(page([flight(1, 5), flight(2, 6), flight(3, 6)], true))
  const { result } = open()
  await act(async () => {})
  expect(sent()).toMatchObject({ mindeps: day, maxdeps: day + 86_399, ignoreFids: [] })
  expect(recent()).toMatchObject([{ type: 'byRoute', query }])

  // Flight 3 is sent again although its fid was to be ignored, so the final list also shows that
  // the hook drops repeated rows.
  get.mockResolvedValueOnce(page([flight(3, 6), flight(4, 7)]))
  await act(async () => result.current.loadFurther())
  // Flights 2 and 3 share the last departure and are gathered from the end, hence this order.
  expect(sent()).toMatchObject({ mindeps: day + 6 * 3600, ignoreFids: [3, 2] })
  expect(result.current.flights.map(({ fid }) => fid)).toEqual([1, 2, 3, 4])
})

test('an older answer does not replace that of the airline chosen since', async () => {
  // Keeps the first request open until answerAll is called, which happens after the request for
  // the airline has been answered.
  let answerAll = (_: ReturnType<typeof page>) => {}
  get.mockReturnValueOnce(new Promise(resolve => (answerAll = resolve)))
  const { result, rerender } = open()
  get.mockResolvedValueOnce(page([flight(9, 1)]))
  rerender({ ...query, airline: tap })
  await act(async () => {})
  await act(async () => answerAll(page([flight(1, 5)])))
  expect(sent()).toMatchObject({ airline: 'TAP' })
  expect(result.current).toMatchObject({ flights: [{ fid: 9 }], isLoading: false })
  // The history gets the route alone, even when the answer that filed it was for one airline.
  expect(recent()![0]!.query).not.toHaveProperty('airline')
})

test('a fault is told, and a route without flights leaves the recent searches', async () => {
  // This first hook files the route, so there is an entry that the fault must leave alone and the
  // empty answer must remove.
  get.mockResolvedValueOnce(page([flight(1, 5)]))
  open()
  await act(async () => {})
  get.mockRejectedValueOnce(new Error('No answer'))
  // A new hook is needed, since each one files its route once at most.
  const { result } = open()
  await act(async () => {})
  expect(result.current).toMatchObject({ flights: [], problem: 'problemConnectingToServer' })
  expect(recent()).toHaveLength(1)

  get.mockResolvedValueOnce(page([]))
  // After a problem this asks again with the rows shown, here none.
  await act(async () => result.current.loadFurther())
  expect(result.current).toMatchObject({ flights: [], problem: undefined })
  expect(recent()).toEqual([])
})
