/*
 * Shows a placeholder page with the title "Followed flights".
 */
import { PagePlaceholder } from '@/core/PagePlaceholder'

export function FollowedFlights() {
  return <PagePlaceholder title="Followed flights" />
}
