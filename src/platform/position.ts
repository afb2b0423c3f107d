import {
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
  hasServicesEnabledAsync,
  LocationAccuracy,
} from 'expo-location'
import { lastPosition } from './base/lastPosition'
import { isPositionError, positionError } from './base/positionError'
import type { PositionFix, PositionOptions, PositionService } from './capabilities'

export const position: PositionService = {
  async getCurrentPosition(options) {
    const fix = await inTime(locate(options), options.timeout).catch(async error => {
      if (isPositionError(error)) throw error
      throw positionError((await hasServicesEnabledAsync().catch(() => true)) ? 2 : 5)
    })
    lastPosition.set(fix)
    return fix
  },
}

async function locate(options: PositionOptions): Promise<PositionFix> {
  if (!(await getForegroundPermissionsAsync()).granted) throw positionError(1)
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

function inTime<T>(answer: Promise<T>, timeout?: number): Promise<T> {
  if (!timeout) return answer
  return Promise.race([
    answer,
    new Promise<never>((_, reject) => setTimeout(() => reject(positionError(3)), timeout)),
  ])
}
