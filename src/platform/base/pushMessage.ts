import type { Notification } from 'expo-notifications'
import type { PushMessage } from '@/platform/capabilities'

/** The library reports messages of the server and the app's own notices alike. */
export function readPush({ request }: Notification): PushMessage | null {
  const trigger = request.trigger as {
    type?: string
    remoteMessage?: { messageId?: string; notification?: object | null; data?: Record<string, string> }
    payload?: Record<string, unknown>
  } | null
  if (trigger?.type !== 'push') return null
  const { title, body, data } = request.content
  const { remoteMessage, payload } = trigger
  // An iPhone tells the whole message, and its data stand beside what is for the system.
  const { aps, ...sent } = payload ?? {}
  const shown = remoteMessage ? Boolean(remoteMessage.notification) : Boolean(title || body)
  return {
    messageId: remoteMessage?.messageId ?? (sent['gcm.message_id'] as string | undefined),
    notification: shown ? { title: title ?? undefined, body: body ?? undefined } : undefined,
    data: (remoteMessage?.data ?? (payload ? sent : data) ?? {}) as Record<string, string>,
  }
}
