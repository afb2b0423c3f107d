/*
 * Shows only the shared placeholder page, with "Arrival" as its title.
 */
import { PagePlaceholder } from '@/core/PagePlaceholder'

export function ByRouteArrival() {
  return <PagePlaceholder title="Arrival" />
}
