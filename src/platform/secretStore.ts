import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store'
import type { SecretStore } from './capabilities'

export const secretStore: SecretStore = {
  read: key => getItemAsync(key),
  write: (key, value) => (value ? setItemAsync(key, value) : deleteItemAsync(key)),
}
