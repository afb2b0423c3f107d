/*
 * Asks the phone's system for permissions and turns the answers of several libraries into the
 * app's own words. A call that rejects also ends as an answer, false for a check and 'denied' for
 * a request, so callers need no error handling of their own.
 */
import { Camera } from 'expo-camera'
import {
  hasServicesEnabledAsync,
  requestBackgroundPermissionsAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location'
import { isAvailable, requestTrackingPermissionsAsync } from 'expo-tracking-transparency'
// biome-ignore lint/correctness/useReactNativePlatformComponents: its questions are asked on Android only
import { type Permission, PermissionsAndroid } from 'react-native'
import type { PermissionAnswer, Permissions } from './capabilities'

const { ACCESS_FINE_LOCATION, ACCESS_COARSE_LOCATION, POST_NOTIFICATIONS } = PermissionsAndroid.PERMISSIONS

const has = (permission: Permission) => PermissionsAndroid.check(permission).catch(() => false)
const request = (permission: Permission) =>
  PermissionsAndroid.request(permission).catch((): PermissionAnswer => 'denied')

/** Android 12 asks for both kinds of position at once or not at all: the user chooses between them. */
async function requestPosition(): Promise<PermissionAnswer> {
  try {
    const kinds = [ACCESS_FINE_LOCATION, ACCESS_COARSE_LOCATION]
    const answers = Object.values(await PermissionsAndroid.requestMultiple(kinds))
    // One grant is enough: a refused precise position with a granted coarse one counts as
    // 'granted'. Without a grant the first answer stands, and an empty set counts as 'denied'.
    return answers.find(answer => answer === 'granted') ?? answers[0] ?? 'denied'
  } catch {
    return 'denied'
  }
}

export const permissions: Permissions = {
  async requestLocation(kind) {
    try {
      // With the location services off the user is not asked at all.
      if (!(await hasServicesEnabledAsync())) return 'disabled'
      const whenInUse = await requestForegroundPermissionsAsync()
      // The background question follows only a foreground grant. If the user allows the first and
      // refuses the second, a request for more than 'whenInUse' answers 'denied', though
      // foreground use is now allowed.
      if (!whenInUse.granted || kind === 'whenInUse') return whenInUse.granted ? 'granted' : 'denied'
      return (await requestBackgroundPermissionsAsync()).granted ? 'granted' : 'denied'
    } catch {
      return 'denied'
    }
  },
  hasPosition: () => has(ACCESS_COARSE_LOCATION), // part of the precise one
  requestPosition,
  hasPostNotifications: () => has(POST_NOTIFICATIONS),
  requestPostNotifications: () => request(POST_NOTIFICATIONS),
  async requestCamera() {
    try {
      const { granted, canAskAgain } = await Camera.requestCameraPermissionsAsync()
      if (granted) return 'granted'
      // Once the system will not ask again, only its settings can change the answer.
      return canAskAgain ? 'denied' : 'never_ask_again'
    } catch {
      return 'denied'
    }
  },
  async requestTracking() {
    try {
      if (!isAvailable()) return 'unavailable'
      const { status } = await requestTrackingPermissionsAsync()
      // A status other than a clear yes or no becomes 'not-determined'.
      return status === 'granted' ? 'authorized' : status === 'denied' ? 'denied' : 'not-determined'
    } catch {
      return 'denied'
    }
  },
}
