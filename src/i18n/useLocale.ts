import { useSelector } from '@/store/hooks'
import { loadLanguage } from './i18n'
import { getAffectiveLocale } from './locale'

/** The chosen language. A component that uses it is drawn again when the setting changes. */
export function useLocale() {
  const setting = useSelector(state => state.settings.locale)
  const locale = getAffectiveLocale(setting)
  // The effect that answers the setting may run only after this component is drawn with the old texts.
  loadLanguage(locale)
  return { isDefault: setting === 'default', locale, setting }
}
