/*
 * Shows only the shared placeholder page, with "Discover" as its title.
 */
import { PagePlaceholder } from '@/core/PagePlaceholder'

export function FlightFeed() {
  return <PagePlaceholder title="Discover" />
}
