import { device } from '@/platform/device'
import { isIOS, isIOSHomeBar, isIphoneNotch } from '@/ui/screen'

/** What the main menu covers at the foot of the map. */
export const MENU_HEIGHT = 167 + (isIOSHomeBar || 0)

/** What a flight card covers there. */
export const CARD_HEIGHT = 180

/** What the folded fleet panel covers above it. */
export const FLEET_BAR = isIphoneNotch ? 79 : 60

/** The banner with the logo, which takes the place of the menu: below a notch. */
export const BANNER = { height: 60, padding: isIOS ? (device.initialInsets?.top ?? 0) : 0 }
