/*
 * Posts local notifications, reports taps on them, and handles permissions, the badge and what has
 * been delivered. Two checks run through it: `readPush` tells pushed messages from the app's own
 * notifications, and `isOngoing` keeps lasting ones out of taps and removal. Failing permission
 * queries get a plain answer, and the calls without a result go through `quietly`.
 */
import { Image } from 'expo-image'
import {
  addNotificationResponseReceivedListener,
  dismissNotificationAsync,
  getPermissionsAsync,
  getPresentedNotificationsAsync,
  type Notification,
  requestPermissionsAsync,
  scheduleNotificationAsync,
  setBadgeCountAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
} from 'expo-notifications'
import { guarded } from './base/guard'
import { inTime } from './base/inTime'
import { readPush } from './base/pushMessage'
import { quietly } from './base/quietly'
import type { LocalNotification, NotificationInput, Notifications } from './capabilities'
import { device } from './device'
import { readStartTap } from './startTap'

export const notifications: Notifications = {
  configure({ onNotification }) {
    // The app posts its own copy of a message that arrives while it is in front.
    setNotificationHandler({
      async handleNotification(notification) {
        // A push gives false here and is shown nowhere, or the user would see it beside the app's
        // copy.
        const own = !readPush(notification)
        return { shouldShowBanner: own, shouldShowList: own, shouldPlaySound: own, shouldSetBadge: false }
      },
    })
    const tell = guarded(onNotification)
    addNotificationResponseReceivedListener(({ notification }) => {
      // Null for pushes and ongoing notifications, whose taps are not passed on.
      const own = readOwn(notification)
      if (own) tell(own)
    })
  },
  getInitial: () => readStartTap(readOwn),
  // With the shift below, an `importance` of 3 reaches the library as 5.
  createChannel({ id, name, importance, vibrate }) {
    // The library counts the system's importance from 2 on.
    quietly(() =>
      setNotificationChannelAsync(id, { name, importance: importance + 2, enableVibrate: vibrate }),
    )
  },
  post(notification) {
    quietly(() => show(notification))
  },
  async checkPermissions() {
    try {
      const { granted, ios } = await getPermissionsAsync()
      // Without an `ios` part the single `granted` answers for all three. The defaults replace
      // only missing values; a null from iOS stays and becomes false below.
      const { allowsAlert = granted, allowsBadge = granted, allowsSound = granted } = ios ?? {}
      return { alert: !!allowsAlert, badge: !!allowsBadge, sound: !!allowsSound, remedy: 'settings' }
    } catch {
      // Permissions that cannot be read count as refused.
      return { alert: false, badge: false, sound: false, remedy: 'settings' }
    }
  },
  requestPermissions: () => quietly(requestPermissionsAsync),
  removeAllDelivered() {
    quietly(removeDelivered)
  },
  setBadge(count) {
    quietly(() => setBadgeCountAsync(count))
  },
}

const isOngoing = (content: object) => 'sticky' in content && content.sticky === true

/**
 * The tap's data goes under `data` on iOS and under `userInfo` elsewhere. `finish` is there for
 * the interface and does nothing.
 */
function readOwn(notification: Notification): LocalNotification | null {
  const { content } = notification.request
  if (readPush(notification) || isOngoing(content)) return null
  return { ...(device.os === 'ios' ? { data: content.data } : { userInfo: content.data }), finish() {} }
}

async function show({ channelId, title, message, userInfo, color, bigPictureUrl }: NotificationInput) {
  // Holds the notification back for up to five seconds on iOS; a late or failed picture gives
  // `undefined`, and the text is posted alone.
  const attachments = device.os === 'ios' && bigPictureUrl ? await attachInTime(bigPictureUrl) : undefined
  await scheduleNotificationAsync({
    content: { title, body: message, data: userInfo, color, attachments },
    trigger: { channelId },
  })
}

// The message matters more than its picture.
const attachInTime = (url: string) =>
  inTime(attach(url), 5000, () => new Error('The picture is late.')).catch(() => undefined)

// iOS attaches files only: the picture comes from the cache of the image view.
async function attach(url: string) {
  // A failed prefetch gives false, which skips the cache lookup and ends without an attachment.
  const path = (await Image.prefetch(url)) && (await Image.getCachePathAsync(url))
  if (!path) return undefined
  // Judged by the address alone: 'a.PNG?x=1' counts as PNG, and an address without '.png' as JPEG.
  const typeHint = /\.png\b/i.test(url) ? 'public.png' : 'public.jpeg'
  return [{ identifier: 'picture', url: `file://${path}`, type: null, typeHint }]
}

/**
 * Dismisses one by one, because clearing everything at once would take the ongoing notifications
 * too.
 */
async function removeDelivered() {
  const delivered = await getPresentedNotificationsAsync()
  const passing = delivered.filter(({ request }) => !isOngoing(request.content))
  await Promise.all(passing.map(({ request }) => dismissNotificationAsync(request.identifier)))
}
