/*
 * Shows only the shared placeholder page, titled "Search by airline".
 */
import { PagePlaceholder } from '@/core/PagePlaceholder'

export function SearchByAirline() {
  return <PagePlaceholder title="Search by airline" />
}
