/*
 * Shows only the shared placeholder page, with "Airports" as its title.
 */
import { PagePlaceholder } from '@/core/PagePlaceholder'

export function SearchByAirportCountry() {
  return <PagePlaceholder title="Airports" />
}
