import { PagePlaceholder } from '@/core/PagePlaceholder'

export function LoginPage() {
  return <PagePlaceholder title="Sign in" />
}
