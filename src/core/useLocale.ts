import { getAffectiveLocale } from '@/i18n/locale'
import { useTexts } from '@/i18n/useTexts'
import { useSelector } from '@/store/hooks'

/** The chosen language. Its texts follow once they are loaded. */
export function useLocale() {
  useTexts()
  const setting = useSelector(state => state.settings.locale)
  return { isDefault: setting === 'default', locale: getAffectiveLocale(setting), setting }
}
