/*
 * Shows a placeholder page titled "Follow us", without props or state.
 */
import { PagePlaceholder } from '@/core/PagePlaceholder'

export function TwitterCard() {
  return <PagePlaceholder title="Follow us" />
}
