/*
 * Lists the supported languages and dispatches the chosen code, upon which settingsSaga loads the
 * texts. A language with a text of its own shows that; for the others the label is translated.
 */
import { logClick } from '@/core/analytics/logClick'
import { setLocale } from '@/core/settingsSlice'
import { useLocale } from '@/core/useLocale'
import { t } from '@/i18n/i18n'
import { supportedLanguages } from '@/i18n/locale'
import { dispatch } from '@/store/access'
import { ChoicePage } from './ChoicePage'

export function LanguageSettingsPage() {
  const { setting } = useLocale()
  return (
    <ChoicePage
      title={t('settings')}
      heading={t('selectLanguage')}
      options={supportedLanguages.map(({ code, label, text = t(label) }) => [code, text])}
      value={setting}
      onChange={code => {
        dispatch(setLocale(code))
        logClick('language_settings_clicked')
      }}
    />
  )
}
