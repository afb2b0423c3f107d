import type { ServiceTypes } from '@/platform/capabilities'
import { connected } from './connections'

/** Links that lead through an app store come from a connected service only. */
export const dynamicLinks: ServiceTypes['dynamicLinks'] = {
  async getInitialDynamicLink() {
    try {
      return (await connected.dynamicLinks?.getInitialDynamicLink()) ?? null
    } catch {
      return null
    }
  },
  onDynamicLink(listener) {
    try {
      return connected.dynamicLinks?.onDynamicLink(listener) ?? (() => {})
    } catch {
      return () => {}
    }
  },
}
