import { PagePlaceholder } from '@/core/PagePlaceholder'

export function AppearanceSettingsPage() {
  return <PagePlaceholder title="Appearance" />
}
