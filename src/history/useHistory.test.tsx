/*
 * Runs the hook against the real history reducer, with no saga and no server behind it. The store
 * notes the list requests that the hook sends, and the tests dispatch the answers themselves. That
 * way both the requests and the values handed to a screen can be checked step by step.
 */
import { act, renderHook } from '@testing-library/react'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { type Action, combineReducers, legacy_createStore as createStore } from 'redux'
import { bindStore } from '@/store/access'
import { discardHistoryAllData, fetchHistory, type HistoryKey, history, historyLoaded } from './historySlice'
import { useHistory } from './useHistory'

/**
 * Shared by the tests, which take requests out with splice(0). One left behind would turn up in
 * the next test's check of the first request.
 */
const asked: Action[] = []
const filters = { class: 'C' }

function open(key: HistoryKey) {
  const reducer = combineReducers({ history })
  const store = createStore((state: ReturnType<typeof reducer> | undefined, action: Action) => {
    if (action.type === 'HISTORY/FETCHING_DATA') asked.push(action)
    return reducer(state, action as never)
  })
  // The hook reads through the Provider but dispatches through the bound store, so both have to be
  // the same one.
  bindStore(store as never)
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
  const { result } = renderHook(() => useHistory(key, 'LPPT', filters), { wrapper })
  const first = asked.splice(0)
  expect(first).toEqual([fetchHistory(key, 'LPPT', { filters })])
  // The answer carries the request that was sent, so the reducer closes that request's count and
  // takes the rows as a first page.
  const answer = (data: object) =>
    act(() => store.dispatch(historyLoaded({ LPPT: data }, first[0] as never, 0)))
  return { result, answer, discard: () => act(() => store.dispatch(discardHistoryAllData())) }
}

/**
 * fid 2 has no times and must be skipped in the search for the outermost ones: 10 and 30 by
 * departure, 80 and 90 by arrival.
 */
const list = [{ fid: 3, mrgdepu: 30, mrgarru: 90 }, { fid: 2 }, { fid: 1, mrgdepu: 10, mrgarru: 80 }]
test.each([
  ['aporgic', { departures: { list } }, 10, 30],
  ['apdstic', { arrivals: { list } }, 80, 90],
  ['alic', { list }, 10, 30],
] as const)('further pages of "%s" begin where the list ends', (key, data, earliest, latest) => {
  const { result, answer } = open(key)
  answer(data)
  // The stored rows run from the latest down, and the hook turns them round.
  expect(result.current.flights.map(({ fid }) => fid)).toEqual(['1', '2', '3'])
  act(() => result.current.loadMoreOnTop())
  act(() => result.current.loadMore())
  expect(asked.splice(0)).toEqual([
    fetchHistory(key, 'LPPT', { timestamp: earliest, scheduled: false, filters }),
    fetchHistory(key, 'LPPT', { timestamp: latest, scheduled: true, filters }),
  ])
})

test('an empty list has no further pages, and loads until its first answer', () => {
  const { result, answer } = open('alic')
  expect(result.current).toMatchObject({ isLoading: true, isLoadingMore: false })
  answer({ list: [] })
  expect(result.current).toMatchObject({ isLoading: false, flights: [] })
  // Without rows there is no time to start a further page from, so nothing is sent.
  act(() => result.current.loadMore())
  expect(asked).toEqual([])
})

test('a list that another screen emptied is asked for again', () => {
  const { result, answer, discard } = open('aporgic')
  answer({ departures: { list } })
  // Now nothing is held, under way or failed, which makes the hook ask once more by itself.
  discard()
  expect(asked.splice(0)).toEqual([fetchHistory('aporgic', 'LPPT', { filters })])
  expect(result.current).toMatchObject({ flights: [], isLoading: true })
  answer({ departures: { list } })
  expect(result.current).toMatchObject({ flights: [{}, {}, {}], isLoading: false })
  // The second answer must settle it, without a further request.
  expect(asked).toEqual([])
})
