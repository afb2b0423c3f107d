/*
 * Shows only the shared placeholder page, with "Search" as its title.
 */
import { PagePlaceholder } from '@/core/PagePlaceholder'

export function SearchStyled() {
  return <PagePlaceholder title="Search" />
}
