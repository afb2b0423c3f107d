import { type ComponentProps, useCallback, useEffect, useState } from 'react'
import { selectNotifications } from '@/alerts/notificationsSlice'
import { serverSettings } from '@/api/settings'
import type { NotificationStats } from '@/contract/alerts'
import { navigate } from '@/core/navigation'
import { t } from '@/i18n/i18n'
import { Trans } from '@/i18n/Trans'
import { links } from '@/platform/links'
import { notifications } from '@/platform/notifications'
import { useSelector } from '@/store/hooks'
import { pressWithKey } from '@/ui/buttons/pressWithKey'
import { B3 } from '@/ui/text/Type'
import { IntrusiveBanner } from './IntrusiveBanner'
import { useForegroundEffect } from './useForegroundEffect'

/** Whether the system shows notifications of the app; nothing until it has answered. */
function useNotificationPermission() {
  const [isGranted, setGranted] = useState<boolean>()
  const read = useCallback(async () => setGranted(!!(await notifications.checkPermissions()).alert), [])
  useEffect(() => {
    read()
  }, [read])
  useForegroundEffect(read)
  return isGranted
}

/** What keeps alerts from the user. A closed notice returns when there is news of it. */
export function useInboxBanner() {
  const { enabled, stats } = useSelector(selectNotifications)
  const isGranted = useNotificationPermission()
  const [closed, setClosed] = useState<{ isGranted?: boolean; stats?: object }>({})
  const { missed = 0, days }: Partial<NotificationStats> = Array.isArray(stats) ? {} : stats

  const isClosed = closed.isGranted === isGranted && closed.stats === stats
  if (!enabled || isClosed || isGranted === undefined) return undefined
  const close = () => setClosed({ isGranted, stats })
  if (!isGranted)
    return (
      <IntrusiveBanner
        title={t('notificationsSettingsOff')}
        text={t('notificationsSettingsOffDescription')}
        action={t('goToSettings')}
        onAction={() => links.openAppSettings().catch(() => undefined)}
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
