/*
 * Renders the shared page placeholder under a fixed, untranslated title.
 */
import { PagePlaceholder } from '@/core/PagePlaceholder'

export function About() {
  return <PagePlaceholder title="About Tovren" />
}
