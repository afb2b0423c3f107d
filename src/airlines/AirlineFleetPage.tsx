import { PagePlaceholder } from '@/core/PagePlaceholder'

export function AirlineFleetPage() {
  return <PagePlaceholder title="Fleet" />
}
