/*
 * Checks which airports the map picks for a zoom and a region, and what presses and a flight's
 * route do to the card state. Marker is replaced by a plain element that records its props, so a
 * test can press a pin and read its order. The rendered tests share one store; the card stack,
 * zoom and region are set again before each.
 */
import { act, render } from '@testing-library/react'
import { Provider } from 'react-redux'
import { initAirports } from '@/api/reference/airports'
import { makeStore } from '@/app/store'
import type { AirportTuple } from '@/contract/airports'
import { fetchFlightCard, manageToCardStack, selectAirportCard, toggleSeeRoute } from '@/map/mapCardsSlice'
import { updateFilter } from '@/map/mapFiltersSlice'
import { updateRegion } from '@/map/mapRegionSlice'
import type { MarkerProps } from '@/platform/map/types'
import { bindStore } from '@/store/access'
import { Airports } from './Airports'
import { airportsInView } from './airportChoice'

/**
 * The default latitude of 50 is the centre of this view, while FAR at 70 lies well outside its 10
 * degrees.
 */
const region = { latitude: 50, longitude: 10, latitudeDelta: 10, longitudeDelta: 10 }
const airport = (icao: string, size: 's' | 'm' | 'l', latitude = 50): AirportTuple => [
  icao,
  '',
  '',
  latitude,
  10,
  size,
  'de',
  null,
]
const three = [airport('L', 'l'), airport('M', 'm'), airport('S', 's'), airport('FAR', 'l', 70)]
/**
 * One large and 20 medium airports make 21 at zoom 6, one above the limit of 20, so L alone is
 * left.
 */
const crowd = [airport('L', 'l'), ...Array.from({ length: 20 }, (_, index) => airport(`M${index}`, 'm'))]

test.each([
  [4, three, '', false],
  [5, three, 'L', false],
  [6, three, 'L M', true],
  [6, crowd, 'L', false],
  [9, three, 'L M', true],
  [10, three, 'L M S', true],
])('airports in view at zoom %d', (zoom, all, shown, hasLargePins) => {
  const view = airportsInView(all, zoom, region)
  expect(view).toMatchObject({ hasLargePins })
  expect(view.airports.map(([icao]) => icao).join(' ')).toBe(shown)
})

jest.mock('@/api/reference/airports', () => ({ initAirports: jest.fn() }))
jest.mocked(initAirports).mockResolvedValue(three)
/**
 * Jest lifts the mock calls above the imports and lets their factories use outer variables with
 * this prefix. Entries stay after a marker has gone, so what is on the map now is read from the
 * page by shown.
 */
const mockDrawn = new Map<string, MarkerProps>()
jest.mock('@/platform/map/MapView', () => ({
  Marker(props: MarkerProps) {
    mockDrawn.set(props.identifier!, props)
    return <i>{props.identifier!.replace('airport-', '')}</i>
  },
}))

const { store } = makeStore()
bindStore(store)
/**
 * The async act lets effects and the resolved airport list settle before a test looks at the
 * result.
 */
const change = (...actions: Parameters<typeof store.dispatch>[0][]) =>
  act(async () => actions.forEach(action => void store.dispatch(action)))
const press = (icao: string) => act(async () => mockDrawn.get(`airport-${icao}`)!.onPress!({ x: 0, y: 0 }))
const cards = () => store.getState().mapCards

let map: HTMLElement
const shown = () => [...map.querySelectorAll('i')].map(marker => marker.textContent).join(' ')
beforeEach(async () => {
  map = render(<Airports mapMarkerClicked={() => {}} mapController={() => {}} />, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  }).container
  // At zoom 7 L and M are in view; S needs zoom 10.
  await change(updateRegion(region), updateFilter({ zoom: 7 }), manageToCardStack('reset'))
})

test('a press opens the card of an airport, the next one closes it', async () => {
  await press('L')
  await press('M')
  expect(cards()).toMatchObject({ airport: three[1], stack: ['L', 'M'] })
  expect([mockDrawn.get('airport-L')!.zIndex, mockDrawn.get('airport-M')!.zIndex]).toEqual([1, 5])
  // M is the open airport, so this press discards it. L stays in the stack but does not open
  // again.
  await press('M')
  expect(cards()).toMatchObject({ airport: null, stack: ['L'] })
})

test('the route of a flight shows its airports alone, until the card of another one opens', async () => {
  const marker = { data: { id: '7', coords: { latitude: 50, longitude: 8 }, info: {} } }
  // The destination's longitude of 0 counts as an unknown place, which leaves LPPT alone.
  await change(fetchFlightCard(marker as never), toggleSeeRoute(), {
    type: 'MAPCARDS/FETCHING_FLIGHT_CARD_SUCCESS',
    data: { fid: 7, aporgic: 'LPPT', aporgla: 38, aporglo: -9, apdstic: 'EGLL', apdstla: 51, apdstlo: 0 },
  } as never)
  expect(shown()).toBe('LPPT')
  await change(selectAirportCard(three[3]!))
  expect(shown()).toBe('FAR')
  expect(cards().data).toEqual({})
})
