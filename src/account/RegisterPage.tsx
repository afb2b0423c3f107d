import { PagePlaceholder } from '@/core/PagePlaceholder'

export function RegisterPage() {
  return <PagePlaceholder title="Register" />
}
