import { getNetworkStateAsync } from 'expo-network'
import type { Network, NetworkState } from './capabilities'

const types: Record<string, NetworkState['type']> = {
  NONE: 'none',
  WIFI: 'wifi',
  CELLULAR: 'cellular',
  UNKNOWN: 'unknown',
}

export const network: Network = {
  async fetch() {
    try {
      const { type = 'UNKNOWN', isConnected = true, isInternetReachable } = await getNetworkStateAsync()
      return { type: types[type] ?? 'other', isConnected, isInternetReachable: isInternetReachable ?? null }
    } catch {
      return { type: 'unknown', isConnected: true, isInternetReachable: null }
    }
  },
}
