import type { ComponentType, ReactNode } from 'react'
import { type TextKey, t } from '@/i18n/i18n'
import { links } from '@/platform/links'
import { pressWithKey } from '@/ui/buttons/pressWithKey'

interface LinkTextProps {
  role: 'link'
  onPress(): void
  children: ReactNode
}

const openSettings = () => links.openAppSettings().catch(() => {})

/** What every dialog says of refused permissions. The text leads to the system's settings by a link. */
export function permissionDenied(permissions: TextKey[], LinkText: ComponentType<LinkTextProps>) {
  const permission = permissions.map(key => t(key)).join('/')
  const link = (
    <LinkText role="link" onPress={openSettings} {...pressWithKey('Enter', openSettings)}>
      {t('appSettings')}
    </LinkText>
  )
  return {
    title: t('permissionWasDenied', { permission }),
    text: t('goToAppSettingsAndEnablePermission', {
      permission,
      appSettings: link,
      postProcess: 'elementPostprocessor',
    }),
    buttonText: t('ok'),
  }
}
