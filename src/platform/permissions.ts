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

const { ACCESS_FINE_LOCATION, POST_NOTIFICATIONS } = PermissionsAndroid.PERMISSIONS

const has = (permission: Permission) => PermissionsAndroid.check(permission).catch(() => false)
const request = (permission: Permission) =>
  PermissionsAndroid.request(permission).catch((): PermissionAnswer => 'denied')

export const permissions: Permissions = {
  async requestLocation(kind) {
    try {
      if (!(await hasServicesEnabledAsync())) return 'disabled'
      const whenInUse = await requestForegroundPermissionsAsync()
      if (!whenInUse.granted || kind === 'whenInUse') return whenInUse.granted ? 'granted' : 'denied'
      return (await requestBackgroundPermissionsAsync()).granted ? 'granted' : 'denied'
    } catch {
      return 'denied'
    }
  },
  hasFineLocation: () => has(ACCESS_FINE_LOCATION),
  requestFineLocation: () => request(ACCESS_FINE_LOCATION),
  hasPostNotifications: () => has(POST_NOTIFICATIONS),
  requestPostNotifications: () => request(POST_NOTIFICATIONS),
  async requestCamera() {
    try {
      const { granted, canAskAgain } = await Camera.requestCameraPermissionsAsync()
      if (granted) return 'granted'
      return canAskAgain ? 'denied' : 'never_ask_again'
    } catch {
      return 'denied'
    }
  },
  async requestTracking() {
    try {
      if (!isAvailable()) return 'unavailable'
      const { status } = await requestTrackingPermissionsAsync()
      return status === 'granted' ? 'authorized' : status === 'denied' ? 'denied' : 'not-determined'
    } catch {
      return 'denied'
    }
  },
}
