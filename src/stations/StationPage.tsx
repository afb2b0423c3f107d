/*
 * Shows a placeholder page titled Station and loads no data.
 */
import { PagePlaceholder } from '@/core/PagePlaceholder'

export function StationPage() {
  return <PagePlaceholder title="Station" />
}
