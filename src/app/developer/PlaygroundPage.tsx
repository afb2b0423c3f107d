import { PagePlaceholder } from '@/core/PagePlaceholder'

export function PlaygroundPage() {
  return <PagePlaceholder title="Playground" />
}
