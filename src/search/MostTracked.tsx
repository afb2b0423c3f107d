import { PagePlaceholder } from '@/core/PagePlaceholder'

export function MostTracked() {
  return <PagePlaceholder title="Most tracked" />
}
