/*
 * Renders the shared page placeholder under a fixed, untranslated title.
 */
import { PagePlaceholder } from '@/core/PagePlaceholder'

export function InAppReviewPage() {
  return <PagePlaceholder title="Review" />
}
