import { PagePlaceholder } from '@/core/PagePlaceholder'

export function AircraftActivityPage() {
  return <PagePlaceholder title="Aircraft activity" />
}
