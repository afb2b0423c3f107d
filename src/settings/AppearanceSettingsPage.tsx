/*
 * Lets the user pick the theme, with the stored one marked. A choice goes to the store first, and
 * a fixed theme then to the platform as well.
 */
import { setTheme } from '@/core/settingsSlice'
import { capitalize } from '@/i18n/capitalize'
import { t } from '@/i18n/i18n'
import { appearance } from '@/platform/appearance'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { ChoicePage } from './ChoicePage'

export function AppearanceSettingsPage() {
  const theme = useSelector(state => state.settings.theme)
  return (
    <ChoicePage
      title={capitalize(t('appearance'))}
      heading={t('selectAppearance')}
      options={[
        ['system', t('defaultLangName')],
        ['light', capitalize(t('light'))],
        ['dark', capitalize(t('dark'))],
      ]}
      value={theme}
      onChange={choice => {
        dispatch(setTheme(choice))
        // Only 'light' and 'dark' are handed on; 'system' names no theme of its own.
        if (choice !== 'system') appearance.setTheme(choice)
      }}
    />
  )
}
