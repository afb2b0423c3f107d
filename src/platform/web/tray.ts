import type { DeliveredNotification } from '@/platform/capabilities'
import { permissionState } from './permissionPrompts'

interface Entry {
  notification: DeliveredNotification
  onTap(action?: string): void
  shown?: Notification
}

const entries = new Map<string, Entry>()

/** The system tray of the page: what it shows, and what a tap on it does. */
export const tray = {
  list: () => [...entries.values()].map(entry => entry.notification),

  // One with the same id takes the place of the earlier one. Without the permission nothing shows.
  async show(notification: DeliveredNotification, onTap: (action?: string) => void) {
    if ((await permissionState('notifications')) !== 'granted') return
    entries.get(notification.id)?.shown?.close()
    const entry: Entry = { notification, onTap }
    entries.set(notification.id, entry)
    entry.shown = showInBrowser(notification)
  },

  tap(id: string, action?: string) {
    const entry = entries.get(id)
    if (!entry) return
    if (!entry.notification.ongoing) tray.remove(id)
    entry.onTap(action)
  },

  remove(id: string) {
    entries.get(id)?.shown?.close()
    entries.delete(id)
  },

  clear() {
    for (const { id, ongoing } of tray.list()) if (!ongoing) tray.remove(id)
  },
}

function showInBrowser({ id, title, message, bigPictureUrl, ongoing }: DeliveredNotification) {
  try {
    const options = { body: message, tag: id, image: bigPictureUrl, requireInteraction: ongoing }
    const shown = new Notification(title, options)
    shown.onclick = () => {
      window.focus()
      tray.tap(id)
    }
    return shown
  } catch {
    return undefined // some browsers show notifications of installed pages only
  }
}
