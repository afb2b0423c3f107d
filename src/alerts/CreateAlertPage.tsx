import { PagePlaceholder } from '@/core/PagePlaceholder'

export function CreateAlertPage() {
  return <PagePlaceholder title="Create alert" />
}
