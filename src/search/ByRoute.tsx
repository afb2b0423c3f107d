/*
 * Shows only the shared placeholder page, titled "Search by route".
 */
import { PagePlaceholder } from '@/core/PagePlaceholder'

export function ByRoute() {
  return <PagePlaceholder title="Search by route" />
}
