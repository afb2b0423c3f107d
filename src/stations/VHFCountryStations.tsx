import { PagePlaceholder } from '@/core/PagePlaceholder'

export function VHFCountryStations() {
  return <PagePlaceholder title="Radio stations" />
}
