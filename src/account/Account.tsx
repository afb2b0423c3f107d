import { PagePlaceholder } from '@/core/PagePlaceholder'

export function Account() {
  return <PagePlaceholder title="My account" />
}
