/*
 * Renders the quick search over a real store and drives it through its field and buttons, with the
 * HTTP get, the navigation and the sheet replaced. Fake timers let the tests step over the typing
 * pause. They follow the history and the back button, and check that a malformed answer shows as
 * an error.
 */
import '@/ui/theme/register'
import { act, fireEvent, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { httpClient } from '@/api/http/httpClient'
import { makeStore } from '@/app/store'
import { bindStore } from '@/store/access'
import { QuickSearch } from './QuickSearch'

jest.mock('@/ui/sheets/BottomSheetScrollView', () => ({
  BottomSheetScrollView: ({ children }: { children: unknown }) => children,
}))
jest.mock('@/core/navigation')

/**
 * Holds each list the screen reads, so a test names only the kind it needs.
 */
const none = { aircraft: [], airlines: [], airports: [], flights: [], registrations: [] }
const answer = (found: object) =>
  jest
    .spyOn(httpClient, 'get')
    .mockResolvedValueOnce({ data: { ...none, ...found }, status: 200, config: {} })

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())
const type = async (value: string) => {
  fireEvent.change(screen.getByRole('textbox'), { target: { value } })
  // Runs the typing pause out and lets the request settle inside `act`, so the screen is up to
  // date for the next check.
  await act(() => jest.advanceTimersByTimeAsync(350))
}
const press = (name: RegExp) => fireEvent.click(screen.getByRole('button', { name }))

function show(onBackPress = () => {}) {
  const { store } = makeStore()
  // Components below dispatch through the store access module, not through the Provider, so both
  // must get the same store.
  bindStore(store)
  render(
    <Provider store={store}>
      <QuickSearch onBackPress={onBackPress} />
    </Provider>,
  )
  return store
}

test('what the user opens is filed under the text of the shown answer, and can be searched again', async () => {
  const leave = jest.fn()
  const store = show(leave)
  answer({ airlines: [{ alic: 'TAP', alia: 'TP', alna: '0' }] })
  await type('TAP')
  answer({})
  // The clock stands still here: the field already says TAPX while the rows still belong to TAP.
  fireEvent.change(screen.getByRole('textbox'), { target: { value: 'TAPX' } })
  press(/^TAP/) // an airline without a name goes by its code
  expect(store.getState().settings.searchHistory.recent).toEqual([{ type: 'quick', query: 'TAP' }])
  await act(() => jest.advanceTimersByTimeAsync(350))
  expect(screen.getByText('No results found.')).toBeTruthy()

  // An answer is on show, even if an empty one, so this press clears the search and does not
  // leave.
  press(/back/i)
  expect(leave).not.toHaveBeenCalled()
  const get = answer({})
  press(/Search by TAP/)
  // A repeated search has a pause of 0, so no time needs to pass.
  await act(() => jest.advanceTimersByTimeAsync(0))
  expect(get.mock.lastCall![1]!.params).toMatchObject({ q: 'TAP' })
  // The first press clears the repeated search, the second leaves the page.
  press(/back/i)
  press(/back/i)
  expect(leave).toHaveBeenCalledTimes(1)
})

test.each([
  ['a text', 'Server Error'],
  ['a record without its lists', { status: 'error' }],
])('%s in place of the answer is a failed search, not one that found nothing', async (_, data) => {
  show()
  jest.spyOn(httpClient, 'get').mockResolvedValueOnce({ data, status: 200, config: {} })
  await type('TAP')
  expect(screen.getByRole('alert').textContent).toMatch(/problem connecting/)
  expect(screen.queryByText('No results found.')).toBeNull()
})
