import { PagePlaceholder } from '@/core/PagePlaceholder'

export function Replay() {
  return <PagePlaceholder title="Replay" />
}
