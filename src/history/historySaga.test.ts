/** @jest-environment node */
import { startTestServer } from '@server/testClient'
import {
  type Action,
  applyMiddleware,
  combineReducers,
  legacy_createStore as createStore,
  type Middleware,
} from 'redux'
import createSagaMiddleware from 'redux-saga'
import { settings } from '@/core/settingsSlice'
import { user } from '@/core/userSlice'
import {
  type AirportBoards,
  discardHistoryAllData,
  fetchHistory,
  fetchInfo,
  fetchStatistics,
  type HistoryList,
  type HistoryState,
  history,
  updateHistory,
} from './historySlice'

// Fixed device values stand in for the native module, which a node environment cannot load.
jest.mock('@/platform/device', () => ({
  device: { os: 'android', buildNumber: '1', localeIdentifier: 'en_GB' },
}))

let server: Awaited<ReturnType<typeof startTestServer>>
let start: () => ReturnType<typeof makeStore>
beforeAll(async () => {
  server = await startTestServer()
  process.env.EXPO_PUBLIC_SITE = `http://localhost:${server.port}`
  // Loaded here and not by an import at the top: imports run before beforeAll, when the port of
  // the test server is not yet known and EXPO_PUBLIC_SITE not yet set.
  const { historySaga } = require('./historySaga') as typeof import('./historySaga')
  start = () => makeStore(historySaga)
})
afterEach(() => server.post('/__test/reset', {}))
afterAll(() => server.stop())

/**
 * Builds a store around the given root saga and hands back a function that sends requests and
 * resolves with the history state. The counters live in this closure, so a test that calls start()
 * begins at zero with empty records.
 */
function makeStore(effect: () => Generator) {
  const effects = createSagaMiddleware()
  let answers = 0
  let onAnswer = () => {}
  // Counts after next has run, so the reducer has stored the answer by the time the waiting
  // promise resolves. HISTORY/DISCARDED_SUCCESS matches the pattern too, hence a request that was
  // replaced or dropped counts as answered.
  const countAnswers: Middleware = () => next => action => {
    const result = next(action)
    if (/(SUCCESS|FAILURE)$/.test((action as Action<string>).type)) {
      answers += 1
      onAnswer()
    }
    return result
  }
  const reducer = combineReducers({ history, user, settings }) as never
  const store = createStore(reducer, applyMiddleware(countAnswers, effects))
  effects.run(effect)
  const state = () => (store.getState() as { history: HistoryState }).history

  /** Asks all at once; gives the state when everything is answered. */
  return async (...requests: Action[]): Promise<HistoryState> => {
    // Discard actions get no answer and are left out of the sum: with 2 answers so far, three
    // fetches and one discard give 5. An update that fails puts no action, so waiting for one
    // would end in the test's timeout.
    const wanted = answers + requests.filter(({ type }) => /FETCHING|UPDATE/.test(type)).length
    for (const request of requests) store.dispatch(request)
    // The handler is set in the same turn as the dispatches, before an answer can come in, because
    // the sagas wait for a promise first.
    await new Promise<void>(done => {
      onAnswer = () => answers === wanted && done()
    })
    return state()
  }
}

const rowsOf = (list?: HistoryList) => list?.list ?? []

test('an airport board grows at both ends', async () => {
  const ask = start()
  const departures = ({ data }: HistoryState) => (data.EGLL as AirportBoards).departures
  const first = rowsOf(departures(await ask(fetchHistory('aporgic', 'EGLL'))))
  // Rows run from latest to earliest, so the first row gives the time for the later page and the
  // last row the time for the earlier one.
  await ask(fetchHistory('aporgic', 'EGLL', { timestamp: first[0]!.mrgdepu, scheduled: true }))
  const state = await ask(
    fetchHistory('aporgic', 'EGLL', { timestamp: first.at(-1)!.mrgdepu, scheduled: false }),
  )

  const all = rowsOf(departures(state))
  // Cuts one page of 30 rows off both ends. What is left equals the first page only if the new
  // pages were joined outside it and left its rows alone.
  expect(all.slice(30, -30)).toEqual(first)
  expect(state.finishLoadingEarlier).toBe(30)
  const times = all.map(({ mrgdepu }) => mrgdepu!)
  expect(times).toEqual([...times].sort((a, b) => b - a))
  // The reducer joins pages without looking for duplicates, so a page that repeated the row it was
  // asked from would show up here.
  expect(new Set(all.map(({ fid }) => fid)).size).toBe(all.length)
})

test('the rows of a large airport are brought up to date', async () => {
  const ask = start()
  // The info record is needed before the update, since the number of live rows to ask for is
  // worked out from it.
  await ask(fetchInfo('airports', 'EGLL'), fetchHistory('aporgic', 'EGLL'))
  const { data } = await ask(updateHistory('aporgic', 'EGLL'))
  const updated = rowsOf((data.EGLL as AirportBoards).departures).filter(row => row.updatedHistoryTS)
  expect(updated).toHaveLength(20)
})

test('the flights of an aircraft come page by page', async () => {
  const ask = start()
  // The registration comes from a row of an airline's list, so the test need not know an aircraft
  // by name.
  const { data } = await ask(fetchHistory('alic', 'RYR'))
  const acr = rowsOf(data.RYR as HistoryList)[0]!.acr!
  const list = ({ data }: HistoryState) => data[acr] as HistoryList
  const first = list(await ask(fetchHistory('acr', acr)))
  expect(first.hasMore).toBe(true)
  // A timestamp without `scheduled` makes this a further page that goes after the stored rows, so
  // the first 30 must stay as they were.
  const both = list(await ask(fetchHistory('acr', acr, { timestamp: 2 })))
  expect(both.list.slice(0, 30)).toEqual(first.list)
  expect(both.list.length).toBeGreaterThan(30)
})

const requests = {
  list: [fetchHistory('alic', 'BAW'), 'GET www /data/airlines/search/*'],
  info: [fetchInfo('alic', 'BAW'), 'GET www /data/airlines/info/*'],
  statistics: [fetchStatistics('alic', 'BAW'), 'GET www /data/airlines/statistics/*'],
} as const
// A failed list raises errorHistory, while failed info and statistics raise error. An empty answer
// raises neither.
test.each([
  ['list', 'text', { errorHistory: true }],
  ['info', 'text', { error: true }],
  ['info', 'empty', { error: false }],
  ['statistics', 'text', { error: true }],
  ['list', 'empty', { errorHistory: false }],
] as const)('what is stored of a %s outlives an answer of kind "%s"', async (name, kind, flags) => {
  const ask = start()
  const [action, route] = requests[name]
  const { data, info, statistics } = await ask(action)
  // Makes sure that something was stored at first; otherwise the comparison after the fault would
  // hold for empty records as well.
  expect([data, info, statistics].some(records => 'BAW' in records)).toBe(true)
  await server.post('/__test/faults', { route, kind, times: 1 })
  expect(await ask(action)).toMatchObject({ data, info, statistics, ...flags, isFetching: false })
})

// Otherwise its screen would ask without end.
test('a first answer without a body is an empty list', async () => {
  const ask = start()
  await server.post('/__test/faults', { route: requests.list[1], kind: 'empty', times: 1 })
  expect((await ask(requests.list[0])).data).toMatchObject({ BAW: { list: [] } })
})

test('a request gives way only to a newer one for the same record', async () => {
  const ask = start()
  // The first and third requests share the record info/alic/BAW, so the older one is dropped. The
  // others differ in key or query and must run to their end beside it.
  const { data, info } = await ask(
    fetchInfo('alic', 'BAW'),
    fetchInfo('alic', 'DLH'),
    fetchInfo('alic', 'BAW'),
    fetchHistory('aporgic', 'EGLL'),
    fetchHistory('aporgic', 'LPPT'),
  )
  expect(info).toMatchObject({ BAW: { alna: 'British Airways' }, DLH: { alna: 'Lufthansa' } })
  expect(Object.keys(data).sort()).toEqual(['EGLL', 'LPPT'])
})

test('an answer that nobody waits for any more is dropped', async () => {
  const ask = start()
  // The discard follows in the same turn as the fetch and raises `discarded`. When the answer
  // comes, the saga puts answerDropped in place of the list, which still ends the wait.
  expect((await ask(fetchHistory('alic', 'BAW'), discardHistoryAllData())).data).toEqual({})
})
