// The check for a near airport while the app is in the background: a service on Android, a fetch elsewhere.
import { showPermissionDeniedAlert } from '@/core/permissionDeniedAlert'
import { t } from '@/i18n/i18n'
import { backgroundFetch, foregroundService } from '@/platform/background'
import { device } from '@/platform/device'
import { permissions } from '@/platform/permissions'
import { dispatch } from '@/store/access'
import { nearAirportNotification } from './nearAirportCheck'

const taskId = 'show-near-airport-notification-foreground-service'
const ignore = () => {}

export function registerForegroundService() {
  if (device.os === 'android') foregroundService.register({ onError: ignore })
}

export function addForegroundTask() {
  if (device.os !== 'android' || foregroundService.hasTask(taskId)) return
  foregroundService.addTask(nearAirportNotification, { taskId, delay: 300_000, loop: true, onError: ignore })
}

async function mayPostNotifications() {
  if (device.apiLevel < 33) return true
  const answer = await permissions.requestPostNotifications()
  if (answer === 'never_ask_again') dispatch(showPermissionDeniedAlert('Notifications'))
  return answer === 'granted'
}

/** Whether the service runs now. */
export async function startForegroundTask(): Promise<boolean> {
  if (device.os !== 'android' || !(await mayPostNotifications())) return false
  await foregroundService.start({
    id: 1244,
    title: t('nearAirportNotification'),
    message: t('nearAirpNotiFgSDesc'),
  })
  return true
}

export async function stopForegroundTask() {
  if (device.os === 'android') await foregroundService.stopAll().catch(ignore)
}

export async function startBackgroundTasks() {
  // The system counts the time that an event takes: it is over at once, and the check goes on by itself.
  const answer = (id: string, isTimeout: boolean) => {
    if (!isTimeout) nearAirportNotification().catch(ignore)
    backgroundFetch.finish(id)
  }
  await backgroundFetch.configure(
    { minimumFetchInterval: device.os === 'ios' ? 15 : 5 },
    id => answer(id, false),
    id => answer(id, true),
  )
  backgroundFetch.registerHeadlessTask(event => answer(event.taskId, event.timeout))
}

export async function stopBackgroundTasks() {
  await backgroundFetch.stop()
  backgroundFetch.registerHeadlessTask(() => false)
}
