import { type ComponentType, useContext, useMemo } from 'react'
import { type TextKey, t } from '@/i18n/i18n'
import { links } from '@/platform/links'
import { pressWithKey } from '@/ui/buttons/pressWithKey'
import { B2 } from '@/ui/text/Type'
import { PopupContext, type PopupContextValue } from './PopupProvider'

export interface PopupApi extends PopupContextValue {
  openLocationDisabledAlert(): Promise<boolean>
  openPermissionDeniedAlert(...permissions: TextKey[]): void
}

const openSettings = () => links.openAppSettings().catch(() => {})

const AppSettingsLink = () => (
  <B2 color="primary" role="link" onPress={openSettings} {...pressWithKey('Enter', openSettings)}>
    {t('appSettings')}
  </B2>
)

function makePopupApi({ openDialog, openAlert }: PopupContextValue): PopupApi {
  return {
    openDialog,
    openAlert,
    openLocationDisabledAlert: () =>
      openDialog({
        title: t('locationDisabled'),
        text: `${t('locationNeedsToBeEnabled')} ${t('doYouWantToEnableIt')}`,
        positiveButton: t('yes').toUpperCase(),
        negativeButton: t('no').toUpperCase(),
      }),
    openPermissionDeniedAlert(...permissions) {
      const permission = permissions.map(key => t(key)).join('/')
      const text = t('goToAppSettingsAndEnablePermission', {
        permission,
        appSettings: <AppSettingsLink />,
        postProcess: 'elementPostprocessor',
      })
      openAlert({
        title: t('permissionWasDenied', { permission }),
        text: <B2 align="center">{text}</B2>,
        buttonText: t('ok'),
      })
    },
  }
}

export function usePopup(): PopupApi {
  const popups = useContext(PopupContext)
  return useMemo(() => makePopupApi(popups), [popups])
}

/** Hands the popups to a component that cannot use hooks. */
export function withPopup<Props extends object>(Component: ComponentType<Props & { popup: PopupApi }>) {
  const WithPopup = (props: Props) => <Component {...props} popup={usePopup()} />
  WithPopup.displayName = `withProps(${Component.displayName || Component.name || 'Component'})`
  return WithPopup
}
