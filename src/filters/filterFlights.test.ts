/*
 * Runs filterFlights on the app's own store, which must be bound first because the function
 * reaches it through the store access module.
 */
import { makeStore } from '@/app/store'
import { updateMapFilter } from '@/map/mapFiltersSlice'
import { bindStore } from '@/store/access'
import { filterFlights } from './filterFlights'

test.each([
  ['an airport', { airport: 'LIS' }],
  ['the routes of an airport', { routes: 'LIS-,-LIS' }],
])('without %s of a preset the map is no longer filtered by the preset', (_, filter) => {
  const { store } = makeStore()
  bindStore(store)
  // Both rows filter by LIS, one as an airport and one as its two open routes, so asking for LIS
  // again switches it off and leaves the airline.
  store.dispatch(updateMapFilter({ ...filter, airline: 'TAP', preset: 3 }))
  filterFlights('airport', 'LIS')
  expect(store.getState().mapFilters.filters).toMatchObject({
    airport: null,
    routes: null,
    airline: 'TAP',
    preset: null,
  })
})
