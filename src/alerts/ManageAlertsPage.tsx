import { PagePlaceholder } from '@/core/PagePlaceholder'

export function ManageAlertsPage() {
  return <PagePlaceholder title="Manage alerts" />
}
