/*
 * Lets the user choose between IATA and ICAO codes, dispatching the choice as a user setting.
 */
import { setUserSetting } from '@/core/settingsSlice'
import { capitalize } from '@/i18n/capitalize'
import { t } from '@/i18n/i18n'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { ChoicePage } from './ChoicePage'

export function DesignatorCodeSettingsPage() {
  // Changes only after settingsSaga has put userSettingStored, so a choice that the server refuses
  // leaves the former mark.
  const designator = useSelector(state => state.settings.units.designator)
  return (
    <ChoicePage
      title={capitalize(t('designator'))}
      heading={t('selectDesignatorCode')}
      options={[
        ['iata', t('iata')],
        ['icao', t('icao')],
      ]}
      value={designator}
      onChange={code => dispatch(setUserSetting('designator', code))}
    />
  )
}
