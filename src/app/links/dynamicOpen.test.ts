/*
 * Checks what dynamicOpen does with links, notifications and tapped notices, by the actions it
 * dispatches and the navigation functions it calls. Navigation is mocked and the store is a stub
 * that records each action, so no page is opened. Tests steer the outcome through three things:
 * the route name the mock returns, the width of the window and the firstTimeOpen setting.
 */
import '@/ui/theme/register'
import { serverSettings } from '@/api/settings'
import * as navigation from '@/core/navigation'
import { bindStore } from '@/store/access'
import type { RootState } from '@/store/state'
import { setDimensions } from '@/ui/screen'
import { dynamicOpen } from './dynamicOpen'

// Jest lifts this call above the imports, so dynamicOpen gets the same mocked functions as the
// tests.
jest.mock('@/core/navigation')
const { navigate, goBack, focusMap, getCurrentRouteName, onNavigation, resetStackNavigation, whenNavigable } =
  jest.mocked(navigation)

const site = `https://www.${serverSettings.webDomain}`
/**
 * The action that turns the map to the live view. Most links send it first, before any request of
 * their own.
 */
const live = { type: 'SETTINGS/SET_MAP_INIT', map: { map: 'live' } }
const sent = jest.fn()
const settings = { firstTimeOpen: false }
// getState hands out this one settings object each time, so a test changes the state by writing to
// it.
bindStore({ getState: () => ({ settings }) as RootState, dispatch: sent })

beforeEach(() => {
  // This forgets the calls but keeps return values, which is why the route name is set again
  // below.
  jest.clearAllMocks()
  settings.firstTimeOpen = false
  // Runs the action at once, as if navigation were ready; a bare mock would swallow it.
  whenNavigable.mockImplementation(action => action())
  getCurrentRouteName.mockReturnValue('Map')
})

const actions = () => sent.mock.calls.map(([action]) => action)

test.each<[string, Parameters<typeof dynamicOpen>[0], object]>([
  ['a live flight', `${site}/?flightId=7`, { type: 'SEARCH/CHECK_LIVE', checkLive: '7' }],
  ['an airport', { url: `${site}/airports/lppt` }, { type: 'SEARCH/CHECK_AIRPORT', id: 'LPPT' }],
  ['a place', `${site}/?location=38.7,-9.1`, { type: 'SEARCH/CHECK_LOCATION', checkLocation: [38.7, -9.1] }],
])('a link to %s shows the live map and asks for it', (_, link, request) => {
  dynamicOpen(link)
  // The comparison is exact, so the order counts too: first the live map, then the request. The
  // airport's code comes out in capitals, the flight's id stays a string and the place becomes two
  // numbers.
  expect(actions()).toEqual([live, request])
})

// A latitude ends at 90, so 95 is no place, and the link is treated like one that leads nowhere.
test.each([
  ['an airline', `${site}/airline/tap`],
  ['a place out of range', `${site}/?location=95,0`],
  ['nowhere', 'https://example.com'],
])('a link to %s only shows the live map', (_, link) => {
  dynamicOpen(link)
  expect(actions()).toEqual([live])
  expect(navigate).not.toHaveBeenCalled()
})

test('a link to a station keeps the map on it', () => {
  dynamicOpen(`${site}/stations/f-lppt1`)
  // Here the map is set to the station instead of live, and the filters for flight, airline and
  // routes are cleared along with it.
  expect(actions()).toMatchObject([
    { map: { map: { sn: 'F-LPPT1' } } },
    { filter: { station: 'F-LPPT1', flightid: null, airline: null, routes: null } },
  ])
})

// The last column counts the resets of the page stack. At 390 wide Settings has to go, at 1000 it
// can stay beside the map, but LoginPage goes even then. During the first run nothing is reset.
test.each([
  ['an open page gives way', 'Settings', 390, false, 1],
  ['a page beside it stays', 'Settings', 1000, false, 0],
  ['a page above both gives way', 'LoginPage', 1000, false, 1],
  ['the first run goes on', 'OnboardingWelcome', 390, true, 0],
] as const)('when the map shall show an airport, %s', (_, page, width, firstTimeOpen, times) => {
  getCurrentRouteName.mockReturnValue(page)
  setDimensions({ width, height: 800 })
  Object.assign(settings, { firstTimeOpen })
  dynamicOpen(`${site}/airports/lppt`)
  expect(resetStackNavigation).toHaveBeenCalledTimes(times)
})

test('what links show on the map waits for the end of the first run', () => {
  onNavigation.mockReturnValue(jest.fn())
  // Calls every listener registered so far, which stands for one navigation event.
  const goOn = () => onNavigation.mock.calls.map(([listener]) => listener())
  settings.firstTimeOpen = true
  dynamicOpen(`${site}/?flightId=7`)
  dynamicOpen('plovra://map?type=airport&id=LPPT')
  goOn() // to its next page
  // Both links have switched to the live map already, but their requests are still held back, as
  // firstTimeOpen has not changed.
  expect([actions(), focusMap.mock.calls]).toEqual([[live, live], []])
  settings.firstTimeOpen = false
  goOn()
  expect(actions()).toContainEqual({ type: 'SEARCH/CHECK_LIVE', checkLive: '7' })
  expect(focusMap).toHaveBeenCalledWith({ type: 'airport', id: 'LPPT' })
})

// The page on top decides: above AircraftPage the flight is simply added, while an open
// NewFlightPage is left first. The fid arrives as the string 5 and is passed on as a number.
test('a flight takes the place of another flight, but stands above an aircraft', () => {
  const message = { data: { event_target: 'FLIGHT_NUMBER', cs: 'TAP1', fid: '5' } }
  getCurrentRouteName.mockReturnValue('AircraftPage')
  dynamicOpen({ qz_notification: message })
  expect(goBack).not.toHaveBeenCalled()
  getCurrentRouteName.mockReturnValue('NewFlightPage')
  dynamicOpen({ qz_notification: message })
  expect(goBack).toHaveBeenCalledTimes(1)
  expect(navigate).toHaveBeenLastCalledWith('NewFlightPage', { flightNumber: 'TAP1', fid: 5 })
})

test('a replay link opens the replay', () => {
  dynamicOpen({ url: 'plovra://replay?fid=123' })
  expect(navigate).toHaveBeenCalledWith('Replay', { id: '123' })
})

test('a tapped notice opens what it carries, and nothing when it is empty', () => {
  // A notice without userInfo and a missing argument dispatch nothing, not even the live map.
  dynamicOpen({ notification: { finish: jest.fn() } })
  dynamicOpen(undefined)
  expect(sent).not.toHaveBeenCalled()
  dynamicOpen({ notification: { userInfo: { airport: 'LPPT' }, finish: jest.fn() } })
  expect(actions()).toEqual([live, { type: 'SEARCH/CHECK_AIRPORT', id: 'LPPT' }])
})

// A missing location means that the map must not move, for which lat, lng and z all have to be
// numbers. The referrer is recorded in every case.
test.each([
  ['moves the map', 'lat=38.7&lng=-9.1&z=9', [38.7, -9.1, 9]],
  ['stays without a zoom', 'lat=38.7&lng=-9.1', undefined],
  ['stays without a real place', 'lat=x&lng=-9.1&z=9', undefined],
])('the pop-up of the web site %s', (_, query, location) => {
  // Fake timers have to be in place before the call, so that a delayed move of the map can be run
  // at once. The real ones return before the checks, so a failed check leaves none behind for
  // later tests.
  jest.useFakeTimers()
  dynamicOpen(`${site}/referrer/website_popup?${query}`)
  jest.runAllTimers()
  jest.useRealTimers()
  expect(actions()).toContainEqual({ type: 'ACCOUNT/SET_CAMPAIGN_REFERRER', referrer: 'website_popup' })
  if (location) expect(focusMap).toHaveBeenCalledWith({ location })
  else expect(focusMap).not.toHaveBeenCalled()
})
