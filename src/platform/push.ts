import {
  addNotificationReceivedListener,
  addNotificationResponseReceivedListener,
  clearLastNotificationResponse,
  getDevicePushTokenAsync,
  getLastNotificationResponse,
  getPermissionsAsync,
  requestPermissionsAsync,
} from 'expo-notifications'
import { readPush } from './base/pushMessage'
import type { Push } from './capabilities'

export const push: Push = {
  getToken: async () => String((await getDevicePushTokenAsync()).data),
  async requestPermission() {
    await requestPermissionsAsync().catch(() => {})
  },
  async authorizationStatus() {
    try {
      const { granted, canAskAgain, ios } = await getPermissionsAsync()
      return ios?.status ?? (granted ? 2 : canAskAgain ? 0 : 1)
    } catch {
      return 0
    }
  },
  onForegroundMessage(listener) {
    const subscription = addNotificationReceivedListener(notification => {
      const message = readPush(notification)
      if (message) listener(message)
    })
    return () => subscription.remove()
  },
  onOpenedFromTray(listener) {
    const subscription = addNotificationResponseReceivedListener(({ notification }) => {
      const message = readPush(notification)
      if (message) listener(message)
    })
    return () => subscription.remove()
  },
  async getInitialMessage() {
    try {
      const response = getLastNotificationResponse()
      const message = response && readPush(response.notification)
      if (message) clearLastNotificationResponse()
      return message
    } catch {
      return null
    }
  },
}
