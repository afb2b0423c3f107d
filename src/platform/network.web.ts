import type { Network } from './capabilities'
import { setup } from './web/setup'

export const network: Network = {
  async fetch() {
    if (setup.network) return setup.network
    return navigator.onLine
      ? { type: 'unknown', isConnected: true, isInternetReachable: true }
      : { type: 'none', isConnected: false, isInternetReachable: false }
  },
}
