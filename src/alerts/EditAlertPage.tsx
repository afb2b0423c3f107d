import { PagePlaceholder } from '@/core/PagePlaceholder'

export function EditAlertPage() {
  return <PagePlaceholder title="Edit alert" />
}
