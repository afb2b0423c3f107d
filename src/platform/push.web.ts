/*
 * Gives the web build its push messages, which arrive through the pushes module, and its token
 * from the server events. Permission goes through the shared prompts.
 */
import type { Push, PushMessage, Unsubscribe } from './capabilities'
import { askPermission, permissionState } from './web/permissionPrompts'
import { arrived, listenForPushes, opened } from './web/pushes'
import { deviceToken } from './web/serverEvents'
import { setup } from './web/setup'

type Listener = (message: PushMessage) => void

const listening =
  (add: (listener: Listener) => Unsubscribe) =>
  (listener: Listener): Unsubscribe => {
    // Runs at every subscription, so listening starts with whichever listener comes first.
    listenForPushes()
    return add(listener)
  }

export const push: Push = {
  getToken: deviceToken,
  async requestPermission() {
    await askPermission('notifications')
  },
  async authorizationStatus() {
    const state = await permissionState('notifications')
    // Granted is 2, not yet asked 0, and everything else 1.
    return state === 'granted' ? 2 : state === 'prompt' ? 0 : 1
  },
  onForegroundMessage: listening(arrived.add),
  onOpenedFromTray: listening(opened.add),
  async getInitialMessage() {
    // The message is handed out once; a second call gets null.
    const { message = null } = setup
    setup.message = undefined
    return message
  },
}
