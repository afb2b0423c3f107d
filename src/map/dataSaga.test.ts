/*
 * Tests the loop that keeps asking for aircraft, through a real store, with a mocked request and a
 * clock moved by hand. A test typically starts the loop with fetchData, lets some passes go by and
 * then looks at the number of requests or at the state. The store is made once for all tests, so
 * what one leaves in it is there for the next.
 */
import { ajaxFlights } from '@/api/live/flightsRequest'
import type { FlightMarker } from '@/api/markers/types'
import { makePlayback } from '@/api/playback/playback'
import { makeStore } from '@/app/store'
import { shouldUpdateMap } from '@/core/navigation'
import { appState } from '@/platform/web/appState'
import { bindStore } from '@/store/access'
import { makeRegionChanges } from './camera/regionChanges'
import { toggleFollowFlight } from './mapCardsSlice'
import { updateMapFilter } from './mapFiltersSlice'
import { fetchData, setFitElements } from './mapMarkersSlice'
import { toggleMapOptions } from './mapOptionsSlice'

jest.mock('@/api/live/flightsRequest')
jest.mock('@/core/navigation')

const request = jest.mocked(ajaxFlights)
const isMapVisible = jest.mocked(shouldUpdateMap)
const aircraft = { id: '1', info: { fal: 1000, speed: 100 } } as FlightMarker

beforeEach(() => {
  jest.useFakeTimers()
  isMapVisible.mockReturnValue(true)
  // The reset drops the answer that the test before has set: each test begins with one aircraft, a
  // timestamp and no trails.
  request.mockReset().mockResolvedValue([[aircraft], 1234, {}])
})

const { store } = makeStore()
/**
 * Ends one millisecond before the next pass is due: passes(1) is 5699 ms, enough for the first
 * answer but not for a second request.
 */
const passes = (count: number, interval = 5700) => jest.advanceTimersByTimeAsync(count * interval - 1)

test('the aircraft vanish with the third failure, and the next answer brings all of them back', async () => {
  store.dispatch(fetchData())
  await passes(1)
  expect(store.getState().mapMarkers.data).toEqual([aircraft])
  expect(store.getState().mapFilters.timestamp).toBe(1234)

  request.mockRejectedValue(new Error('API request failed'))
  // The clock goes from 5699 to 17098 ms, past the passes at 5700 and 11400: two failures, and the
  // old aircraft stay. The third is due at 17100, within the next step.
  await passes(2)
  expect(store.getState().mapMarkers).toMatchObject({ data: [aircraft], errorCount: 2 })
  await passes(1)
  expect(store.getState().mapMarkers).toMatchObject({ data: [], errorCount: 3 })
  expect(store.getState().mapFilters.timestamp).toBe(false)

  request.mockResolvedValue([[aircraft], 2345, {}])
  await passes(1)
  expect(store.getState().mapMarkers).toMatchObject({ data: [aircraft], errorCount: 0, error: false })
})

test('the map that follows an aircraft lets a slow answer arrive, and asks for all aircraft after it', async () => {
  // The region code takes the store from the access module and not as an argument, so it has to be
  // bound first.
  bindStore(store)
  let arrive = () => {}
  // The answer hangs until arrive is called, as on a slow line.
  request.mockReturnValue(
    new Promise(resolve => {
      arrive = () => resolve([[aircraft], 1234, {}])
    }),
  )
  store.dispatch(fetchData())
  store.dispatch(toggleFollowFlight())
  const move = makeRegionChanges(() => 390)
  for (let step = 0; step < 250; step++)
    move({ latitude: 50, longitude: step / 100, latitudeDelta: 5, longitudeDelta: 3 })
  expect(request).toHaveBeenCalledTimes(1)
  // Of the 250 moves the steps 0, 120 and 240 count, and 240 / 100 is the longitude stored last.
  // They send no request, as the first one is still under way.
  expect(store.getState().mapRegion.region.longitude).toBe(2.4)

  arrive()
  await passes(0.5)
  // The answer carried 1234, yet the timestamp stays false: the map has moved since the request,
  // so the next one must ask for everything.
  expect(store.getState()).toMatchObject({
    mapMarkers: { data: [aircraft] },
    mapFilters: { timestamp: false },
  })
  // Switched off again, as the store outlives the test.
  store.dispatch(toggleFollowFlight())
})

test('last trails that are switched off while an answer is under way stay off', async () => {
  request.mockResolvedValue([[aircraft], 1234, { 1: [] }])
  const answerTo = async (showLastTrails: boolean) => {
    store.dispatch(toggleMapOptions({ showLastTrails: true }))
    store.dispatch(fetchData())
    // Nothing is awaited since the request was started, so the option has its final value before
    // the answer is taken in.
    store.dispatch(toggleMapOptions({ showLastTrails }))
    await passes(0.5)
    return Object.keys(store.getState().mapRoutes.data)
  }
  expect(await answerTo(false)).toEqual([])
  expect(await answerTo(true)).toEqual(['1'])
  store.dispatch(toggleMapOptions({ showLastTrails: false }))
})

test('a map that comes to rest where it was leaves the pending request alone', async () => {
  bindStore(store)
  store.dispatch(fetchData())
  const { region } = store.getState().mapRegion
  const move = makeRegionChanges(() => 390)
  // A ten-thousandth of the map's width counts as the same place, a hundredth does not.
  move({ ...region, longitude: region.longitude + region.longitudeDelta / 1e4 })
  expect(request).toHaveBeenCalledTimes(1)
  move({ ...region, longitude: region.longitude + region.longitudeDelta / 100 })
  expect(request).toHaveBeenCalledTimes(2)
})

test('a hidden map asks nothing, but a forced pass always does, and only once', async () => {
  isMapVisible.mockReturnValue(false)
  store.dispatch(fetchData())
  await passes(3)
  expect(request).not.toHaveBeenCalled()
  // The forced pass goes out although the map is hidden. Those after it are held back again, so
  // three intervals bring one request.
  store.dispatch(fetchData(true, null, true))
  await passes(3)
  expect(request).toHaveBeenCalledTimes(1)
})

test('paused playback asks once, running playback every ten seconds', async () => {
  const playback = { ...makePlayback(0), enabled: true }
  store.dispatch(fetchData(true, playback))
  await passes(3, 10_000)
  expect(request).toHaveBeenCalledTimes(1)
  store.dispatch(fetchData(true, { ...playback, playing: true }))
  await passes(3, 10_000)
  // One request from the paused playback, and three from the running one, at 0, 10 and 20 seconds.
  expect(request).toHaveBeenCalledTimes(4)
})

test('six empty answers in a row end the fleet filter', async () => {
  request.mockResolvedValue([[], false, {}])
  store.dispatch(updateMapFilter({ ff: true }))
  store.dispatch(fetchData())
  // Five passes give five empty answers, one too few. The sixth comes within the next step.
  await passes(5)
  expect(store.getState().mapFilters.filters.ff).toBe(true)
  await passes(1)
  expect(store.getState().mapFilters.filters.ff).toBe(false)
})

test('the flights of an airline that has none in view are found elsewhere, for the map to move there', async () => {
  // A request with bounds finds nothing and one without them finds the aircraft, so its presence
  // in the store proves that the second kind was sent.
  request.mockImplementation(async ({ bounds }) => [bounds ? [] : [aircraft], false, {}])
  store.dispatch(updateMapFilter({ airline: 'DLH' }))
  store.dispatch(setFitElements(true))
  store.dispatch(fetchData())
  await passes(1)
  expect(store.getState().mapMarkers.data).toEqual([aircraft])
})

test('nothing is asked for while the app is in the background, and at once when it is back', async () => {
  store.dispatch(fetchData())
  await passes(1)
  appState.set('background')
  await passes(10)
  expect(request).toHaveBeenCalledTimes(1)
  appState.set('active')
  // Only 569 ms, far less than an interval: the second request can come only from the return to
  // the app.
  await passes(0.1)
  expect(request).toHaveBeenCalledTimes(2)
})
