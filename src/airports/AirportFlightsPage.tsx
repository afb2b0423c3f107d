import { PagePlaceholder } from '@/core/PagePlaceholder'

export function AirportFlightsPage() {
  return <PagePlaceholder title="Airport flights" />
}
