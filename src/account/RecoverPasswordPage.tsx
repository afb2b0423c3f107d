import { PagePlaceholder } from '@/core/PagePlaceholder'

export function RecoverPasswordPage() {
  return <PagePlaceholder title="Recover password" />
}
