/*
 * Takes pushes from the server's event stream and sorts them by the state of the page. While it is
 * active a message goes straight to `arrived`; otherwise one with a notification goes to the tray,
 * and a tap there hands it to `opened`.
 */
import { listeners } from '@/platform/base/listeners'
import type { PushMessage } from '@/platform/capabilities'
import { ids } from '@/platform/ids'
import { appState } from './appState'
import { onServerEvent } from './serverEvents'
import { tray } from './tray'

/** Messages that arrived while the page was in front, and those that the user tapped in the tray. */
export const arrived = messages()
export const opened = messages()

// Senders leave out what is empty.
const complete = (message: PushMessage): PushMessage => ({ ...message, data: message.data ?? {} })

function messages() {
  const { add, emit } = listeners<PushMessage>()
  return { add, emit: (message: PushMessage) => emit(complete(message)) }
}

let listening = false

export function listenForPushes() {
  if (listening) return
  // Set before subscribing, so that later calls add no second listener and no push is handled
  // twice.
  listening = true
  onServerEvent('push', data => receive(complete(JSON.parse(data))))
}

function receive(message: PushMessage) {
  if (appState.get() === 'active') return arrived.emit(message)
  // Data alone has nothing to show or tap, so out of the active state it is dropped.
  if (!message.notification) return
  const { title = '', body = '' } = message.notification
  const shown = {
    title,
    message: body,
    channelId: '',
    userInfo: message.data,
    bigPictureUrl: message.data.image,
  }
  // A repeated messageId replaces the earlier tray entry; without one, the message gets an id of
  // its own.
  tray.show({ ...shown, id: message.messageId ?? ids.timeBased(), ongoing: false, actions: [] }, () =>
    opened.emit(message),
  )
}
