import { PagePlaceholder } from '@/core/PagePlaceholder'

export function ScreenTest() {
  return <PagePlaceholder title="Screen test" />
}
