import { PagePlaceholder } from '@/core/PagePlaceholder'

export function IconPreview() {
  return <PagePlaceholder title="Icon preview" />
}
