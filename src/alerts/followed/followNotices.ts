/*
 * Connects followed flights to the ongoing notices of the platform. It hands over a loader for
 * newer flight records, and with each launch or change the settings and texts in force at that
 * moment. Launching and cancelling keep a set of uuids in step, which cancelNotificationsExcept
 * compares with the flights still followed. On iOS launching, cancelling and updating do nothing.
 */
import type { FollowedInfo } from '@/alerts/followedFlightsSlice'
import { getAffectiveLocale } from '@/i18n/locale'
import type { NoticeSettings } from '@/platform/capabilities'
import { followNotice } from '@/platform/followNotice'
import { getState } from '@/store/access'
import { isIOS } from '@/ui/screen'
import { loadFlightInfo } from './flightInfo'
import { getI18nObject, pastTexts } from './noticeTexts'

// The ongoing notices of followed flights. Only Android has them.

followNotice.configure({
  async load(info: FollowedInfo, locale, token) {
    const { fid, fnia, cs, fnic } = info
    // Chained with ||, so an empty fnia gives way to cs, and an empty cs to fnic.
    const newer = await loadFlightInfo({ fid, flightNumber: fnia || cs || fnic, info }, token, locale)
    return newer.fid ? newer : null // an answer without a flight is no news
  },
})

type AccountSettings = Partial<Pick<NoticeSettings, 'designator' | 'locale' | 'token'>>

function noticeSettings(given: AccountSettings = {}): NoticeSettings {
  const { settings, user } = getState()
  // The store fills in only what the caller left undefined.
  const { designator = settings.units.designator, locale = settings.locale, token = user.data.token } = given
  const texts = getI18nObject()
  return { designator, locale: getAffectiveLocale(locale), token, texts, keyMap: pastTexts }
}

const shown = new Set<string>()

export function launchFollowedFlightNotification(uuid: string, info: FollowedInfo) {
  if (isIOS) return
  shown.add(uuid)
  followNotice.launchNotification(uuid, info, noticeSettings())
}

export function cancelFollowedFlightNotification(uuid: string) {
  if (isIOS) return
  shown.delete(uuid)
  followNotice.stopNotification(uuid)
}

/** A flight that another one has replaced leaves no notice behind. */
export function cancelNotificationsExcept(followed: string[]) {
  // Cancelling deletes from the set while it is iterated, which a Set allows without skipping
  // entries.
  for (const uuid of shown) if (!followed.includes(uuid)) cancelFollowedFlightNotification(uuid)
}

export function updateFollowedFlightSettings(changed: AccountSettings) {
  if (!isIOS) followNotice.updateSettings(noticeSettings(changed))
}
