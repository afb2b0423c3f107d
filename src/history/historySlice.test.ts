/*
 * Checks the reducer by itself, without saga or server. Action creators make the changes, a small
 * helper folds them over the initial state, and the tests look at the resulting records. Rows are
 * mostly bare fids, so that the order after joining can be read off directly.
 */
import {
  type AirportBoards,
  discardHistory,
  fetchHistory,
  type HistoryKey,
  type HistoryList,
  history,
  historyLoaded,
  historyUpdated,
} from './historySlice'

type Change = Parameters<typeof history>[1]
/**
 * Starting from undefined makes the reducer take its initial state. The index and array that
 * reduce also passes are ignored, as history has two parameters.
 */
const after = (...changes: Change[]) => changes.reduce(history, undefined as never)
const rows = (...fids: number[]) => ({ list: fids.map(fid => ({ fid })) })
const fids = (list?: HistoryList) => list?.list.map(({ fid }) => fid)

const first = (key: HistoryKey) => fetchHistory(key, 'LPPT')
/**
 * A timestamp that is not zero makes it a further page; `scheduled` then picks the end it is
 * joined to.
 */
const later = (key: HistoryKey) => fetchHistory(key, 'LPPT', { timestamp: 5, scheduled: true })
const earlier = (key: HistoryKey) => fetchHistory(key, 'LPPT', { timestamp: 5, scheduled: false })
const departures = (answer: object, request = first('aporgic')) =>
  historyLoaded({ LPPT: { departures: answer } }, request, 0)

test('the pages of an airport board join in order of time', () => {
  const state = after(
    departures({ ...rows(4, 3), hasLater: false }),
    departures({ ...rows(6, 5), hasLater: false, hasEarlier: false }, later('aporgic')),
    departures({ ...rows(2, 1), hasLater: true, hasEarlier: false }, earlier('aporgic')),
  )
  const board = (state.data.LPPT as AirportBoards).departures
  expect(fids(board)).toEqual([6, 5, 4, 3, 2, 1])
  // A page speaks for its own end alone: hasLater false comes from the later page, and the true
  // sent with the earlier page is ignored.
  expect(board).toMatchObject({ hasLater: false, hasEarlier: false })
  expect(state.finishLoadingEarlier).toBe(2)
})

test('a first board can be paged both ways; the other board says so itself', () => {
  const arrivals = historyLoaded({ LPPT: { arrivals: { ...rows(9), hasLater: false } } }, first('apdstic'), 0)
  const boards = after(departures({ ...rows(1), hasLater: false }), arrivals).data.LPPT as AirportBoards
  // The departures open the airport's entry and get true in spite of the answer's false. The
  // arrivals find an entry already there, so their own flag counts.
  expect([boards.departures?.hasLater, boards.arrivals?.hasLater]).toEqual([true, false])
})

test('a further page of another list keeps the list and its flag alone', () => {
  const page = (answer: object, request: ReturnType<typeof fetchHistory>) =>
    historyLoaded({ LPPT: answer }, request, 0)
  const state = after(
    page({ ...rows(3, 2), hasMore: true, title: 'first' }, first('fnia')),
    page({ ...rows(1), hasMore: false }, earlier('fnia')),
  )
  // The title is gone because a further page keeps nothing but the flags and the joined list.
  expect(state.data.LPPT).toEqual({ ...rows(3, 2, 1), hasMore: false })
})

test('rows are brought up to date where they stand', () => {
  // fid 9 is not on the board and must not be added to it.
  const update = historyUpdated(
    { departures: [{ fid: 2, status: 'landed' }, { fid: 9 }] },
    'LPPT',
    'aporgic',
    7,
  )
  const board = (after(departures(rows(3, 2, 1)), update).data.LPPT as AirportBoards).departures
  expect(fids(board)).toEqual([3, 2, 1])
  expect(board?.list[1]).toMatchObject({
    status: 'landed',
    updatedHistoryTS: 7,
    updatedHistoryDiff: { diffKeys: ['status'] },
  })
  // With no board stored, an update must not create one.
  expect(after(update).data).toEqual({})
})

test('discarding one airport leaves the others', () => {
  const other = historyLoaded({ EGLL: { departures: rows(7) } }, fetchHistory('aporgic', 'EGLL'), 0)
  const state = after(departures(rows(1)), other, discardHistory('LPPT'))
  expect([Object.keys(state.data), state.discarded]).toEqual([['EGLL'], true])
})
