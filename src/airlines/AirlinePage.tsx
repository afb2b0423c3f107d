import { PagePlaceholder } from '@/core/PagePlaceholder'

export function AirlinePage() {
  return <PagePlaceholder title="Airline" />
}
