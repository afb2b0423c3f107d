/** @jest-environment node */
import { startTestServer } from '@server/testClient'
import {
  type Action,
  applyMiddleware,
  combineReducers,
  legacy_createStore as createStore,
  type Store,
} from 'redux'
import createSagaMiddleware from 'redux-saga'
import { accountStatusLoaded, user } from '@/core/userSlice'
import {
  deleteFilterSet,
  type FilterPresetsState,
  type FilterSet,
  filterPresets,
  getFilterSets,
  saveFilterSet,
} from './filterPresetsSlice'

// Fixed values take the place of the device module, as these tests run in plain node.
jest.mock('@/platform/device', () => ({
  device: { os: 'android', buildNumber: '1', localeIdentifier: 'en_GB' },
}))

let server: Awaited<ReturnType<typeof startTestServer>>
let filterSetsWatcherSaga: () => Generator
beforeAll(async () => {
  server = await startTestServer()
  // The port is known only once the server runs, so the address is set here and the saga required
  // afterwards. An import at the top would load it, and the requests it uses, before the address
  // is there.
  process.env.EXPO_PUBLIC_SITE = `http://localhost:${server.port}`
  ;({ filterSetsWatcherSaga } = require('./filterPresetsSaga'))
})
// Presets saved in one test must not turn up in the next.
afterEach(() => server.post('/__test/reset', {}))
afterAll(() => server.stop())

const isAtRest = ({ isFetching, isSaving, deleting }: FilterPresetsState) =>
  !isFetching && !isSaving && !deleting.length

/**
 * Gives a store of just the two slices that the saga needs, with the saga running and the user
 * signed in.
 */
async function signedIn(name: string) {
  const effects = createSagaMiddleware()
  const store = createStore(
    combineReducers({ filterPresets, user }) as never,
    applyMiddleware(effects),
  ) as Store<{ filterPresets: FilterPresetsState }>
  // A saga can run only once its middleware belongs to a store, so this follows createStore.
  effects.run(filterSetsWatcherSaga)

  /** Gives the presets once nothing is under way any more. */
  async function after(action: Action): Promise<FilterPresetsState> {
    // Subscribed before the dispatch, so that no change is missed. It relies on the reducer
    // marking the request as under way in that same dispatch, or the wait would end at once.
    const rest = new Promise<void>(done => {
      store.subscribe(() => isAtRest(store.getState().filterPresets) && done())
    })
    store.dispatch(action)
    await rest
    return store.getState().filterPresets
  }
  async function signIn(name: string) {
    const body = { email: `${name}@tovren.test`, password: 'flyhigh1' }
    // A real login at the test server, whose answer puts the account into the store as in the app.
    const answer = await server.post('/api/login', body)
    store.dispatch(accountStatusLoaded(await answer.json()))
  }
  await signIn(name)
  return { after, signIn, state: () => store.getState().filterPresets }
}

/**
 * The id is null until the server has given one.
 */
const heavies: FilterSet = { id: null, name: 'High', filters: [{ 'altitude-from': 40000 }] }

test('a preset is saved, listed with its id, and deleted', async () => {
  const { after } = await signedIn('ana')
  const { sets } = await after(saveFilterSet(heavies))
  expect(sets).toMatchObject([{ name: 'Heavies' }, { name: 'Late or diverted' }, { name: 'High' }])
  // The test account starts with two presets, so the new one is third.
  const saved = sets[2]!
  // A number as id shows that the list was loaded again after saving, since the preset was sent
  // without one.
  expect(saved).toEqual({ ...heavies, id: expect.any(Number) })
  expect((await after(deleteFilterSet(saved))).sets).toEqual(sets.slice(0, 2))
})

const noAnswer = expect.stringMatching(/^Error connecting/)
const saves = 'POST www /save-filter-set'
const deletes = 'POST www /delete-filter-set'
const lists = 'GET www /get-filter-sets'
// Each row gives the request, words for the title, the fault to cause and the message expected.
// The first row needs no fault: the account already holds ten presets, so the server itself
// refuses another.
test.each([
  ['save', 'for which there is no room', undefined, 'You can save 10 filters at most.'],
  ['save', 'without an answer', { route: saves, kind: 'drop' }, noAnswer],
  ['save', 'with an empty answer', { route: saves, kind: 'empty' }, noAnswer],
  ['delete', 'without an answer', { route: deletes, kind: 'drop' }, noAnswer],
  ['delete', 'that the server fails to do', { route: deletes, kind: 'status', status: 500 }, noAnswer],
  ['list', 'without an answer', { route: lists, kind: 'drop' }, noAnswer],
  ['list', 'answered by something else', { route: lists, kind: 'text' }, noAnswer],
] as const)('a %s %s ends with a message, and all presets stay', async (request, _, fault, message) => {
  const { after } = await signedIn('full')
  const { sets } = await after(getFilterSets())
  expect(sets).toHaveLength(10)
  // Set after the list has been loaded, and for one time only, so it meets the request under test
  // and not the preparation.
  if (fault) await server.post('/__test/faults', { ...fault, times: 1 })
  // All three actions are made, but only the one named by the row is dispatched.
  const action = {
    save: saveFilterSet(heavies),
    delete: deleteFilterSet(sets[0]!),
    list: getFilterSets(),
  }[request]
  // Comparing with the sets loaded before shows that a failed request neither removes nor adds a
  // preset.
  expect(await after(action)).toMatchObject({ sets, error: message })
})

test('the next user of the device does not see them', async () => {
  const { after, signIn, state } = await signedIn('ana')
  await after(getFilterSets())
  // Signing in again as the same user keeps the presets; only another user empties them.
  await signIn('ana')
  expect(state().sets).toHaveLength(2)
  await signIn('new')
  // With isLoading true, the empty list reads as not loaded yet rather than as a user without
  // presets.
  expect(state()).toMatchObject({ sets: [], isLoading: true })
})
