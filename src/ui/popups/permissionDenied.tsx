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

/** Where a refused permission can be given: a link leads to the system's settings, those of a browser have none. */
function remedy(permission: string, LinkText: ComponentType<LinkTextProps>) {
  if (!links.hasAppSettings) return t('goToBrowserSettingsAndEnablePermission', { permission })
  const appSettings = (
    <LinkText role="link" onPress={openSettings} {...pressWithKey('Enter', openSettings)}>
      {t('appSettings')}
    </LinkText>
  )
  return t('goToAppSettingsAndEnablePermission', {
    permission,
    appSettings,
    postProcess: 'elementPostprocessor',
  })
}

/** What every dialog says of refused permissions. */
export function permissionDenied(permissions: TextKey[], LinkText: ComponentType<LinkTextProps>) {
  const permission = permissions.map(key => t(key)).join('/')
  return {
    title: t('permissionWasDenied', { permission }),
    text: remedy(permission, LinkText),
    buttonText: t('ok'),
  }
}
