import { PagePlaceholder } from '@/core/PagePlaceholder'

export function FlightHistoryPage() {
  return <PagePlaceholder title="Flight history" />
}
