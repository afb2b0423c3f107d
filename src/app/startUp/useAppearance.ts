/*
 * Carries the theme setting to the platform and the look that results back to the store.
 */
import { useEffect } from 'react'
import { setColorScheme } from '@/core/settingsSlice'
import { appearance } from '@/platform/appearance'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'

// Follows the system's light or dark look exactly while the setting says so.
export function useAppearance() {
  const theme = useSelector(state => state.settings.theme)
  const shown = appearance.useThemeName()

  useEffect(() => {
    // 'system' counts as light here; setAdaptive then turns on following the system.
    appearance.setInitialTheme(theme === 'dark' ? 'dark' : 'light')
    appearance.setAdaptive(theme === 'system')
    // Null stands for no override, so no fixed theme is forced.
    appearance.setOverride(theme === 'system' ? null : theme)
  }, [theme])

  useEffect(() => {
    dispatch(setColorScheme(shown))
  }, [shown])
}
