import { AFTER_FIRST_UNLOCK, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store'
import type { SecretStore } from './capabilities'

// The system also starts the app in the background, while the phone is locked.
const keptReadable = { keychainAccessible: AFTER_FIRST_UNLOCK }

export const secretStore: SecretStore = {
  read: key => getItemAsync(key),
  write: (key, value) => (value ? setItemAsync(key, value, keptReadable) : deleteItemAsync(key)),
}
