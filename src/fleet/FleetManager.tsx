import { PagePlaceholder } from '@/core/PagePlaceholder'

export function FleetManager() {
  return <PagePlaceholder title="Fleet manager" />
}
