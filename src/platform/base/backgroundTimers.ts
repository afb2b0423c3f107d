import type { BackgroundTimers } from '@/platform/capabilities'
import { lifecycle } from '@/platform/lifecycle'
import { guarded } from './guard'

interface Timer {
  due: number
  run(): void
  handle: ReturnType<typeof setTimeout>
}

const timers = new Map<number, Timer>()
let lastId = 0
let watching = false

// A sleeping app loses its timers' time: what fell due meanwhile runs as soon as the app is back.
function runOverdue() {
  for (const timer of [...timers.values()]) if (timer.due <= Date.now()) guarded(timer.run)()
}

export const backgroundTimers: BackgroundTimers = {
  setTimeout(task, delay) {
    if (!watching) {
      watching = true
      lifecycle.onStateChange(state => state === 'active' && runOverdue())
    }
    lastId += 1
    const id = lastId
    const run = () => {
      backgroundTimers.clearTimeout(id)
      task()
    }
    timers.set(id, { due: Date.now() + delay, run, handle: setTimeout(run, delay) })
    return id
  },
  clearTimeout(id) {
    clearTimeout(timers.get(id)?.handle)
    timers.delete(id)
  },
}
