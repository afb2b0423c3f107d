import type { PositionOptions } from '@/platform/capabilities'
import { dispatch } from '@/store/access'
import { getCurrentPosition } from './position'
import { setUserLocation } from './settingsSlice'

/** Finds where the user is and keeps it, for what is searched around there. */
export async function locateUser(options?: PositionOptions) {
  const { coords, timestamp = Date.now() } = await getCurrentPosition(options)
  const { latitude: lat, longitude: lng, altitude } = coords
  dispatch(setUserLocation({ location: { lat, lng, alt: altitude ?? 0, ts: timestamp } }))
  return coords
}
