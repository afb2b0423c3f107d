import { listOf, recordOf, refusalStatus } from '@/api/http/bodies'
import { API_FAILED } from '@/api/http/errors'
import { httpClient } from '@/api/http/httpClient'
import { changing, upToDate } from '@/api/http/upToDate'
import { url } from '@/api/http/url'
import type {
  NotificationModel,
  NotificationStats,
  NotificationToken,
  SquawkSubscription,
} from '@/contract/alerts'
import { crashReporter } from '@/platform/crashReporter'
import { http } from '@/platform/http'
import { notifications } from '@/platform/notifications'
import { push } from '@/platform/push'
import { storage } from '@/platform/storage'
import { parseNotificationConfig } from './alertRule'
import type { NotificationConfig } from './alertTypes'
import type { SyncAnswer } from './notificationsSlice'

const addresses = url.notifications

type UserToken = string | undefined

/** The inbox and its statistics; nothing when nobody is signed in. */
export async function syncNotifications(token: UserToken, locale: string): Promise<SyncAnswer> {
  if (!token) return []
  const options = { params: { token, locale } }
  const [received, stats] = await upToDate(() =>
    Promise.all([
      httpClient.get(addresses.received, options),
      httpClient.get<NotificationStats | ''>(addresses.stats, options),
    ]),
  )
  return [listOf(received), stats.data || []]
}

/** The user's rules. One that cannot be read does not hide the others. */
export async function getNotifications(token: UserToken, locale: string): Promise<NotificationConfig[]> {
  const answer = await upToDate(() => httpClient.get(addresses.created, { params: { token, locale } }))
  return listOf<NotificationToken>(answer).flatMap(rule => {
    try {
      return [parseNotificationConfig(rule)]
    } catch (error) {
      crashReporter.recordError(error)
      return []
    }
  })
}

// A device that gets no pushes can still make rules: alerts reach the inbox, an e-mail address and other devices.
const deviceId = () => push.getToken().catch(() => undefined)

export async function saveNotification(model: NotificationModel, token: UserToken) {
  const body: NotificationModel = { ...model, deviceId: await deviceId() }
  const answer = await changing(httpClient.post(addresses.save, body, { params: { token } }))
  const { userToken } = recordOf<{ userToken?: NotificationToken }>(answer)
  if (!userToken) throw Object.assign(new Error(API_FAILED), { response: answer }) // it tells why
  return parseNotificationConfig(userToken)
}

const registered = 'registered-device' // entry with the push token that the server has

async function register(device: string, token: UserToken) {
  await http.plain.post(addresses.device, device, { params: { token } })
  await storage.setItem(registered, device)
}

export const addDevice = async (token: UserToken) => register(await push.getToken(), token)

/** Systems change a device's push token now and then: without the new one no alert would arrive any more. */
export async function renewDevice(token: UserToken) {
  const device = await push.getToken()
  if (device !== (await storage.getItem(registered))) await register(device, token)
}

const removeDeviceOf = async (account: { token: UserToken } | { email: string }) => {
  await storage.removeItem(registered) // the next user has to register it, if not at the first try
  await http.plain.delete(addresses.device, { params: account, data: await push.getToken() })
}
export const removeDevice = (token: UserToken) => removeDeviceOf({ token })

/** For the user who has just signed out. */
export const removeDeviceByEmail = (email: string) => removeDeviceOf({ email })

/** Removes a rule or a subscription. One that the server does not know is gone already. */
export async function removeNotification(id: string, token: UserToken) {
  try {
    await changing(http.plain.delete(addresses.remove + encodeURIComponent(id), { params: { token } }))
  } catch (error) {
    if (refusalStatus(error) !== 404) throw error
  }
}

export async function clearNotifications(token: UserToken) {
  notifications.removeAllDelivered()
  if (token) await changing(http.plain.delete(addresses.notifications, { data: { token } }))
}

export const getSquawkAlerts = async (token: UserToken) =>
  recordOf<SquawkSubscription>(
    await upToDate(() => httpClient.get(addresses.getSquawk, { params: { token } })),
  )

export async function saveSquawkAlerts(token: UserToken) {
  const body = { deviceId: await deviceId() }
  const answer = await changing(httpClient.post(addresses.saveSquawk, body, { params: { token } }))
  return recordOf<{ userToken: SquawkSubscription }>(answer).userToken
}
