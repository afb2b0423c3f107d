import { PagePlaceholder } from '@/core/PagePlaceholder'

export function DesignatorCodeSettingsPage() {
  return <PagePlaceholder title="Designator code" />
}
