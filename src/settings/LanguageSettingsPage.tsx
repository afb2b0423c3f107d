import { PagePlaceholder } from '@/core/PagePlaceholder'

export function LanguageSettingsPage() {
  return <PagePlaceholder title="Language" />
}
