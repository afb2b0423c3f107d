import { PagePlaceholder } from '@/core/PagePlaceholder'

export function UnitsSettingsPage() {
  return <PagePlaceholder title="Units" />
}
