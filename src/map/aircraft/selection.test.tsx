/*
 * Drives the rendered `Flights` with a real store and checks which aircraft is selected, what the
 * card tells and when the camera moves. Mocked markers draw nothing but hand out their press
 * handlers. `answer` plays a server reply, `press` a tap and `change` any other action, each
 * inside `act`, so that effects have run before `shown` reads the state. Store, answer time and
 * position time are shared by the tests and carry over from one to the next.
 */
import { act, render } from '@testing-library/react'
import { Provider } from 'react-redux'
import type { FlightMarker } from '@/api/markers/types'
import { makeStore } from '@/app/store'
import { shouldUpdateMap } from '@/core/navigation'
import { flightCardLoaded, toggleFollowFlight, updatePlayback } from '@/map/mapCardsSlice'
import { updateMapFilter } from '@/map/mapFiltersSlice'
import { clearMarkers, markersFailed, markersLoaded, setLastMapUpdate } from '@/map/mapMarkersSlice'
import type { MarkerProps } from '@/platform/map/types'
import { bindStore } from '@/store/access'
import { Flights } from './Flights'

const mockPresses = new Map<string, MarkerProps['onPress']>()
jest.mock('@/platform/map/MapView', () => ({
  Marker({ identifier, onPress }: MarkerProps) {
    if (identifier) mockPresses.set(identifier, onPress)
    return null
  },
}))
jest.mock('@/core/navigation')
jest.mock('@/api/live/flightRequest', () => ({
  ajaxFlightCard: async (fid: string) => ({ fid, fnia: `TP${fid}` }),
}))

jest.mock('@/api/live/routeRequest', () => ({ ajaxRoute: async () => [] }))

/**
 * Goes as `fch` into the aircraft built from then on; tests shift it to let time pass or run back.
 */
let positionTime = 1000
const aircraft = (id: string): FlightMarker => ({
  id,
  coords: { latitude: 50, longitude: 8 },
  info: {
    fn: `TP${id}`,
    fch: positionTime,
    fal: 30_000,
    speed: 450,
    angle: 90,
    model: 'A320',
    source: 'ADSB',
  } as never,
  fakePos: false,
})

const { store } = makeStore()
const mapController = jest.fn()
const surroundings = {
  mapController,
  mapMarkerClicked: jest.fn(),
  edgePaddingWidth: 0,
  fullScreen: false,
  dimensions: { width: 390, height: 844, scale: 1 },
}
/**
 * Each answer needs a new time, since the presence check runs only when it changes. It starts at 1
 * because 0 would count as a cleared map.
 */
let time = 1
function answer(...ids: string[]) {
  act(() => {
    store.dispatch(markersLoaded([ids.map(aircraft)], 0))
    store.dispatch(setLastMapUpdate(time++))
  })
}
const press = (id: string) => act(() => mockPresses.get(`flight-${id}`)!({ x: 200, y: 300 }))
const change = (action: Parameters<typeof store.dispatch>[0]) => act(() => void store.dispatch(action))
function shown() {
  const { mapCards, mapFilters } = store.getState()
  const { data, card, followFlight } = mapCards
  return { flightid: mapFilters.filters.flightid, flight: data.fnia, card, followFlight }
}

beforeEach(() => {
  bindStore(store)
  jest.mocked(shouldUpdateMap).mockReturnValue(true)
  store.dispatch(updateMapFilter({ flightid: null }))
  render(
    <Provider store={store}>
      <Flights map={{ current: null }} {...surroundings} />
    </Provider>,
  )
  answer('1', '2')
  mapController.mockClear()
})

const nothing = { flightid: null, flight: undefined, card: null, followFlight: false }

test('a press selects an aircraft, one on another that one, and one on the selected aircraft nothing', () => {
  press('1')
  expect(shown()).toEqual({ flightid: 1, flight: 'TP1', card: 'flight', followFlight: false })
  expect(mapController).toHaveBeenCalledWith('animateCamera', aircraft('1').coords, 400, expect.anything())
  change(toggleFollowFlight())
  press('2')
  expect(shown()).toEqual({ flightid: 2, flight: 'TP2', card: 'flight', followFlight: false })
  press('2')
  expect(shown()).toEqual(nothing)
})

test('card and camera follow a flight that is chosen elsewhere', () => {
  change(updateMapFilter({ flightid: 3 }))
  // Flight 3 is not drawn yet, so the card waits for the answer that brings it.
  expect(shown().flight).toBeUndefined()
  answer('1', '3')
  expect(shown().flight).toBe('TP3')
  expect(mapController.mock.lastCall[3]).toMatchObject({ zoom: 6 })
  change(updateMapFilter({ flightid: null }))
  expect(shown()).toEqual(nothing)
})

test('the open card goes on with its flight when another one that is asked for has gone', () => {
  press('1')
  change(updateMapFilter({ flightid: 3 }))
  // The answer lacks 3, so the filter is set back to the flight of the open card.
  answer('1', '2')
  expect(shown()).toMatchObject({ flightid: 1, flight: 'TP1' })
})

test('the open card turns to another time together with the map, also when playback loops', () => {
  const altitude = () => store.getState().mapCards.data.alt
  // An altitude other than the 30,000 of the marker shows whether the card has been filled anew
  // since.
  const record = flightCardLoaded({ fid: 1, alt: 1200 })
  press('1')
  change(record)
  answer('1')
  expect(altitude()).toBe(1200)
  change(clearMarkers())
  answer('1')
  expect(altitude()).toBe(30_000)

  change(updatePlayback({ playing: true }, null, 0))
  change(record)
  // Back from 1000 to 500: a negative step during playback counts as a new loop and refills the
  // card.
  positionTime = 500
  answer('1')
  expect(altitude()).toBe(30_000)
  change(updatePlayback({ enabled: false }, null, 0))
})

test('after a while out of sight the trail is asked for anew', async () => {
  press('1')
  const isAsked = () => store.getState().mapRoutes.isFetching
  // One minute stays below the five of `LONG_AWAY`, the ten further down exceed them. The gap
  // counts from the previous answer, not from the press.
  positionTime += 60_000
  answer('1')
  expect(isAsked()).toBe(false)
  positionTime += 600_000
  answer('1')
  expect(isAsked()).toBe(true)
})

test('card, view and following outlive an outage, but not an answer without the aircraft', async () => {
  press('1')
  change(toggleFollowFlight())
  const before = shown()
  mapController.mockClear()
  // Failures empty the map but bring no new answer time, so the missing aircraft does not count as
  // gone.
  for (let failure = 0; failure < 3; failure++) change(markersFailed())
  expect([store.getState().mapMarkers.data, shown()]).toEqual([[], before])
  answer('1', '2')
  expect(shown()).toEqual(before)
  expect(mapController).not.toHaveBeenCalledWith(
    'animateCamera',
    expect.anything(),
    expect.anything(),
    expect.anything(),
  )

  answer('2')
  await act(async () => {}) // now the card's record comes, too
  // The filter keeps flight 1, so that it is selected again should it come back; the late record
  // must not reopen the card.
  expect(shown()).toEqual({ ...nothing, flightid: 1 })
})
