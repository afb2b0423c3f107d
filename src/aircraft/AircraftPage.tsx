import { PagePlaceholder } from '@/core/PagePlaceholder'

export function AircraftPage() {
  return <PagePlaceholder title="Aircraft" />
}
