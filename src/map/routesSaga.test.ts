import { ajaxRoute } from '@/api/live/routeRequest'
import { makeStore } from '@/app/store'
import { discardRoute, fetchRoute } from './mapRoutesSlice'

jest.mock('@/api/live/routeRequest')

test('a route that comes after it was given up is not drawn', async () => {
  const { store } = makeStore()
  const arrivals: (() => void)[] = []
  jest
    .mocked(ajaxRoute)
    .mockImplementation(() => new Promise(resolve => arrivals.push(() => resolve([{ coords: [] }] as never))))
  for (const fid of ['1', '2']) store.dispatch(fetchRoute(fid, false, true))
  store.dispatch(discardRoute(1))
  for (const arrive of arrivals) arrive()
  await new Promise(resolve => setTimeout(resolve))
  expect(Object.keys(store.getState().mapRoutes.data)).toEqual(['2'])
})
