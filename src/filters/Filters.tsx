/*
 * Shows a plain placeholder page with a fixed, untranslated title.
 */
import { PagePlaceholder } from '@/core/PagePlaceholder'

export function Filters() {
  return <PagePlaceholder title="Filters" />
}
