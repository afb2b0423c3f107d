/*
 * Builds the main settings page from rows that navigate to further pages and switches that act on
 * the spot. The switches mostly show values from the settings in the store, and their handlers
 * change the device first and the store after it. The two switches that concern the position share
 * the handlers of useLocationSettings, while the squawk switch has its state and actions from a
 * hook of its own.
 */
import { useSquawkNotification } from '@/alerts/useSquawkNotification'
import { logClick } from '@/core/analytics/logClick'
import { navigate } from '@/core/navigation'
import {
  selectSettings,
  setEnjoy,
  toggleFilterAutoFit,
  toggleKeepAwake,
  toggleStatusBar,
} from '@/core/settingsSlice'
import { capitalize } from '@/i18n/capitalize'
import { t } from '@/i18n/i18n'
import { screen } from '@/platform/screen'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { Page } from '@/ui/frames/Page'
import { Flex } from '@/ui/layout/Flex'
import { Section } from '@/ui/layout/Section'
import { isIOS } from '@/ui/screen'
import { SettingsRow } from './SettingsRow'
import { SettingsSwitch } from './SettingsSwitch'
import { useLocationSettings } from './useLocationSettings'

export function Settings() {
  const settings = useSelector(selectSettings)
  // Decides whether the Admin section stands at the end of the page. Its labels are plain English,
  // not translated keys.
  const isDebug = useSelector(state => state.user.data.isDebug)
  // Both come from one hook because switching the position off has to end the near-airport notice,
  // too.
  const { changeLocationAllowed, changeNOTINearAirport } = useLocationSettings()
  const squawks = useSquawkNotification()

  // The screen is told the new value, but the store is only told to flip its own. The two agree as
  // long as isOn is the opposite of what is stored: from false, a press gives keepAwake(true) and
  // the toggle stores true.
  function changeKeepAwake(isOn: boolean) {
    screen.keepAwake(isOn)
    dispatch(toggleKeepAwake())
    logClick('sleep_mode_settings_clicked')
  }
  // The switch asks about hiding while the store keeps showing, so the value is turned round on
  // its way in and out. With showStatusBar true the switch is off; a press gives isHidden true,
  // hence isShown false, the bar is hidden and the toggle stores false.
  function changeStatusBar(isShown: boolean) {
    // Skipped on iOS. Elsewhere the bar is made translucent whenever it is hidden, and opaque
    // again when it returns.
    if (!isIOS) screen.setStatusBarTranslucent(!isShown)
    screen.setStatusBarHidden(!isShown)
    dispatch(toggleStatusBar())
    logClick('status_bar_settings_clicked')
  }
  async function changeSquawks(isOn: boolean) {
    // The click is logged only after this has finished; if it rejects, nothing is logged. The
    // switch follows squawks.active, not isOn.
    await (isOn ? squawks.enable() : squawks.disable())
    logClick('squawk_alert_settings_clicked')
  }

  // The auto-fit switch ignores the value it is given and just flips the stored one.
  return (
    <Page title={t('settings')}>
      <Page.ScrollView>
        <Flex gap="$8" pb="$4">
          <Section title={t('globalSettings')}>
            <SettingsRow
              label={t('language')}
              hint={t('selectYourPreferredLanguage')}
              onPress={() => navigate('LanguageSettingsPage')}
            />
            <SettingsRow
              label={t('appearance')}
              hint={t('appearanceDescription')}
              onPress={() => navigate('AppearanceSettingsPage')}
            />
            <SettingsSwitch
              label={t('keepScreenOn')}
              hint={t('keepScreenOnHint')}
              value={settings.keepAwake}
              onChange={changeKeepAwake}
            />
            <SettingsSwitch
              label={t('hideStatusBar')}
              hint={t('hideStatusBarHint')}
              value={!settings.showStatusBar}
              onChange={isHidden => changeStatusBar(!isHidden)}
            />
            <SettingsSwitch
              label={t('nearAirportNotification')}
              hint={t('nearAirportNotificationDesc')}
              value={settings.showNOTINearAirport}
              onChange={changeNOTINearAirport}
            />
            <SettingsSwitch
              label={t('squawkNotification')}
              hint={t('squawkNotificationDesc')}
              value={squawks.active}
              onChange={changeSquawks}
            />
            <SettingsSwitch
              label={t('settingsAutoFit')}
              hint={t('settingsAutoFitDescription')}
              value={settings.filterAutoFit}
              onChange={() => dispatch(toggleFilterAutoFit())}
            />
          </Section>
          <Section title={t('devicePermissions')}>
            <SettingsSwitch
              label={t('locationsServices')}
              hint={t('locationServicesHint')}
              value={settings.locationAllowed}
              onChange={changeLocationAllowed}
            />
          </Section>
          <Section title={t('unitsAndMeasurements')}>
            <SettingsRow
              label={capitalize(t('units'))}
              hint={t('unitsHint')}
              onPress={() => navigate('UnitsSettingsPage')}
            />
            <SettingsRow
              label={t('designatorCode')}
              hint={t('designatorCodeHint')}
              onPress={() => navigate('DesignatorCodeSettingsPage')}
            />
          </Section>
          {isDebug && (
            <Section title="Admin">
              <SettingsSwitch
                label="I am enjoying Tovren"
                value={settings.lastReviewEnjoy}
                onChange={isEnjoying => dispatch(setEnjoy(isEnjoying))}
              />
              <SettingsRow
                label="Icon Preview"
                hint="Preview all SVG Icons"
                onPress={() => navigate('IconPreview')}
              />
            </Section>
          )}
        </Flex>
      </Page.ScrollView>
    </Page>
  )
}
