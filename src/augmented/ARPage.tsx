import { PagePlaceholder } from '@/core/PagePlaceholder'

export function ARPage() {
  return <PagePlaceholder title="Augmented reality" />
}
