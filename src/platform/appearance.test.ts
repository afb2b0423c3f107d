/*
 * Tests how the chosen theme, the adaptive mode and the class on the page's root element change
 * together.
 */
import { act, renderHook } from '@testing-library/react'
import { StyleSheet } from 'react-native-unistyles'
import { appearance } from './appearance'

test('a chosen theme ends the adaptive mode, and the system decides again when asked to', () => {
  StyleSheet.configure({ themes: { light: {}, dark: {} } as never, settings: { adaptiveThemes: true } })
  const { result } = renderHook(() => appearance.useThemeName())
  const classes = document.documentElement.classList
  expect([result.current, appearance.isAdaptive()]).toEqual(['light', true])

  act(() => appearance.setInitialTheme('dark'))
  // Has no effect: the adaptive mode has already ended, so dark stays.
  appearance.setInitialTheme('light')
  expect([result.current, appearance.isAdaptive(), classes.value]).toEqual(['dark', false, 'dark'])

  // The class must go as well, hence the empty class list next to the light theme.
  act(() => appearance.setAdaptive(true))
  expect([result.current, appearance.isAdaptive(), classes.value]).toEqual(['light', true, ''])
})
