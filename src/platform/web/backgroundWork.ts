/*
 * Imitates background work with timers that run while the page is open. The foreground service
 * holds a map of tasks and gives each its own timers on `start`; background fetch holds one pair
 * of callbacks and one timer. `runBackgroundWork` runs either kind at once without touching the
 * timers. Each start, stop and run is recorded.
 */
import { record } from '@/platform/base/recorder'
import type { BackgroundFetch, ForegroundService } from '@/platform/capabilities'

const FETCH_TASK = 'background-fetch'

interface LoopingTask {
  run(): unknown
  delay: number
  onError(): void
}

const tasks = new Map<string, LoopingTask>()
let timers: (ReturnType<typeof setInterval> | ReturnType<typeof setTimeout>)[] = []

async function runTask(id: string) {
  const task = tasks.get(id)
  record('background', 'task', { taskId: id })
  try {
    // An unknown id is recorded but runs nothing. A task that fails is told through its `onError`,
    // and the failure goes no further, so other tasks run on.
    await task?.run()
  } catch {
    task?.onError()
  }
}

function stopTimers() {
  // Browsers number timeouts and intervals from one pool, so `clearInterval` ends both kinds.
  for (const timer of timers) clearInterval(timer)
  timers = []
}

export const foregroundService: ForegroundService = {
  register() {},
  hasTask: id => tasks.has(id),
  // Adding a task under a known id replaces the old one. Its timers start only with the next
  // `start`.
  addTask: (task, { taskId, delay, onError }) => tasks.set(taskId, { run: task, delay, onError }),
  async start(notice) {
    record('background', 'start', notice)
    // Without this, a second `start` would leave two sets of timers running.
    stopTimers()
    for (const [id, { delay }] of tasks) {
      // An interval first fires after a whole delay; the timeout brings the first run forward.
      timers.push(setTimeout(runTask, 0, id), setInterval(runTask, delay, id))
    }
  },
  async stopAll() {
    record('background', 'stop')
    // The tasks stay in the map, so `hasTask` still finds them and `start` can run them again.
    stopTimers()
  },
}

let fetchEvents: { onEvent(taskId: string): unknown; onTimeout(taskId: string): unknown } | undefined
let fetchTimer: ReturnType<typeof setInterval> | undefined

async function runFetch(timedOut: boolean) {
  if (!fetchEvents) return
  record('background', 'task', { taskId: FETCH_TASK, timeout: timedOut })
  await (timedOut ? fetchEvents.onTimeout(FETCH_TASK) : fetchEvents.onEvent(FETCH_TASK))
}

export const backgroundFetch: BackgroundFetch = {
  async configure(options, onEvent, onTimeout) {
    record('background', 'configure', options)
    fetchEvents = { onEvent, onTimeout }
    clearInterval(fetchTimer)
    // The interval is given in minutes: 15 become 900,000 milliseconds. `false` is passed on as
    // `timedOut`.
    fetchTimer = setInterval(runFetch, options.minimumFetchInterval * 60_000, false)
  },
  registerHeadlessTask() {}, // a page that is gone runs nothing
  finish() {},
  async stop() {
    record('background', 'stop')
    clearInterval(fetchTimer)
    fetchEvents = undefined
  },
}

/** Everything that waits in the background, at once instead of when it is due. */
export async function runBackgroundWork(timedOut = false) {
  // A configured fetch takes precedence, and the service's tasks are then left alone. A timeout
  // without a configured fetch does nothing.
  if (fetchEvents) await runFetch(timedOut)
  else if (!timedOut) await Promise.all([...tasks.keys()].map(runTask))
}
