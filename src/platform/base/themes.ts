import { UnistylesRuntime, useUnistyles } from 'react-native-unistyles'
import type { AppearanceControl, ThemeName } from '@/platform/capabilities'

let started = false

const themeName = (): ThemeName => (UnistylesRuntime.themeName === 'dark' ? 'dark' : 'light')

// Leaving the adaptive mode, the library falls back on the theme from before it: stay with the shown one.
function setAdaptive(on: boolean) {
  if (UnistylesRuntime.hasAdaptiveThemes === on) return
  const shown = themeName()
  UnistylesRuntime.setAdaptiveThemes(on)
  if (!on) UnistylesRuntime.setTheme(shown)
}

function setTheme(name: ThemeName) {
  setAdaptive(false)
  if (themeName() !== name) UnistylesRuntime.setTheme(name)
}

export const themes: Omit<AppearanceControl, 'setOverride'> = {
  setInitialTheme(name) {
    if (started) return
    started = true
    setTheme(name)
  },
  setAdaptive,
  isAdaptive: () => UnistylesRuntime.hasAdaptiveThemes,
  setTheme,
  themeName,
  useThemeName: () => (useUnistyles().rt.themeName === 'dark' ? 'dark' : 'light'),
}
