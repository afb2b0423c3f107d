import { listeners } from '@/platform/base/listeners'

/** Browsers open links as new pages; while this one runs, only a test opens any in it. */
export const openedLinks = listeners<{ url: string }>()
export const openedDynamicLinks = listeners<{ url: string }>()
