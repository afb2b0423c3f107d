/*
 * Leads links, pushes and local notifications to dynamicOpen. Links and pushes are both asked once
 * for the item that launched the app and then listened to for later ones. Local notifications are
 * only asked for the launching one here; startUp.ts handles later taps. A push that arrives in the
 * foreground is first put in the store and then posted as a local notification.
 */
import { notificationChannel } from '@/alerts/notificationHandler'
import { processNotifications } from '@/alerts/notificationsSlice'
import { dynamicOpen } from '@/app/links/dynamicOpen'
import type { LocalNotification, PushMessage, Unsubscribe } from '@/platform/capabilities'
import { links } from '@/platform/links'
import { notifications } from '@/platform/notifications'
import { push } from '@/platform/push'
import { dispatch, getState } from '@/store/access'
import { fixedPalette } from '@/ui/alwaysLight/palette'
import { isIOS } from '@/ui/screen'

const openMessage = (message: PushMessage) => dynamicOpen({ qz_notification: message })

// While the app is in front the system shows no push: a local copy does, which opens the same target.
function receiveMessage({ data, notification }: PushMessage) {
  const { msgId } = data
  // Drops a message without an id or with one already in receivedIds. Object.hasOwn keeps an id
  // such as 'toString' from matching an inherited property.
  if (!msgId || Object.hasOwn(getState().notifications.receivedIds, msgId)) return
  dispatch(processNotifications(data))
  // A push that carries only data has reached the store by now but shows nothing.
  if (!notification) return
  notifications.post({
    channelId: notificationChannel,
    color: fixedPalette.secondaryGreen,
    title: notification.title ?? '',
    message: notification.body ?? '',
    bigPictureUrl: data.image,
    userInfo: { qz_notification: data },
  })
}

// Every way into the app from outside. Answers with what closes them.
export function openLinkSources(): Unsubscribe {
  const openSources: Unsubscribe[] = []
  // The initial lookups may give null when nothing launched the app; this wrapper lets only real
  // input through.
  const openWhenGiven =
    <T>(open: (input: T) => void) =>
    (input: T | null) => {
      if (input) open(input)
    }

  // A failed lookup counts as no link, so it does not surface as an unhandled rejection.
  links.getInitialUrl().then(openWhenGiven(dynamicOpen), () => undefined)
  openSources.push(links.onUrl(dynamicOpen))
  openSources.push(links.onDynamicLink(dynamicOpen))
  links.getInitialDynamicLink().then(openWhenGiven(dynamicOpen), () => undefined)

  if (isIOS) notifications.setBadge(0)
  openSources.push(push.onOpenedFromTray(openMessage))
  push.getInitialMessage().then(openWhenGiven(openMessage), () => undefined)
  const openNotification = (notification: LocalNotification) => dynamicOpen({ notification })
  notifications.getInitial().then(openWhenGiven(openNotification), () => undefined)
  openSources.push(push.onForegroundMessage(receiveMessage))

  // Only the listeners need closing; the initial lookups run once.
  return () => {
    for (const close of openSources) close()
  }
}
