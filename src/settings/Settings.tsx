import { PagePlaceholder } from '@/core/PagePlaceholder'

export function Settings() {
  return <PagePlaceholder title="Settings" />
}
