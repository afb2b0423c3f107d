import { requireNativeModule } from 'expo'
import {
  addNotificationReceivedListener,
  addNotificationResponseReceivedListener,
  getPermissionsAsync,
  type Notification,
  requestPermissionsAsync,
} from 'expo-notifications'
import { guarded } from './base/guard'
import { inTime } from './base/inTime'
import { readPush } from './base/pushMessage'
import { quietly } from './base/quietly'
import type { Push, PushMessage } from './capabilities'
import { readStartTap } from './startTap'

const hearing = (listener: (message: PushMessage) => void) =>
  guarded((notification: Notification) => {
    const message = readPush(notification)
    if (message) listener(message)
  })

const PATIENCE = 10_000 // without a network an iPhone waits for good
let token: Promise<string> | undefined

/** Asked of the device itself, since the library repeats a refusal until the app starts again. */
async function askToken() {
  const device = requireNativeModule<{ getDevicePushTokenAsync(): Promise<string> }>('ExpoPushTokenManager')
  return inTime(device.getDevicePushTokenAsync(), PATIENCE, () => new Error('The device got no push token.'))
}

export const push: Push = {
  // Questions at the same time share one answer: an iPhone refuses all but the last.
  getToken() {
    token ??= askToken().finally(() => {
      token = undefined
    })
    return token
  },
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
  getInitialMessage: () => readStartTap(readPush),
}
