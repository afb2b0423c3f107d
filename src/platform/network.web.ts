/*
 * Passes on the shared `networkState`; `fetch` wraps its present value in a promise.
 */
import type { Network } from './capabilities'
import { networkState } from './web/networkState'

export const network: Network = {
  fetch: async () => networkState.get(),
  onChange: networkState.onChange,
}
