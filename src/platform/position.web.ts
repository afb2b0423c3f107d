/*
 * Finds the position in the web build, either one laid down in setup or the browser's own, and
 * keeps it in lastPosition. A number in setup makes the call fail with that code before the
 * permission is looked at; a laid-down fix still needs the permission.
 */
import { lastPosition } from './base/lastPosition'
import { positionError } from './base/positionError'
import type { PositionErrorCode, PositionFix, PositionOptions, PositionService } from './capabilities'
import { permissionState } from './web/permissionPrompts'
import { setup } from './web/setup'

export const position: PositionService = {
  async getCurrentPosition(options) {
    if (typeof setup.position === 'number') throw positionError(setup.position)
    // The browser would ask the user by itself.
    const permission = await permissionState('location')
    if (permission !== 'granted') throw positionError(permission === 'disabled' ? 5 : 1)
    const fix = setup.position ?? (await browserPosition(options))
    lastPosition.set(fix)
    return fix
  },
}

/**
 * An explicit enableHighAccuracy of false wins over an accuracy of 'high', since ?? passes over
 * null and undefined only.
 */
function browserPosition({ accuracy, enableHighAccuracy, timeout, maximumAge }: PositionOptions) {
  return new Promise<PositionFix>((resolve, reject) => {
    if (!navigator.geolocation) return reject(positionError(4))
    // The browser's own timeout does not count the time its permission question stands open; this
    // one does. Whichever settles the promise first wins, and later calls do nothing.
    if (timeout) setTimeout(() => reject(positionError(3)), timeout)
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude, altitude }, timestamp }) =>
        resolve({ coords: { latitude, longitude, altitude }, timestamp }),
      error => reject(positionError(error.code as PositionErrorCode)),
      {
        enableHighAccuracy: enableHighAccuracy ?? (accuracy === 'high' || accuracy === 'best'),
        timeout,
        maximumAge,
      },
    )
  })
}
