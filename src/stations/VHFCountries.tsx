import { PagePlaceholder } from '@/core/PagePlaceholder'

export function VHFCountries() {
  return <PagePlaceholder title="Airband Radio" />
}
