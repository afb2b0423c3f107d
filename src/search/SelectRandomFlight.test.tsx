/*
 * Checks how long the shade stays, with fake timers and a search that takes a set time. It must be
 * there one millisecond before the expected end and gone soon after.
 */
import '@/ui/theme/register'
import { act, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { makeStore } from '@/app/store'
import { startRandomSearch } from '@/map/searchSlice'
import { bindStore } from '@/store/access'
import { findRandomFlight } from './randomFlight'
import { SelectRandomFlight } from './SelectRandomFlight'

jest.mock('@/core/navigation')
jest.mock('./randomFlight')
const find = jest.mocked(findRandomFlight)

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

// The short search ends at 200 and the shade 1000 later. The long one would keep it until 4300,
// but the limit of 3500 comes first.
test.each([
  ['a second after the search', 200, 1200],
  ['after three and a half seconds of a long search', 3300, 3500],
])('the map comes out of the shade %s', async (_, searchTime, end) => {
  const { store } = makeStore()
  bindStore(store)
  render(
    <Provider store={store}>
      <SelectRandomFlight />
    </Provider>,
  )
  // Resolves without a query, so no flight is searched for afterwards.
  find.mockReturnValue(new Promise(resolve => setTimeout(resolve, searchTime)))
  const isShaded = () => !!screen.queryByRole('progressbar')
  await act(async () => store.dispatch(startRandomSearch()))
  await act(() => jest.advanceTimersByTimeAsync(end - 1))
  expect(isShaded()).toBe(true)
  // The 300 ms on top exceed the 200 ms of the fade.
  await act(() => jest.advanceTimersByTimeAsync(1 + 300))
  expect(isShaded()).toBe(false)
  expect(store.getState().search.randomSearch).toBeNull()
})
