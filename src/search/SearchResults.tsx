/*
 * Shows only the shared placeholder page, titled "Search results".
 */
import { PagePlaceholder } from '@/core/PagePlaceholder'

export function SearchResults() {
  return <PagePlaceholder title="Search results" />
}
