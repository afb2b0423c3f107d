/*
 * Shows only the shared placeholder page, with "Departure" as its title.
 */
import { PagePlaceholder } from '@/core/PagePlaceholder'

export function ByRouteDeparture() {
  return <PagePlaceholder title="Departure" />
}
