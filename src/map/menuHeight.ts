import { isIOSHomeBar, isIphoneNotch } from '@/ui/screen'

/** What the main menu covers at the foot of the map. */
export const MENU_HEIGHT = 167 + (isIOSHomeBar || 0)

/** What the folded fleet panel covers above it. */
export const FLEET_BAR = isIphoneNotch ? 79 : 60
