/*
 * Translates the library's network state into the app's own and shares one library subscription
 * among all listeners.
 */
import { addNetworkStateListener, getNetworkStateAsync, type NetworkState as Told } from 'expo-network'
import { listeners } from './base/listeners'
import type { Network, NetworkState } from './capabilities'

const types: Record<string, NetworkState['type']> = {
  NONE: 'none',
  WIFI: 'wifi',
  CELLULAR: 'cellular',
  UNKNOWN: 'unknown',
}

/**
 * A type that is missing becomes 'unknown', one that the table lacks, such as 'ETHERNET', becomes
 * 'other'.
 */
const stateOf = ({ type, isConnected = true, isInternetReachable }: Told): NetworkState => ({
  type: type ? (types[type] ?? 'other') : 'unknown',
  isConnected,
  isInternetReachable: isInternetReachable ?? null,
})

const changes = listeners<NetworkState>()
let isWatched = false

export const network: Network = {
  async fetch() {
    try {
      return stateOf(await getNetworkStateAsync())
    } catch {
      // A failed query does not reject: it answers 'unknown', connected, with reachability null.
      return stateOf({})
    }
  },
  onChange(listener) {
    // Watched for good: an iPhone that has stopped watching never starts again.
    if (!isWatched) addNetworkStateListener(state => changes.emit(stateOf(state)))
    isWatched = true
    return changes.add(listener)
  },
}
