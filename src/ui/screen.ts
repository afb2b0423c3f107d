import { device } from '@/platform/device'

export const isIOS = device.os === 'ios'
export const isIphoneNotch = isIOS && device.hasNotch
/** The height of the home indicator's area: 0 without one, false on Android. */
export const isIOSHomeBar = isIOS && device.initialInsets?.bottom
/** Older systems stumble over animated route changes. */
export const iOSPreventRouteAnimation = isIOS && device.osVersion < 13.2

interface Dimensions {
  width: number
  height: number
  /** Physical pixels for one point. */
  scale: number
}

// Without width and height until the app has stored its window.
let dimensions = { scale: 0 } as Dimensions

export function setDimensions({ width, height, scale }: Omit<Dimensions, 'scale'> & { scale?: number }) {
  dimensions = { width, height, scale: scale || dimensions.scale }
}

export const getDimensions = () => dimensions

export function isLandscape() {
  const { width, height } = device.screen()
  return width >= height
}

export function isPortrait() {
  const { width, height } = device.screen()
  return width <= height
}

export const isTablet = () => device.isTablet

/** The width of the page column beside the map, 0 when pages cover the map. */
export function isModeSplitView(): number {
  if (!isTablet() && !isLandscape()) return 0
  if (dimensions.width < 650) return 0
  return dimensions.width < 800 ? dimensions.width / 2 : 400
}

/** The width that a page can use. */
export const getWindowWidth = () => isModeSplitView() || dimensions.width

export function widthPercentageToDP(percent: number | string): number {
  return device.roundToPixel((dimensions.width * Number(percent)) / 100)
}

export function heightPercentageToDP(percent: number | string): number {
  return device.roundToPixel((dimensions.height * Number(percent)) / 100)
}
