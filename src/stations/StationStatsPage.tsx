import { PagePlaceholder } from '@/core/PagePlaceholder'

export function StationStatsPage() {
  return <PagePlaceholder title="Station statistics" />
}
