/*
 * Renders a placeholder with the title Airport, without any props.
 */
import { PagePlaceholder } from '@/core/PagePlaceholder'

export function AirportPage() {
  return <PagePlaceholder title="Airport" />
}
