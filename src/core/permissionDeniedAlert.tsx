import { View } from 'react-native'
import { type TextKey, t } from '@/i18n/i18n'
import { links } from '@/platform/links'
import { Text } from '@/platform/text'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { commonStyles } from '@/ui/alwaysLight/styles'
import { pressWithKey } from '@/ui/buttons/pressWithKey'
import { showAlert } from './alert'

/** The action that says that permissions are missing, and leads to the system's settings. */
export function showPermissionDeniedAlert(...permissions: TextKey[]) {
  const permission = permissions.map(key => t(key)).join('/')
  const message = t('goToAppSettingsAndEnablePermission', {
    permission,
    appSettings: <AppSettingsLink />,
    postProcess: 'elementPostprocessor',
  })
  return showAlert({
    title: t('permissionWasDenied', { permission }),
    message: (
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' }}>
        <Text style={[commonStyles.text, { textAlign: 'center' }]}>{message}</Text>
      </View>
    ),
    buttonText: t('ok'),
  })
}

const openSettings = () => links.openAppSettings().catch(() => {})

const AppSettingsLink = () => (
  <Text
    role="link"
    onPress={openSettings}
    {...pressWithKey('Enter', openSettings)}
    style={{ color: fixedPalette.primary }}
  >
    {t('appSettings')}
  </Text>
)
