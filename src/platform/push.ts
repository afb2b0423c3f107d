import {
  addNotificationReceivedListener,
  addNotificationResponseReceivedListener,
  clearLastNotificationResponse,
  getDevicePushTokenAsync,
  getLastNotificationResponse,
  getPermissionsAsync,
  type Notification,
  requestPermissionsAsync,
} from 'expo-notifications'
import { guarded } from './base/guard'
import { readPush } from './base/pushMessage'
import { quietly } from './base/quietly'
import type { Push, PushMessage } from './capabilities'

const hearing = (listener: (message: PushMessage) => void) =>
  guarded((notification: Notification) => {
    const message = readPush(notification)
    if (message) listener(message)
  })

export const push: Push = {
  getToken: async () => String((await getDevicePushTokenAsync()).data),
  requestPermission: () => quietly(requestPermissionsAsync),
  async authorizationStatus() {
    try {
      const { granted, canAskAgain, ios } = await getPermissionsAsync()
      return ios?.status ?? (granted ? 2 : canAskAgain ? 0 : 1)
    } catch {
      return 0
    }
  },
  onForegroundMessage(listener) {
    const subscription = addNotificationReceivedListener(hearing(listener))
    return () => subscription.remove()
  },
  onOpenedFromTray(listener) {
    const hear = hearing(listener)
    const subscription = addNotificationResponseReceivedListener(({ notification }) => hear(notification))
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
