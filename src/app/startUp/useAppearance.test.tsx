/*
 * Checks, with a real settings reducer, that the theme setting reaches the document's colorScheme
 * both at the first render and after a change.
 */
import { act, renderHook } from '@testing-library/react'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { combineReducers, legacy_createStore } from 'redux'
import { setTheme, settings } from '@/core/settingsSlice'
import { bindStore } from '@/store/access'
import '@/ui/theme/register'
import { useAppearance } from './useAppearance'

test("the system's own controls have the chosen look from the start, or follow the system", () => {
  const store = legacy_createStore(combineReducers({ settings }))
  // Set before the hook renders, so the first check covers a stored theme.
  store.dispatch(setTheme('dark'))
  bindStore(store as never)
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
  renderHook(useAppearance, { wrapper })
  const { style } = document.documentElement
  expect(style.colorScheme).toBe('dark')
  act(() => {
    store.dispatch(setTheme('system'))
  })
  // In CSS, naming both schemes leaves the choice to the system.
  expect(style.colorScheme).toBe('light dark')
})
