/*
 * Runs the bookmark hook against a real store and the bookmark saga, with only the HTTP client's
 * `post` and `delete` mocked. A press goes from the hook through the saga to the mock, and the
 * answer comes back through the user slice. `open` builds a new store for each test, while the two
 * spies are shared.
 */
import { act, renderHook } from '@testing-library/react'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { applyMiddleware, combineReducers, legacy_createStore as createStore, type Store } from 'redux'
import createSagaMiddleware from 'redux-saga'
import { httpClient } from '@/api/http/httpClient'
import { accountStatusLoaded, user } from '@/core/userSlice'
import { bindStore } from '@/store/access'
import type { RootState } from '@/store/state'
import { bookmarksWatcherSaga } from './bookmarksSaga'
import { useBookmarkButton } from './useBookmarkButton'

const post = jest.spyOn(httpClient, 'post')
const remove = jest.spyOn(httpClient, 'delete')

const target = {
  type: 'airline',
  data: ['TAP', 'TAP Air Portugal'],
  fullInfo: { id: 'another', type: 'another', alna: 'TAP Air Portugal' },
} as const

let store: Store<RootState>
function open() {
  const effects = createSagaMiddleware()
  store = createStore(combineReducers({ user }) as never, applyMiddleware(effects)) as never
  // The hook dispatches through the store bound here, not through the Provider, which only serves
  // its selectors.
  bindStore(store)
  effects.run(bookmarksWatcherSaga)
  // Without an email in the state, `toggleBookmark` returns before it sends anything.
  store.dispatch(accountStatusLoaded({ email: 'ana@tovren.test', token: 't' }))
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
  return renderHook(() => useBookmarkButton({ ...target, data: [...target.data] }), { wrapper }).result
}
/**
 * `void` drops the promise of the toggle, so `act` doesn't wait for the save; otherwise a press
 * would hang while the answer is held back.
 */
const press = (star: ReturnType<typeof open>) => act(async () => void star.current.toggleBookmark())

test('a star sets a bookmark and removes it', async () => {
  post.mockResolvedValue({ data: 24, status: 200, config: {} })
  remove.mockResolvedValue({ data: '', status: 200, config: {} })
  const star = open()
  await press(star)
  expect(star.current.isBookmarked).toBe(true)
  const label = 'TAP Air Portugal'
  expect(post.mock.calls[0]![1]).toEqual({ type: 'airline', params: 'TAP', label })
  // The answer 24 becomes both key and `id`, replacing the 'another' of `fullInfo`, whose `alna`
  // is kept.
  expect(store.getState().user.data.bookmarks).toEqual({
    24: { id: 24, type: 'airline', params: 'TAP', label, alna: label },
  })
  await press(star)
  expect(star.current.isBookmarked).toBe(false)
  expect(remove.mock.calls[0]![0]).toMatch(/\/24$/)
})

test.each(['Server Error', null])('a star empties again when the server gives %p for an id', async data => {
  let answer = (_response: unknown) => {}
  post.mockReturnValue(
    new Promise(resolve => {
      answer = resolve as never
    }),
  )
  const star = open()
  await press(star)
  // No id exists yet, so the star is full only because `isSaving` is true.
  expect(star.current.isBookmarked).toBe(true)
  await act(async () => answer({ data }))
  expect(star.current.isBookmarked).toBe(false)
  expect(store.getState().user.data.bookmarks).toBeUndefined()
})
