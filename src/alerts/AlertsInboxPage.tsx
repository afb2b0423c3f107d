import { PagePlaceholder } from '@/core/PagePlaceholder'

export function AlertsInboxPage() {
  return <PagePlaceholder title="Alerts" />
}
