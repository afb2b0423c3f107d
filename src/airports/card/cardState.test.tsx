/*
 * Runs the two hooks of the airport card against a store made of the real map card, history and
 * search reducers. Nothing fetches here: a middleware records each action before the reducers get
 * it, and the tests read the hooks' requests from that record. The server's answers are dispatched
 * by hand, which fixes their order. Store and record are shared by the tests, so both are put back
 * after each one.
 */
import '@/ui/theme/register'
import { act, renderHook, screen } from '@testing-library/react'
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import { type Action, applyMiddleware, combineReducers, legacy_createStore as createStore } from 'redux'
import { discardHistory, fetchInfo, history, infoLoaded, statisticsLoaded } from '@/history/historySlice'
import { discardAirportCard, mapCards, selectAirportCard } from '@/map/mapCardsSlice'
import { airportFound, checkLocation, filterMap, search } from '@/map/searchSlice'
import { bindStore } from '@/store/access'
import { SnackbarProvider } from '@/ui/popups/SnackbarProvider'
import { useAirportRequests } from './useAirportRequests'
import { useCardAirport } from './useCardAirport'

/**
 * Each call of asked() takes out the whole list, including the actions that it filters away, so an
 * expectation covers just what came since the last one.
 */
const heard: Action<string>[] = []
const store = createStore(
  combineReducers({ mapCards, history, search }) as never,
  applyMiddleware(() => next => action => {
    heard.push(action as Action<string>)
    return next(action)
  }),
)
// The hooks dispatch and call getState through the store access module, not through the Provider,
// so the store must be bound there before a hook runs.
bindStore(store as never)
const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>
const send = (action: Action) => act(() => store.dispatch(action))
const cardAirport = () => (store.getState() as { mapCards: ReturnType<typeof mapCards> }).mapCards.airport

/** What was asked of the server since the last look. */
const asked = () =>
  heard
    .splice(0)
    .filter(({ type }) => /FETCHING_(INFO|STATISTICS)$|DISCARD_HISTORY/.test(type))
    .map(action => `${action.type.split('/')[1]} ${(action as unknown as { query: string }).query}`)

afterEach(() => {
  send(discardAirportCard())
  // The discard above is recorded as well, so the record is emptied after it.
  heard.splice(0)
})

/**
 * Stands in for the server's answer; the second argument is the request that it answers.
 */
const tell = (icao: string, name: string) =>
  infoLoaded({ [icao]: { icao, name } }, fetchInfo('airports', icao))

test('an airport is told first by the map, then by the server, until the card closes', () => {
  const { result } = renderHook(useCardAirport, { wrapper })
  send(selectAirportCard(['KJFK', 'JFK', 'New York', 40.6, -73.8, 'l', 'us', 'New York']))
  expect(result.current.airport).toMatchObject({ iata: 'JFK', name: 'New York', country_code: 'us' })
  // The statistics are not asked for yet: they wait until the details have come.
  expect(asked()).toEqual(['FETCHING_INFO KJFK'])

  send(tell('KJFK', 'John F Kennedy International Airport'))
  expect(result.current.airport?.name).toBe('John F Kennedy Int. Airport')
  expect(asked()).toEqual(['FETCHING_STATISTICS KJFK'])
  send(statisticsLoaded({ KJFK: { airports: [] } }, {} as never))

  // A page on the same airport forgets it when it closes.
  send(discardHistory('KJFK'))
  // The code has not changed, so useKept still hands out both values after the history was
  // discarded.
  expect(result.current).toMatchObject({
    airport: { name: 'John F Kennedy Int. Airport' },
    statistics: { airports: [] },
  })
  // Drops the discard that the test sent itself, so the last expectation sees the hook's own.
  asked()

  send(discardAirportCard())
  expect(result.current).toEqual({})
  expect(asked()).toEqual(['DISCARD_HISTORY KJFK'])
})

test('an airport that is still known is not asked for again, but its statistics are', () => {
  renderHook(useCardAirport, { wrapper })
  // Told before the card opens, so the effect finds the airport in the history state and skips the
  // info request.
  send(tell('LPPT', 'Lisbon'))
  send(selectAirportCard(['LPPT', 'LIS', 'Lisbon', 38.8, -9.1, 'l', 'pt', 'Lisbon']))
  expect(asked()).toEqual(['FETCHING_STATISTICS LPPT'])
})

/**
 * The long form of apttype counts as large and gives a delta of 8; the second row of the table
 * replaces it with 'm' and gets 4.
 */
const porto = {
  icao: 'LPPR',
  iata: 'OPO',
  name: 'Porto',
  latitude: 41.2,
  longitude: -8.7,
  apttype: 'large_airport' as const,
  country_code: 'pt',
  fullName: 'Porto',
}
// Each row holds the request, the expected latitude, longitude and delta, and the code of the card
// that opens. An undefined view means that the map must not move.
test.each([
  ['a large airport', airportFound(porto), [41.2, -8.7, 8], 'LPPR'],
  ['a smaller one', airportFound({ ...porto, apttype: 'm' }), [41.2, -8.7, 4], 'LPPR'],
  ['an unknown code', airportFound([]), undefined, undefined],
  ['a place', checkLocation([10, 20]), [10, 20, 4], undefined],
])('the map answers a request for %s', (_, request, view, icao) => {
  const views: number[][] = []
  renderHook(
    () =>
      useAirportRequests({
        animateToRegion: region => views.push([region.latitude, region.longitude, region.latitudeDelta]),
        filterFlights() {},
      }),
    { wrapper },
  )
  send(request)
  expect(views).toEqual(view ? [view] : [])
  expect(cardAirport()?.[0]).toBe(icao)
  // Both requests are back at 0, so the same one can be made again.
  expect(store.getState()).toMatchObject({ search: { checkAirport: 0, checkLocation: 0 } })
})

test('the user is told of an airport that nobody knows', async () => {
  // The message needs the SnackbarProvider to appear; the table above runs without it.
  const withMessages = ({ children }: PropsWithChildren) =>
    wrapper({ children: <SnackbarProvider>{children}</SnackbarProvider> })
  renderHook(() => useAirportRequests({ animateToRegion() {}, filterFlights() {} }), {
    wrapper: withMessages,
  })
  send(airportFound([]))
  await screen.findByText('No results found.')
})

test('a filter that another page asked for is set once', () => {
  const filterFlights = jest.fn()
  renderHook(() => useAirportRequests({ animateToRegion() {}, filterFlights }), { wrapper })
  send(filterMap('airline', 'TAP'))
  // Changes the search state but not the filter, so the filter's effect must not run a second
  // time.
  send(checkLocation([1, 2]))
  expect(filterFlights.mock.calls).toEqual([['airline', 'TAP']])
})
