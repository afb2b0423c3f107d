import { PagePlaceholder } from '@/core/PagePlaceholder'

export function FlightPage() {
  return <PagePlaceholder title="Flight" />
}
