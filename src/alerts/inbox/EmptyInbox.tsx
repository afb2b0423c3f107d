/*
 * Chooses between three placeholders for an inbox without alerts. Missing rules are checked first,
 * so a user who has none reads about that even while alerts are switched off.
 */
import { t } from '@/i18n/i18n'
import { EmptyPlaceholder } from '@/ui/boxes/EmptyPlaceholder'
import { NoAlerts, NotificationsOff, NotificationsOn } from '@/ui/icons/icons'

/** Says why nothing has arrived. */
export function EmptyInbox({ hasRules, isEnabled }: { hasRules: boolean; isEnabled: boolean }) {
  if (!hasRules)
    return (
      <EmptyPlaceholder
        icon={NotificationsOn}
        title={t('noAlertsSetup')}
        description={t('noAlertsSetupDescription')}
      />
    )
  // There are rules from here on, so only the switch matters.
  return isEnabled ? (
    <EmptyPlaceholder icon={NoAlerts} title={t('noAlerts')} description={t('noAlertsDescription')} />
  ) : (
    <EmptyPlaceholder
      icon={NotificationsOff}
      title={t('alertsDisabled')}
      description={t('alertsDisabledDescription')}
    />
  )
}
