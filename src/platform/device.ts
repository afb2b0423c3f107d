import { nativeBuildVersion } from 'expo-application'
import { DeviceType, deviceType, osVersion, platformApiLevel } from 'expo-device'
import { getLocales } from 'expo-localization'
import { Dimensions, PixelRatio, Platform } from 'react-native'
import { initialWindowMetrics } from 'react-native-safe-area-context'
import { guarded } from './base/guard'
import { describeLocale } from './base/locale'
import type { Device } from './capabilities'

const os = Platform.OS === 'ios' ? 'ios' : 'android'
const insets = initialWindowMetrics?.insets ?? null
const language = getLocales()[0]

export const device: Device = {
  os,
  apiLevel: os === 'android' ? (platformApiLevel ?? 0) : 0,
  osVersion: Number.parseFloat(osVersion ?? '') || 0,
  isTablet: deviceType === DeviceType.TABLET,
  // On a phone that was started lying on its side the notch takes the sides.
  hasNotch: os === 'ios' && Math.max(insets?.top ?? 0, insets?.left ?? 0) >= 40,
  initialInsets: insets,
  buildNumber: nativeBuildVersion ?? '1',
  ...describeLocale(language?.languageTag ?? 'en-US', language?.languageRegionCode),
  window: () => Dimensions.get('window'),
  screen: () => Dimensions.get('screen'),
  onWindowChange(listener) {
    const subscription = Dimensions.addEventListener(
      'change',
      guarded(() => listener()),
    )
    return () => subscription.remove()
  },
  roundToPixel: PixelRatio.roundToNearestPixel,
}
