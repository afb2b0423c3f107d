import { useSyncExternalStore } from 'react'
import { useSelector } from '@/store/hooks'
import { activeTexts } from './i18n'
import { getAffectiveLocale } from './locale'

/** Draws a component again when the texts have changed their language. Pages do so by themselves. */
export const useTexts = () => useSyncExternalStore(activeTexts.onChange, activeTexts.get)

/** The chosen language. Its texts follow once they are loaded. */
export function useLocale() {
  useTexts()
  const setting = useSelector(state => state.settings.locale)
  return { isDefault: setting === 'default', locale: getAffectiveLocale(setting), setting }
}
