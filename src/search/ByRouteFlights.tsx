/*
 * Shows only the shared placeholder page, with "Flights" as its title.
 */
import { PagePlaceholder } from '@/core/PagePlaceholder'

export function ByRouteFlights() {
  return <PagePlaceholder title="Flights" />
}
