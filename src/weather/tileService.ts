import { backgroundTimers } from '@/platform/background'
import { forgetCredentials, refreshCredentials, updateMeta } from './tileRequests'
import { clearSelectedDateTimeTimeout } from './validTimes'
import { tileLayerIds } from './weatherLayerCatalog'

const CREDENTIALS_LIFE = 600_000 // ms
const FIRST_PAUSE = 5000
const LONGEST_PAUSE = 60_000

/** Does some work again and again, each time after the ms that it asks for; after a failure soon, then more seldom. */
function repeat(work: () => Promise<number | undefined>, { signal }: AbortController) {
  let timer: number
  let pause = FIRST_PAUSE
  async function run() {
    let delay: number | undefined
    try {
      delay = await work()
      pause = FIRST_PAUSE
    } catch {
      delay = pause
      pause = Math.min(pause * 2, LONGEST_PAUSE)
    }
    if (delay !== undefined && !signal.aborted) timer = backgroundTimers.setTimeout(run, delay)
  }
  signal.addEventListener('abort', () => backgroundTimers.clearTimeout(timer))
  run()
}

let current: AbortController | undefined
let isStarted = false // it has credentials

function start(service: AbortController) {
  async function renewCredentials() {
    await refreshCredentials(service.signal)
    if (!isStarted) for (const id of tileLayerIds) repeat(() => updateMeta(id, service.signal), service)
    isStarted = true
    return CREDENTIALS_LIFE
  }
  repeat(renewCredentials, service)
}

function stop() {
  current?.abort()
  current = undefined
  isStarted = false
  forgetCredentials()
  tileLayerIds.forEach(clearSelectedDateTimeTimeout)
}

/**
 * Keeps the addresses of all tile layers fresh while one of them is wanted. To be called at each change of the
 * selection: that tries a failed start again at once.
 */
export function serveTiles(isWanted: boolean) {
  if (isWanted && isStarted) return
  stop()
  if (!isWanted) return
  current = new AbortController()
  start(current)
}
