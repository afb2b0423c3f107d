import type { RefObject } from 'react'
import { firebaseRemoteConfigGetValue } from '@/api/remoteConfig/remoteConfig'
import { serverSettings } from '@/api/settings'
import { t } from '@/i18n/i18n'
import { share } from '@/platform/share'
import { getState } from '@/store/access'
import { mmpBuildReferralLink } from './analytics/attribution'

export interface ShareOption {
  fn?: string // flight number; without it an aircraft is shared
  title: string
}

function linkTo(path: string) {
  const link = `${serverSettings.webApi}/${path}`
  const { uuid } = getState().user
  const viaReferral = firebaseRemoteConfigGetValue('use_referral_links', 'bool') && uuid
  return (viaReferral && mmpBuildReferralLink(uuid, link)) || link
}

/**
 * Opens the share sheet with a picture of the view and a link to the flight or aircraft. Answers whether the link
 * was copied, for want of a sheet.
 */
export async function dynamicShare(view: RefObject<unknown>, { fn, title }: ShareOption) {
  const kind = fn ? 'flight' : 'aircraft'
  const link = linkTo(`${fn ? 'flight' : 'registration'}/${title}`)
  try {
    const picture = await share.captureView(view, {
      format: 'png',
      fileName: `tovren-snapshot-${kind}-${title}-`,
    })
    return await share.open({
      title: 'Tovren Flight Tracking',
      url: picture,
      subject: t(fn ? 'shareFlightSubject' : 'shareAircraftSubject', { title }),
      message: t(fn ? 'shareFlightMessage' : 'shareAircraftMessage', { title, link }),
    })
  } catch {
    // No picture, or the user closed the sheet: nothing was shared and nothing needs saying.
    return false
  }
}
