/*
 * Mounts Station over the app's store and checks what the end of a fetch does to the map mode, the
 * station filter, the camera and the drawing. The requests and the map parts are mocked, so the
 * rendered markup can be compared as a string.
 */
import type { StationInfo } from '@/contract/stations'
import '@/ui/theme/register'
import { act, render } from '@testing-library/react'
import { Provider } from 'react-redux'
import { makeStore } from '@/app/store'
import { type MapMode, setMapInit } from '@/core/settingsSlice'
import { updateMapFilter } from '@/map/mapFiltersSlice'
import type { MarkerProps } from '@/platform/map/types'
import { bindStore } from '@/store/access'
import { Station } from './Station'
import { ajaxStationData, ajaxStationRange } from './stationRequest'
import { fetchStation } from './stationSlice'

jest.mock('./stationRequest')
jest.mock('@/fleet/fleetTrackerRequest')
// Each part becomes a plain tag: i is the marker with its coordinates, b a ring and u the range.
jest.mock('@/platform/map/MapView', () => ({
  Marker: ({ coordinate }: MarkerProps) => <i>{Object.values(coordinate).join(' ')}</i>,
  Circle: () => <b />,
  Polygon: () => <u />,
}))

// A row holds a name, the map mode, the record that the request returns and the outcome. An empty
// array is the answer for an unknown station.
test.each<
  [string, MapMode, StationInfo | [], { map: MapMode; station: string | null; moves: number; drawn: string }]
>([
  [
    'the map turns to a station once its record is there',
    { sn: 'EXT-1' },
    { sn: 'EXT-1', location: { lat: 50, lng: 8 } },
    {
      map: { sn: 'EXT-1' },
      station: 'EXT-1',
      moves: 1,
      drawn: '<u></u><i>50 8</i><b></b><b></b><b></b><b></b><b></b>',
    },
  ],
  [
    'an unknown one leads back to the live map',
    { sn: 'EXT-2' },
    [],
    { map: 'live', station: null, moves: 0, drawn: '' },
  ],
  ['the fleet stays', 'fleet-tracker', [], { map: 'fleet-tracker', station: null, moves: 0, drawn: '' }],
])('%s', async (_, map, record, expected) => {
  const { store } = makeStore()
  // Station dispatches and reads state through '@/store/access' as well as the Provider, so both
  // must lead to the same store.
  bindStore(store)
  jest.mocked(ajaxStationData).mockResolvedValue(record)
  jest.mocked(ajaxStationRange).mockResolvedValue({ sn: 'EXT-1', range: [{ latitude: 51, longitude: 8 }] })
  const mapController = jest.fn()
  const { container } = render(<Station mapController={mapController} />, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  })
  await act(async () => {
    store.dispatch(updateMapFilter({ airline: 'DLH' }))
    // The mode must be there when the fetch ends, or showStation finds no target and does nothing.
    store.dispatch(setMapInit({ map }))
    store.dispatch(fetchStation())
  })
  // Gives the mocked answers, and the range request that follows the record, time to settle before
  // the state is read.
  await act(() => new Promise(resolve => setTimeout(resolve)))
  const { settings, mapFilters } = store.getState()
  expect({
    map: settings.map,
    station: mapFilters.filters.station,
    moves: mapController.mock.calls.length,
    drawn: container.innerHTML,
  }).toEqual(expected)
})
