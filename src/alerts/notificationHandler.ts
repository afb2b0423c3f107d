/*
 * Registers the tap handler and the channel with the platform as soon as the module loads, and
 * passes taps to whichever listener was attached last.
 */
import type { LocalNotification } from '@/platform/capabilities'
import { notifications } from '@/platform/notifications'

export const notificationChannel = 'qz-channel'

type Listener = (notification: LocalNotification) => void
let listener: Listener | undefined

// Hands each local notification that the user taps to the one listener.
export const NotificationHandler = {
  attachNotification(callback: Listener) {
    listener = callback
  },
  onNotification(notification: LocalNotification) {
    // Without a listener the tap goes nowhere, yet the notification is still finished.
    listener?.(notification)
    notification.finish('noData')
  },
}

notifications.configure({ onNotification: NotificationHandler.onNotification })
notifications.createChannel({
  id: notificationChannel,
  name: 'Tovren channel',
  importance: 4, // high
  vibrate: true,
})
