import type { WeatherLayerId } from '@/map/mapOptionsSlice'
import { backgroundTimers } from '@/platform/background'
import { forgetCredentials, refreshCredentials, updateMeta } from './tileRequests'
import { clearSelectedDateTimeTimeout } from './validTimes'
import { tileLayerIds, weatherLayerCatalog } from './weatherLayerCatalog'

const MINUTE = 60_000
const CREDENTIALS_LIFE = 10 * MINUTE

/** Does some work again and again, each time after the ms that it asks for. */
function repeat(work: () => Promise<number | undefined>, { signal }: AbortController) {
  let timer: number
  async function run() {
    const delay = await work()
    if (delay !== undefined && !signal.aborted) timer = backgroundTimers.setTimeout(run, delay)
  }
  signal.addEventListener('abort', () => backgroundTimers.clearTimeout(timer))
  run()
}

// A failure costs one turn, not the layer.
const renewLayer = (id: WeatherLayerId, { signal }: AbortController) =>
  updateMeta(id, signal).catch(() => (weatherLayerCatalog[id].update ?? 10) * MINUTE)

let current: AbortController | undefined
let failed: AbortController | undefined // could not start yet

function start(service: AbortController) {
  let isStarted = false
  async function renewCredentials() {
    try {
      await refreshCredentials(service.signal)
      if (!isStarted) for (const id of tileLayerIds) repeat(() => renewLayer(id, service), service)
      isStarted = true
    } catch {
      if (!isStarted) failed = service
    }
    return CREDENTIALS_LIFE
  }
  repeat(renewCredentials, service)
}

function stop() {
  current?.abort()
  current = undefined
  forgetCredentials()
  tileLayerIds.forEach(clearSelectedDateTimeTimeout)
}

/**
 * Keeps the addresses of all tile layers fresh while one of them is wanted. To be called at each change of the
 * selection: that tries a failed start again at once.
 */
export function serveTiles(isWanted: boolean) {
  if (isWanted && current && current !== failed) return
  stop()
  if (!isWanted) return
  current = new AbortController()
  start(current)
}
