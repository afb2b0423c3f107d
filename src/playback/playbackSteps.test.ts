/*
 * Runs the playback steps against a real store with fake timers and a mocked request, and reads
 * from the last request which time the map asks for. Both rounds share one store, so the second
 * also shows that closing left a state from which playback can begin again.
 */
import { ajaxFlights } from '@/api/live/flightsRequest'
import { makeStore } from '@/app/store'
import { shouldUpdateMap } from '@/core/navigation'
import { togglePlayback } from '@/map/mapCardsSlice'
import { fetchData } from '@/map/mapMarkersSlice'
import { bindStore } from '@/store/access'
import { closePlayback, playOrPause, restart, seek } from './playbackSteps'

jest.mock('@/api/live/flightsRequest')
jest.mock('@/core/navigation')
jest.mock('@/platform/storage', () => ({ storage: { setItem: async () => {}, getItem: async () => null } }))

const request = jest.mocked(ajaxFlights)
/**
 * Undefined means that the present was asked for.
 */
const askedTime = () => request.mock.lastCall?.[0].past?.t
const MINUTE = 60_000

test('playback that begins with a seek or a restart leaves the present, and closing brings it back', async () => {
  jest.useFakeTimers()
  jest.mocked(shouldUpdateMap).mockReturnValue(true)
  request.mockResolvedValue([[], 1234, {}])
  const { store } = makeStore()
  bindStore(store)
  const opened = Date.now()

  for (const [begin, time] of [
    [() => seek(opened - 30 * MINUTE), opened - 30 * MINUTE],
    [restart, opened - 70 * MINUTE],
  ] as const) {
    // The clock goes back for each round, as the expected times count from `opened`.
    jest.setSystemTime(opened)
    store.dispatch(fetchData())
    store.dispatch(togglePlayback(opened))
    await jest.advanceTimersByTimeAsync(6000)
    expect(askedTime()).toBeUndefined()

    begin()
    await jest.advanceTimersByTimeAsync(20_000)
    // After twenty seconds the time is unchanged: playback stands still until `playOrPause`.
    expect(askedTime()).toBe(time)
    playOrPause()
    await jest.advanceTimersByTimeAsync(10_000)
    // Ten seconds of play move the time by 500 seconds.
    expect(askedTime()).toBe(time + 50 * 10_000)

    closePlayback()
    const before = request.mock.calls.length
    await jest.advanceTimersByTimeAsync(12_000)
    expect(askedTime()).toBeUndefined()
    // More than one request shows that regular updates run again, beyond the single answer after
    // closing.
    expect(request.mock.calls.length - before).toBeGreaterThan(1)
  }
})
