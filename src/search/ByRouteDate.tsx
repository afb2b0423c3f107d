/*
 * Shows only the shared placeholder page, with "Date" as its title.
 */
import { PagePlaceholder } from '@/core/PagePlaceholder'

export function ByRouteDate() {
  return <PagePlaceholder title="Date" />
}
