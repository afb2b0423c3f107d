import { PagePlaceholder } from '@/core/PagePlaceholder'

export function OnboardingPermissions() {
  return <PagePlaceholder title="Permissions" />
}
