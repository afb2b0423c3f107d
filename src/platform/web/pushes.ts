import { listeners } from '@/platform/base/listeners'
import type { PushMessage } from '@/platform/capabilities'
import { ids } from '@/platform/ids'
import { appState } from './appState'
import { onServerEvent } from './serverEvents'
import { tray } from './tray'

// Messages that arrived while the page was in front, and those that the user tapped in the tray.
export const arrived = listeners<PushMessage>()
export const opened = listeners<PushMessage>()

let listening = false

export function listenForPushes() {
  if (listening) return
  listening = true
  onServerEvent('push', data => receive(JSON.parse(data)))
}

function receive(message: PushMessage) {
  if (appState.get() === 'active') return arrived.emit(message)
  if (!message.notification) return
  const { title = '', body = '' } = message.notification
  const shown = {
    title,
    message: body,
    channelId: '',
    userInfo: message.data,
    bigPictureUrl: message.data.image,
  }
  tray.show({ ...shown, id: message.messageId ?? ids.timeBased(), ongoing: false, actions: [] }, () =>
    opened.emit(message),
  )
}
