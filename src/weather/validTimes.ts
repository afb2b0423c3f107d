import { useSyncExternalStore } from 'react'
import type { WeatherLayerId } from '@/map/mapOptionsSlice'
import { backgroundTimers } from '@/platform/background'
import { catalogChanges, weatherLayerCatalog } from './weatherLayerCatalog'

const timers = new Map<WeatherLayerId, number>()

export function clearSelectedDateTimeTimeout(id: WeatherLayerId) {
  const timer = timers.get(id)
  if (timer !== undefined) backgroundTimers.clearTimeout(timer)
  timers.delete(id)
}

/** The time nearest to now, of two equally near ones the earlier; -1 without any. */
function nearest(times: string[], now: number) {
  const distances = times.map(time => Math.abs(Date.parse(time) - now))
  return distances.indexOf(Math.min(...distances))
}

/** Chooses the valid time of a layer, now and again when the next one is due. */
export function updateSelectedDateTime(id: WeatherLayerId) {
  clearSelectedDateTimeTimeout(id)
  const layer = weatherLayerCatalog[id]
  const times = layer.meta.valid_times ?? []
  const selected = nearest(times, Date.now())
  layer.selectedDateTime = selected
  catalogChanges.tell()
  const [time, next] = times.slice(selected)
  if (selected < 0 || !time || !next) return
  const delay = Math.abs(Date.parse(next) - Date.parse(time))
  timers.set(
    id,
    backgroundTimers.setTimeout(() => updateSelectedDateTime(id), delay),
  )
}

/** The time that a layer shows; nothing before it is known, and for layers without a time. */
export function shownTime(id: WeatherLayerId) {
  const { meta, selectedDateTime = -1 } = weatherLayerCatalog[id]
  return meta.valid_times ? meta.valid_times[selectedDateTime] : meta.time
}

export const useShownTime = (id: WeatherLayerId) =>
  useSyncExternalStore(catalogChanges.listen, () => shownTime(id))
