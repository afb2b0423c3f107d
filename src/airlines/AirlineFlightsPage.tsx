import { PagePlaceholder } from '@/core/PagePlaceholder'

export function AirlineFlightsPage() {
  return <PagePlaceholder title="Airline flights" />
}
