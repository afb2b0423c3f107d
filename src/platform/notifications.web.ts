/*
 * Hands notifications to the tray module and notes the app's requests with the recorder. The
 * handler given to configure is kept in module state and looked up when the tray calls back, so a
 * later configure also serves notifications already shown.
 */
import { record } from './base/recorder'
import type { LocalNotification, Notifications } from './capabilities'
import { device } from './device'
import { ids } from './ids'
import { askPermission, permissionState } from './web/permissionPrompts'
import { tray } from './web/tray'

let tapped: (notification: LocalNotification) => void = () => {}

export const notifications: Notifications = {
  configure({ onNotification }) {
    tapped = onNotification
  },
  getInitial: async () => null,
  createChannel: channel => record('notification', 'channel', channel),
  post(notification) {
    record('notification', 'post', notification)
    // The handler finds the custom data under data on iOS and under userInfo elsewhere.
    const payload =
      device.os === 'ios' ? { data: notification.userInfo } : { userInfo: notification.userInfo }
    // The new id stands after the spread, so it replaces one the notification brings.
    tray.show({ ...notification, id: ids.timeBased(), ongoing: false, actions: [] }, () =>
      tapped({ ...payload, finish() {} }),
    )
  },
  async checkPermissions() {
    const state = await permissionState('notifications')
    const granted = state === 'granted'
    // Asking again is offered for 'prompt' and 'denied' alone; granted and other states give null.
    const remedy = state === 'prompt' || state === 'denied' ? 'prompt' : null
    return { alert: granted, badge: granted, sound: granted, remedy }
  },
  async requestPermissions() {
    await askPermission('notifications')
  },
  removeAllDelivered() {
    record('notification', 'clear')
    tray.clear()
  },
  setBadge: count => record('notification', 'badge', count),
}
