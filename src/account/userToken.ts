import { secretStore } from '@/platform/secretStore'
import { storage } from '@/platform/storage'

const entry = 'user-token'

/** The token of the signed-in user. It outlives the app among the device's secrets only. */
export const userToken = {
  async read(): Promise<string> {
    const token = await secretStore.read(entry)
    return token ?? (await moveFormerToken())
  },
  write: (token: string) => secretStore.write(entry, token),
  clear: () => secretStore.write(entry, ''),
}

// Earlier installations kept it with the ordinary entries.
async function moveFormerToken() {
  const token = await storage.getItem(entry)
  if (!token) return ''
  await secretStore.write(entry, token)
  await storage.removeItem(entry)
  return token
}
