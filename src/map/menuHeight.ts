import { isIOSHomeBar } from '@/ui/screen'

/** What the main menu covers at the foot of the map. */
export const MENU_HEIGHT = 167 + (isIOSHomeBar || 0)
