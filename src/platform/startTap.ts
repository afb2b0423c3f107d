import {
  clearLastNotificationResponse,
  getLastNotificationResponse,
  type Notification,
  type NotificationResponse,
} from 'expo-notifications'

let start: NotificationResponse | null | undefined // unknown until somebody asks

/** Reads the notification whose tap started the app, once. Later taps are told as they come. */
export async function readStartTap<T>(read: (notification: Notification) => T | null): Promise<T | null> {
  try {
    if (start === undefined) start = getLastNotificationResponse()
    const found = start && read(start.notification)
    if (!found) return null
    start = null
    clearLastNotificationResponse()
    return found
  } catch {
    return null
  }
}
