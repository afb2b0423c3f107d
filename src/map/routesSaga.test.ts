/*
 * Runs the real store with a mocked request whose answers are held back, so that the test decides
 * when they arrive. By then the fleet map and the page of flight 1 have closed, and only flight 2
 * is still held.
 */
import { ajaxRoute } from '@/api/live/routeRequest'
import { makeStore } from '@/app/store'
import { setMapInit } from '@/core/settingsSlice'
import { discardRoute, fetchRoute, releaseRoute } from './mapRoutesSlice'

jest.mock('@/api/live/routeRequest')

test('a route that comes after its page or the fleet has closed is not drawn', async () => {
  const { store } = makeStore()
  const arrivals: (() => void)[] = []
  jest
    .mocked(ajaxRoute)
    .mockImplementation(() => new Promise(resolve => arrivals.push(() => resolve([{ coords: [] }] as never))))
  store.dispatch(setMapInit({ map: 'fleet-tracker' }))
  store.dispatch(fetchRoute(3, false))
  store.dispatch(setMapInit({ map: 'live' }))
  for (const fid of ['1', '2']) store.dispatch(fetchRoute(fid, false, true))
  store.dispatch(releaseRoute(1))
  store.dispatch(discardRoute(1))
  for (const arrive of arrivals) arrive()
  // Lets the sagas handle the resolved answers before the state is read.
  await new Promise(resolve => setTimeout(resolve))
  expect(Object.keys(store.getState().mapRoutes.data)).toEqual(['2'])
})
