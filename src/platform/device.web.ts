import { describeLocale } from './base/locale'
import type { Device, Insets } from './capabilities'
import { setup } from './web/setup'

// The page poses as a phone or a tablet, and stays what it was when it loaded.
const os = setup.os === 'ios' ? 'ios' : 'android'
const noInsets: Insets = { top: 0, right: 0, bottom: 0, left: 0 }

// Browsers lay out the page before they tell its size: asked while the app draws, that would happen over and over.
const measure = () => ({ width: window.innerWidth, height: window.innerHeight })
let size = measure()
window.addEventListener('resize', () => (size = measure()), { capture: true }) // ahead of all others

const scale = () => window.devicePixelRatio || 1

export const device: Device = {
  os,
  apiLevel: os === 'ios' ? 0 : (setup.apiLevel ?? 34),
  osVersion: setup.osVersion ?? (os === 'ios' ? 17 : 14),
  isTablet: setup.tablet ?? Math.min(size.width, size.height) >= 600,
  hasNotch: os === 'ios' && (setup.notch ?? false),
  initialInsets: setup.insets ?? noInsets,
  buildNumber: process.env.EXPO_PUBLIC_BUILD_NUMBER || '1',
  ...describeLocale(setup.locale ?? navigator.language ?? 'en-US', setup.country),
  window: () => ({ ...size, scale: scale() }),
  screen: () => size,
  onWindowChange(listener) {
    const heard = () => listener()
    window.addEventListener('resize', heard)
    return () => window.removeEventListener('resize', heard)
  },
  roundToPixel: points => Math.round(points * scale()) / scale(),
}
