import { nativeBuildVersion } from 'expo-application'
import { DeviceType, deviceType, osVersion, platformApiLevel } from 'expo-device'
import { getLocales } from 'expo-localization'
import { Dimensions, PixelRatio, Platform } from 'react-native'
import { initialWindowMetrics } from 'react-native-safe-area-context'
import { guarded } from './base/guard'
import { describeLocale } from './base/locale'
import type { Device, Insets } from './capabilities'

const os = Platform.OS === 'ios' ? 'ios' : 'android'
const { width, height } = Dimensions.get('screen')
/** An iPhone that is more than twice as long as wide has a notch, and a bar in place of the home button. */
const hasBars = os === 'ios' && Math.max(width, height) > 2 * Math.min(width, height)
const usual: Insets | null = hasBars ? { top: 59, right: 0, bottom: 34, left: 0 } : null
// iOS tells of none when a background task has started the app, which may come to the front later.
const insets = initialWindowMetrics?.insets ?? usual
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
