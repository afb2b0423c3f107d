/*
 * Finds the phone's position, from a recent known one if the caller allows it, and keeps the
 * result in lastPosition. Failures leave as position errors with a code, whatever the library
 * threw.
 */
import {
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
  hasServicesEnabledAsync,
  LocationAccuracy,
} from 'expo-location'
import { inTime } from './base/inTime'
import { lastPosition } from './base/lastPosition'
import { isPositionError, positionError } from './base/positionError'
import type { PositionFix, PositionOptions, PositionService } from './capabilities'

export const position: PositionService = {
  async getCurrentPosition(options) {
    const { timeout } = options
    // The limit covers all of locate, the permission check included. A timeout of 0 or none means
    // no limit.
    const located = timeout ? inTime(locate(options), timeout, () => positionError(3)) : locate(options)
    const fix = await located.catch(async error => {
      if (isPositionError(error)) throw error
      // Code 5 tells that the location services are off. If even that cannot be found out, they
      // are taken to be on and the code is 2.
      throw positionError((await hasServicesEnabledAsync().catch(() => true)) ? 2 : 5)
    })
    lastPosition.set(fix)
    return fix
  },
}

async function locate(options: PositionOptions): Promise<PositionFix> {
  if (!(await getForegroundPermissionsAsync()).granted) throw positionError(1)
  // A maximumAge of 0 or none skips the known position.
  const known = options.maximumAge && (await getLastKnownPositionAsync({ maxAge: options.maximumAge }))
  if (known) return known
  return getCurrentPositionAsync({
    accuracy: accuracyOf(options),
    mayShowUserSettingsDialog: options.showLocationDialog,
  })
}

function accuracyOf({ accuracy, enableHighAccuracy }: PositionOptions) {
  if (accuracy === 'best' || accuracy === 'high' || enableHighAccuracy) return LocationAccuracy.Highest
  return LocationAccuracy.Balanced
}
