/*
 * Keeps work going while the app is in the background, in two ways. Positions from the location
 * service run the looping tasks that are due, and the system's fetch event goes to a single
 * listener. Both handlers are defined as the module loads, since the system may start the app just
 * to run one of them.
 */
import {
  addExpirationListener,
  BackgroundTaskResult,
  registerTaskAsync,
  unregisterTaskAsync,
} from 'expo-background-task'
import {
  hasStartedLocationUpdatesAsync,
  LocationAccuracy,
  startLocationUpdatesAsync,
  stopLocationUpdatesAsync,
} from 'expo-location'
import { defineTask, isTaskRegisteredAsync } from 'expo-task-manager'
import { quietly } from './base/quietly'
import type { BackgroundFetch, ForegroundService } from './capabilities'

export { backgroundTimers } from './base/backgroundTimers'

const SERVICE_TASK = 'near-airport-service'
const FETCH_TASK = 'background-fetch'

interface LoopingTask {
  run(): unknown
  delay: number
  onError(): void
  lastRun: number
}

const tasks = new Map<string, LoopingTask>()

async function runTask(task: LoopingTask) {
  // Set before the work begins, so that a position arriving during a long run doesn't start the
  // task again before its delay is nearly over.
  task.lastRun = Date.now()
  try {
    await task.run()
  } catch {
    // A failure ends here, so the other due tasks are still waited for.
    task.onError()
  }
}

// Timers stand still in the background. The positions that the service delivers wake the tasks.
defineTask(SERVICE_TASK, async () => {
  // A position may come a little early: with a delay of 60,000 ms a task is due after 54,000, and
  // needn't wait for the next position.
  const due = [...tasks.values()].filter(task => Date.now() - task.lastRun >= task.delay * 0.9)
  await Promise.all(due.map(runTask))
})

export const foregroundService: ForegroundService = {
  register() {},
  hasTask: id => tasks.has(id),
  addTask: (task, { taskId, delay, onError }) => tasks.set(taskId, { run: task, delay, onError, lastRun: 0 }),
  async start({ title, message }) {
    // Add tasks first: the interval is the shortest delay among them, and 300,000 ms at most, also
    // when there are none.
    await startLocationUpdatesAsync(SERVICE_TASK, {
      accuracy: LocationAccuracy.High,
      distanceInterval: 0, // a phone that lies still is asked, too
      timeInterval: Math.min(...[...tasks.values()].map(task => task.delay), 300_000),
      foregroundService: { notificationTitle: title, notificationBody: message, killServiceOnDestroy: true },
    })
    // The first round doesn't wait for a position.
    for (const task of tasks.values()) setTimeout(runTask, 0, task)
  },
  stopAll: () =>
    quietly(async () => {
      if (await hasStartedLocationUpdatesAsync(SERVICE_TASK)) await stopLocationUpdatesAsync(SERVICE_TASK)
    }),
}

// The caller answers an event before its work is done; the system may put the app to sleep after that.
const GRACE = 20_000
let onFetch: ((taskId: string) => void) | undefined
let isDue = false // the system started the app for an event, and nobody listens yet
let expiration: { remove(): void } | undefined

defineTask(FETCH_TASK, async () => {
  if (onFetch) onFetch(FETCH_TASK)
  else isDue = true
  // The listener returns no promise to wait for, so the task is held open for a fixed time.
  await new Promise<void>(resolve => setTimeout(resolve, GRACE))
  return BackgroundTaskResult.Success
})

export const backgroundFetch: BackgroundFetch = {
  configure: ({ minimumFetchInterval }, onEvent, onTimeout) =>
    quietly(async () => {
      onFetch = onEvent
      // Makes up for an event that came before anyone listened.
      if (isDue) onEvent(FETCH_TASK)
      isDue = false
      // Configuring again replaces the listener, so a timeout is told only once.
      expiration?.remove()
      expiration = addExpirationListener(() => onTimeout(FETCH_TASK))
      await registerTaskAsync(FETCH_TASK, { minimumInterval: minimumFetchInterval })
    }),
  registerHeadlessTask(task) {
    // Serves only while no listener is set; a later configure takes its place.
    onFetch ??= taskId => task({ taskId, timeout: false })
  },
  finish() {},
  stop: () =>
    quietly(async () => {
      onFetch = undefined
      if (await isTaskRegisteredAsync(FETCH_TASK)) await unregisterTaskAsync(FETCH_TASK)
    }),
}
