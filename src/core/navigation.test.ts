/*
 * Checks the navigation helpers against a faked page stack. Both navigation references are
 * stubbed: a list of route names supplies the state, and dispatched actions are only collected.
 * The list therefore never changes through a helper; a test sets it, calls the helper and reads
 * what was sent. The first test leaves out attach, because it is about references that are not
 * ready.
 */
import { setDimensions } from '@/ui/screen'
import {
  closePage,
  dropPage,
  getCurrentRouteName,
  goBack,
  isStackOpen,
  mapNavigationRef,
  resetTo,
  shouldUpdateMap,
  stackNavigationRef,
} from './navigation'
import type { RouteName } from './routeNames'

/**
 * The page names from bottom to top. The stub reads the list at each call, so a test may set it
 * after attach; each name also serves as the route's key.
 */
let stack: RouteName[] = []
const sent = jest.fn()
const toMap = jest.fn()

function attach() {
  jest.spyOn(stackNavigationRef, 'isReady').mockReturnValue(true)
  jest.spyOn(mapNavigationRef, 'isReady').mockReturnValue(true)
  jest.spyOn(mapNavigationRef, 'getRootState').mockReturnValue({ routes: [{}] } as never)
  jest
    .spyOn(stackNavigationRef, 'getRootState')
    .mockImplementation(
      () => ({ index: stack.length - 1, routes: stack.map(name => ({ name, key: name })) }) as never,
    )
  jest.spyOn(stackNavigationRef, 'dispatch').mockImplementation(sent)
  jest.spyOn(mapNavigationRef, 'dispatch').mockImplementation(toMap)
}

beforeEach(() => {
  // The split view would keep the map fetching whatever is open, so the rows below that expect
  // false need a screen without it.
  setDimensions({ width: 390, height: 844, scale: 2 })
  sent.mockClear()
  toMap.mockClear()
})

test('before the pages stand, the map counts as visible and nothing is sent', () => {
  expect([getCurrentRouteName(), isStackOpen(), shouldUpdateMap()]).toEqual(['Loading', true, true])
  expect(() => goBack()).not.toThrow()
})

// The first page above the newest root decides about fetching, not the one on top: with Empty,
// Weather and AircraftPage it is Weather, so the map goes on. Without an Empty, the page that the
// app started with counts as the root.
test.each<[RouteName[], string, boolean]>([
  [['Empty'], 'Map', true],
  [['FlightFeed'], 'FlightFeed', true],
  [['Empty', 'Settings'], 'Settings', false],
  [['Empty', 'Filters'], 'Filters', true],
  [['Empty', 'Weather', 'AircraftPage'], 'AircraftPage', true],
  [['Empty', 'Bookmarks', 'Empty'], 'Map', true], // still slides away
  [['Empty', 'Bookmarks', 'Empty', 'Settings'], 'Settings', false],
])('with the pages %j the user is at %s, the map fetches: %s', (pages, name, fetches) => {
  attach()
  stack = pages
  expect([getCurrentRouteName(), shouldUpdateMap()]).toEqual([name, fetches])
})

test('going back from the first page shows the map', () => {
  attach()
  // A single route counts as a closed stack, so goBack turns to focusMap, which resets the stack
  // and then sends the map its parameters.
  stack = ['FlightFeed']
  goBack()
  expect(sent.mock.calls[0][0].payload.routes).toEqual([{ name: 'Empty' }])
  expect(toMap.mock.calls[0][0].payload.params).toMatchObject({ key: 'Map' })
})

// A page on top is closed by going back, one further down by a pop that names it as the source,
// and for a page that is gone nothing is sent.
test.each([
  ['on top', ['Empty', 'Settings', 'LoginPage'], [{ type: 'GO_BACK' }]],
  ['under a later page', ['Empty', 'LoginPage', 'Settings'], [{ type: 'POP', source: 'LoginPage' }]],
  ['gone', ['Empty', 'Settings'], []],
] as [string, RouteName[], object[]][])('who asked late closes its own page: %s', (_, pages, actions) => {
  attach()
  stack = pages
  closePage('LoginPage')
  expect(sent.mock.calls.flat()).toMatchObject(actions)
})

// The page goes together with all that lies below it. In the first row the newer Empty and
// Settings remain; in the second nothing lies above, so a fresh root takes its place.
test.each<[RouteName[], string[]]>([
  [
    ['Empty', 'Bookmarks', 'Empty', 'Settings'],
    ['Empty', 'Settings'],
  ],
  [['Empty', 'Bookmarks'], ['Empty']],
])('of %j a sheet that has slid away leaves %j', (pages, left) => {
  attach()
  stack = pages
  dropPage('Bookmarks')
  expect(sent.mock.calls[0][0].payload.routes.map(({ name }: { name: string }) => name)).toEqual(left)
})

test('the stack is cut at a page and goes on from there', () => {
  attach()
  stack = ['Empty', 'AirportPage', 'NewFlightPage', 'FlightHistoryPage']
  resetTo('AirportPage', [{ name: 'AircraftPage', params: { registration: 'D-AIMA' } }])
  const { index, routes } = sent.mock.calls[0][0].payload
  // Two routes are kept, up to and including AirportPage, and one is added, so the index of the
  // last is 2. The two pages that lay above AirportPage are gone.
  expect([index, ...routes.map(({ name }: { name: string }) => name)]).toEqual([
    2,
    'Empty',
    'AirportPage',
    'AircraftPage',
  ])
})
