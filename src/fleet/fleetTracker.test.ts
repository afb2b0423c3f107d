/*
 * Runs the real store and its sagas against mocked requests and a fake clock, and checks which
 * batches are asked for, when, and what ends up in the state. Each test starts with a new store
 * and an account with three aircraft. Answers are queued first, an action starts the saga, and
 * pass then moves the time on.
 */
import { makeStore } from '@/app/store'
import { setLocale, setMapInit } from '@/core/settingsSlice'
import { accountStatusLoaded } from '@/core/userSlice'
import { bindStore } from '@/store/access'
import { ajaxFleet, ajaxFleetTracker } from './fleetTrackerRequest'
import { discardFleetTracker, fetchFleetTracker } from './fleetTrackerSlice'

jest.mock('./fleetTrackerRequest')
jest.mock('@/platform/storage', () => ({ storage: { setItem: async () => {}, getItem: async () => null } }))
const ask = jest.mocked(ajaxFleetTracker)
const askFleet = jest.mocked(ajaxFleet)

let store: ReturnType<typeof makeStore>['store']
const account = { email: 'a@tovren.test', fleet: 'CS-TNX,CS-TUA,CS-NONE' }
beforeEach(() => {
  jest.useFakeTimers()
  store = makeStore().store
  bindStore(store)
  store.dispatch(accountStatusLoaded(account))
  ask.mockReset().mockResolvedValue([])
})

const flights = () => store.getState().fleetTracker.data
const batches = () => ask.mock.calls.map(([batch]) => batch)
/**
 * The async variant also lets promises settle, so pass(0) brings in a waiting answer without
 * moving the clock.
 */
const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000)

test('the batches go round; a failed one is asked for again, and keeps what is known', async () => {
  ask.mockResolvedValueOnce([{ acr: 'CS-TNX', fid: 1, progress: 10 }])
  ask.mockRejectedValueOnce(new Error('API request failed'))
  ask.mockResolvedValueOnce([{ acr: 'CS-TNX', progress: 20 }])
  store.dispatch(fetchFleetTracker())
  await pass(15)
  expect(store.getState().fleetTracker).toMatchObject({ error: true, data: [{ progress: 10 }] })
  await pass(5 * 15)
  // Batch 1 fails at 15 s and is repeated at 30 s. Three aircraft give the batches 0 to 3, and at
  // 75 s they start again.
  expect(batches()).toEqual([0, 1, 1, 2, 3, 0, 1])
  expect(flights()).toEqual([{ acr: 'CS-TNX', fid: 1, progress: 20 }])
})

test('in another language all flights come anew, in place of the old ones', async () => {
  const answer = (_batch: number, _playback: unknown, _user: unknown, locale: string) =>
    Promise.resolve([{ acr: 'CS-TNX', day: locale }])
  ask.mockImplementation(answer)
  store.dispatch(fetchFleetTracker())
  await pass(15)
  store.dispatch(setLocale('de'))
  // The old record stays until the new answer comes; the language change alone does not empty the
  // list.
  expect(flights()).toHaveLength(1)
  await pass(0)
  expect([batches(), flights()]).toEqual([[0, 1, 0], [{ acr: 'CS-TNX', day: 'de' }]])
})

test('once more records have come than the fleet has aircraft, the polling slows down', async () => {
  // Three records only equal the size of the fleet, so the next request comes after 15 s. Its one
  // record makes four, and the pause grows to 60 s.
  ask.mockResolvedValueOnce([{ acr: 'CS-TNX' }, { acr: 'CS-TUA' }, { acr: 'CS-NONE' }])
  ask.mockResolvedValue([{ acr: 'CS-TNX' }])
  store.dispatch(fetchFleetTracker())
  await pass(15)
  expect(batches()).toEqual([0, 1])
  await pass(59)
  expect(batches()).toHaveLength(2)
  await pass(1)
  expect(batches()).toHaveLength(3)
  store.dispatch(discardFleetTracker())
  await pass(120)
  expect([batches().length, flights()]).toEqual([3, []])
})

test('the map shows the fleet as the server has it, unless it does not answer with one', async () => {
  const shown = () => [store.getState().user.data.fleet, store.getState().mapFilters.filters.far]
  // The removed aircraft is part of the text too, since fleetText does not look at the flag.
  askFleet.mockResolvedValueOnce([{ registration: 'D-AIMA' }, { registration: 'D-AIMB', removed: true }])
  store.dispatch(setMapInit({ map: 'fleet-tracker' }))
  await pass(0)
  expect(shown()).toEqual(['D-AIMA,D-AIMB', 'D-AIMA,D-AIMB'])

  store.dispatch(setMapInit({ map: 'live' }))
  askFleet.mockRejectedValueOnce(new Error('API request failed'))
  store.dispatch(setMapInit({ map: 'fleet-tracker' }))
  await pass(0)
  expect(shown()).toEqual(['D-AIMA,D-AIMB', 'D-AIMA,D-AIMB'])
})

test('who signs out leaves no fleet on the map', async () => {
  store.dispatch(setMapInit({ map: 'fleet-tracker' }))
  store.dispatch(fetchFleetTracker())
  // Without an email the map goes to live, and leaving the mode discards the flights, which ends
  // the polling.
  store.dispatch(accountStatusLoaded({}))
  expect(store.getState().settings.map).toBe('live')
  await pass(120)
  expect(flights()).toEqual([])
})
