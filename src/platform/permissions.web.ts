/*
 * Answers permission questions in the web build through the shared prompts: checks read the state
 * without asking, requests ask. The prompts know more answers than some callers accept, so each
 * request narrows them first.
 */
import type { PermissionAnswer, PermissionName, Permissions } from './capabilities'
import { askPermission, permissionState } from './web/permissionPrompts'

const isGranted = async (name: PermissionName) => (await permissionState(name)) === 'granted'

async function request(name: PermissionName): Promise<PermissionAnswer> {
  const answer = await askPermission(name)
  return answer === 'disabled' ? 'denied' : answer
}

export const permissions: Permissions = {
  async requestLocation(kind) {
    const answer = await askPermission(kind === 'always' ? 'locationAlways' : 'location')
    // Here 'disabled' passes through, unlike in request above, while 'never_ask_again' and
    // 'unanswered' become 'denied'.
    return answer === 'never_ask_again' || answer === 'unanswered' ? 'denied' : answer
  },
  hasPosition: () => isGranted('location'),
  requestPosition: () => request('location'),
  hasPostNotifications: () => isGranted('notifications'),
  requestPostNotifications: () => request('notifications'),
  requestCamera: () => request('camera'),
  async requestTracking() {
    const answer = await askPermission('tracking')
    if (answer === 'granted') return 'authorized'
    // Tracking has its own words: 'disabled' becomes 'restricted', every other refusal 'denied'.
    return answer === 'disabled' ? 'restricted' : 'denied'
  },
}
