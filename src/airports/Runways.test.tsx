/*
 * Follows the runways through changes of zoom, option and open airport in one long test. Runway is
 * reduced to its name, so the text of the container tells which ones show. Each step builds on the
 * state left by the one before, so their order matters.
 */
import { act, render } from '@testing-library/react'
import { Provider } from 'react-redux'
import { makeStore } from '@/app/store'
import type { RunwayRecord } from '@/contract/airports'
import { selectAirportCard } from '@/map/mapCardsSlice'
import { updateFilter } from '@/map/mapFiltersSlice'
import { toggleMapOptions } from '@/map/mapOptionsSlice'
import { bindStore } from '@/store/access'
import { Runways } from './Runways'
import { ajaxRunways } from './runwaysRequest'

jest.mock('./runwaysRequest')
jest.mock('./Runway', () => ({ Runway: ({ runway }: { runway: RunwayRecord }) => <i>{runway.runway}</i> }))

const runway = (airport: string, name: string) => ({ airport, runway: name, lat: 50 }) as RunwayRecord
// The answer is the same for any region, so it is the component's own filter that later leaves 07C
// alone.
jest.mocked(ajaxRunways).mockResolvedValue([runway('EDDF', '07C'), runway('EDFE', '26')])

test('near the ground all runways show, farther away those of the open airport', async () => {
  const { store } = makeStore()
  bindStore(store)
  const { container } = render(<Runways />, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  })
  const after = async (...actions: Parameters<typeof store.dispatch>[0][]) => {
    await act(async () => actions.forEach(action => void store.dispatch(action)))
    return container.textContent
  }
  expect(await after(updateFilter({ zoom: 10 }))).toBe('')
  expect(await after(toggleMapOptions({ showRunwayExtensions: true }))).toBe('07C26')
  // Zoom 9 is below the limit of 10, and without an open card no runway matches.
  expect(await after(updateFilter({ zoom: 9 }))).toBe('')
  await after(selectAirportCard(['EDDF', 'FRA', '', 50.03, 8.57, 'l', 'de', null]))
  expect(await after(updateFilter({ zoom: 8 }))).toBe('07C')
  // Below the limit the request covers a small box around the open airport, not the view.
  expect(ajaxRunways).toHaveBeenLastCalledWith(
    { latitude: 50.03, longitude: 8.57, latitudeDelta: 0.05, longitudeDelta: 0.05 },
    expect.anything(),
  )
  expect(await after(toggleMapOptions({ showRunwayExtensions: false }))).toBe('')
  // Switching the option off also empties the slice.
  expect(store.getState().runways.data).toEqual([])
})
