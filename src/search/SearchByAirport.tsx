/*
 * Shows only the shared placeholder page, titled "Search by airport".
 */
import { PagePlaceholder } from '@/core/PagePlaceholder'

export function SearchByAirport() {
  return <PagePlaceholder title="Search by airport" />
}
