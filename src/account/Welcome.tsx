import { PagePlaceholder } from '@/core/PagePlaceholder'

export function Welcome() {
  return <PagePlaceholder title="Welcome" />
}
