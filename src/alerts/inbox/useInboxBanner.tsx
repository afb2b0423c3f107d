/*
 * Decides which banner, if any, lies over the inbox: one about the system's permission takes
 * precedence over one about missed alerts. The permission is read on mount, on each return to the
 * app and after a prompt, while the statistics come from the store. Closing a banner records both
 * values, and it stays away only until one of them differs.
 */
import { type ComponentProps, useCallback, useEffect, useState } from 'react'
import { selectNotifications } from '@/alerts/notificationsSlice'
import { serverSettings } from '@/api/settings'
import type { NotificationStats } from '@/contract/alerts'
import { navigate } from '@/core/navigation'
import { t } from '@/i18n/i18n'
import { Trans } from '@/i18n/Trans'
import type { NotificationPermissions } from '@/platform/capabilities'
import { links } from '@/platform/links'
import { notifications } from '@/platform/notifications'
import { useSelector } from '@/store/hooks'
import { pressWithKey } from '@/ui/buttons/pressWithKey'
import { B3 } from '@/ui/text/Type'
import { IntrusiveBanner } from './IntrusiveBanner'
import { useForegroundEffect } from './useForegroundEffect'

const remedies = { settings: 'goToSettings', prompt: 'enableNotifications' } as const

/** Whether the system shows notifications of the app, and what can be done about it; nothing until it has answered. */
function useNotificationPermission() {
  // Undefined means not known yet, as opposed to refused, so no banner flashes up before the first
  // answer.
  const [permission, setPermission] = useState<NotificationPermissions>()
  // The empty dependency list keeps this function the same across renders, so the effect below
  // reads only on mount.
  const read = useCallback(async () => {
    setPermission(await notifications.checkPermissions())
  }, [])
  useEffect(() => {
    read()
  }, [read])
  // The permission can change in the system settings while the user is away.
  useForegroundEffect(read)

  async function ask() {
    // The state is read again afterwards instead of being derived from the answer to the prompt.
    await notifications.requestPermissions()
    await read()
  }
  return { isGranted: permission?.alert, remedy: permission?.remedy, ask }
}

/** What keeps alerts from the user. A closed notice returns when there is news of it. */
export function useInboxBanner() {
  const { enabled, stats } = useSelector(selectNotifications)
  const { isGranted, remedy, ask } = useNotificationPermission()
  const [closed, setClosed] = useState<{ isGranted?: boolean; stats?: object }>({})
  // An array carries no counts, so missed falls back to 0 and no such banner appears.
  const { missed = 0, days }: Partial<NotificationStats> = Array.isArray(stats) ? {} : stats

  // The statistics are compared by reference, so a new object counts as news even with equal
  // numbers.
  const isClosed = closed.isGranted === isGranted && closed.stats === stats
  if (!enabled || isClosed || isGranted === undefined) return undefined
  const close = () => setClosed({ isGranted, stats })
  // Without a remedy the action stays undefined, and the banner then has no button.
  if (!isGranted)
    return (
      <IntrusiveBanner
        title={t('notificationsSettingsOff')}
        text={t('notificationsSettingsOffDescription')}
        action={remedy ? t(remedies[remedy]) : undefined}
        onAction={remedy === 'prompt' ? ask : () => links.openAppSettings().catch(() => undefined)}
        onClose={close}
      />
    )
  if (missed <= 0) return undefined
  const text = (
    <Trans
      i18nKey="interestedMoreData"
      components={{
        apiLink: (
          <LinkText onPress={() => links.openUrl(`${serverSettings.webApi}/api`).catch(() => undefined)} />
        ),
        contactUsLink: <LinkText onPress={() => navigate('ContactPage')} />,
      }}
    />
  )
  const title = t('missedNotifLastXDays', { missedNumber: missed, days })
  return <IntrusiveBanner title={title} text={text} onClose={close} />
}

const LinkText = ({ onPress, ...props }: ComponentProps<typeof B3> & { onPress(): void }) => (
  <B3
    {...props}
    {...pressWithKey('Enter', onPress)}
    role="link"
    bold
    color="primary"
    decoration="underline"
    onPress={onPress}
  />
)
