import { type ComponentProps, type ComponentType, useContext, useMemo } from 'react'
import { type TextKey, t } from '@/i18n/i18n'
import { inCapitals } from '@/i18n/inCapitals'
import { B2 } from '@/ui/text/Type'
import { PopupContext, type PopupContextValue } from './PopupProvider'
import { permissionDenied } from './permissionDenied'

export interface PopupApi extends PopupContextValue {
  openLocationDisabledAlert(): Promise<boolean>
  openPermissionDeniedAlert(...permissions: TextKey[]): void
}

const LinkText = (props: ComponentProps<typeof B2>) => <B2 {...props} color="primary" />

function makePopupApi({ openDialog, openAlert }: PopupContextValue): PopupApi {
  return {
    openDialog,
    openAlert,
    openLocationDisabledAlert: () =>
      openDialog({
        title: t('locationDisabled'),
        text: `${t('locationNeedsToBeEnabled')} ${t('doYouWantToEnableIt')}`,
        positiveButton: inCapitals(t('yes')),
        negativeButton: inCapitals(t('no')),
      }),
    openPermissionDeniedAlert(...permissions) {
      const { text, ...alert } = permissionDenied(permissions, LinkText)
      openAlert({ ...alert, text: <B2 align="center">{text}</B2> })
    },
  }
}

/**
 * Questions and notices of a component, in the look of the theme. Effects, which have no component, dispatch
 * `showAlert`; what the system itself would say goes through `dialogs`.
 */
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
