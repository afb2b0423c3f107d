/*
 * Tells whether the page is online. A state in `setup.network` takes precedence over the
 * browser's, even when the browser reports a change: listeners then hear the set state again.
 */
import { listeners } from '@/platform/base/listeners'
import type { NetworkState } from '@/platform/capabilities'
import { setup } from './setup'

const changes = listeners<NetworkState>()
let isWatched = false

/** What the browser says, until a test says otherwise. */
export const networkState = {
  get(): NetworkState {
    if (setup.network) return setup.network
    return navigator.onLine
      ? { type: 'unknown', isConnected: true, isInternetReachable: true }
      : { type: 'none', isConnected: false, isInternetReachable: false }
  },
  set(state: NetworkState) {
    setup.network = state
    changes.emit(state)
  },
  onChange(listener: (state: NetworkState) => void) {
    // The browser's events are hooked up once, with the first listener; later ones share them
    // through `changes`.
    if (!isWatched)
      for (const name of ['online', 'offline'])
        window.addEventListener(name, () => changes.emit(networkState.get()))
    isWatched = true
    return changes.add(listener)
  },
}
