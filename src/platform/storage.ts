/*
 * Keeps key-value entries in AsyncStorage, handing each call straight on. Only `multiGet` does
 * more: it copies the library's read-only list into a new array.
 */
import AsyncStorage from '@react-native-async-storage/async-storage'
import type { KeyValueStore } from './capabilities'

export const storage: KeyValueStore = {
  getItem: key => AsyncStorage.getItem(key),
  setItem: (key, value) => AsyncStorage.setItem(key, value),
  removeItem: key => AsyncStorage.removeItem(key),
  multiGet: async keys => [...(await AsyncStorage.multiGet(keys))],
  multiSet: entries => AsyncStorage.multiSet(entries),
  multiRemove: keys => AsyncStorage.multiRemove(keys),
}
