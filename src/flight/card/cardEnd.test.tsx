/*
 * Runs the two hooks that react to a flight card being closed, useReviewPrompt and useRouteView,
 * against a real Redux store made of the slices they read. Cards are opened and closed by
 * dispatching actions, so the hooks notice through their selectors as they would in the app.
 * Navigation is mocked, which lets the first test count the review prompts.
 */
import { act, renderHook } from '@testing-library/react'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { combineReducers, legacy_createStore as createStore } from 'redux'
import { navigate } from '@/core/navigation'
import { settings } from '@/core/settingsSlice'
import { accountStatusLoaded, user } from '@/core/userSlice'
import { discardFlightCard, flightCardLoaded, mapCards } from '@/map/mapCardsSlice'
import { mapFilters } from '@/map/mapFiltersSlice'
import { mapRegion } from '@/map/mapRegionSlice'
import { mapRoutes } from '@/map/mapRoutesSlice'
import { bindStore } from '@/store/access'
import { useReviewPrompt } from './useReviewPrompt'
import { useRouteView } from './useRouteView'

jest.mock('@/core/navigation')
// Portrait is forced because useReviewPrompt does not count cards closed in landscape.
jest.mock('@/ui/screen', () => ({ ...jest.requireActual('@/ui/screen'), isLandscape: () => false }))

function mount<Result>(hook: () => Result) {
  const reducer = combineReducers({ mapCards, mapFilters, mapRegion, mapRoutes, settings, user })
  const store = createStore(reducer)
  // The hooks use getState and dispatch from the store access module besides the Provider, so both
  // must point to this store.
  bindStore(store as never)
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
  const { result } = renderHook(hook, { wrapper })
  const select = () => act(() => void store.dispatch(flightCardLoaded({ fid: 1 })))
  const close = () => act(() => void store.dispatch(discardFlightCard(false, false)))
  return { store, result, select, close }
}

test('signed-in users are asked for a review after the third card, and not again soon', () => {
  const { store, select, close } = mount(useReviewPrompt)
  const closeCards = (count: number) => {
    for (let card = 0; card < count; card++) {
      select()
      close()
    }
  }
  // The third closing does reach askForReview, but without an email it returns before a prompt
  // time is saved.
  closeCards(8)
  expect(navigate).not.toHaveBeenCalled()
  act(() => void store.dispatch(accountStatusLoaded({ email: 'ana@tovren.test' })))
  closeCards(2)
  expect(navigate).not.toHaveBeenCalled()
  // The count runs on from the signed-out cards: this is the eleventh, and 11 % 8 is 3.
  closeCards(1)
  expect(navigate).toHaveBeenCalledWith('InAppReviewModal')
  // The nineteenth card hits 3 again, but the prompt time saved moments ago holds it back.
  closeCards(8)
  expect(navigate).toHaveBeenCalledTimes(1)
})

test('all aircraft come back when the flight leaves the map while its route shows', () => {
  const { store, result, select, close } = mount(() => useRouteView(jest.fn()))
  select()
  act(() => result.current())
  expect(store.getState().mapFilters.filters.ff).toBe(true)
  close()
  expect(store.getState().mapFilters.filters.ff).toBe(false)
})
