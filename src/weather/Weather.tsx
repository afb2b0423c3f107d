import { PagePlaceholder } from '@/core/PagePlaceholder'

export function Weather() {
  return <PagePlaceholder title="Weather" />
}
