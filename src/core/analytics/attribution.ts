/*
 * Passes events to the attribution service, and builds and reads the referral links that carry a
 * landing address. The service and the id it was started for are shared module state: until mmp
 * has been called with an id, events are dropped and mmpAppWillOpenUrl does nothing. Building and
 * parsing a link work without a started service.
 */
import { serverSettings } from '@/api/settings'
import { attribution } from '@/platform/attribution'
import { type AnalyticsEvent, attributionEvents } from './attributionEvents'
import { serviceKeys } from './serviceKeys'

export const MMP_BRANDED_DOMAIN = serverSettings.linkDomain

let service: typeof attribution | undefined
let startedFor: string | undefined

/** Starts the service for an installation or account, and again for each new one. */
export function mmp(uuid?: string | false) {
  if (!uuid) return
  if (!service || startedFor !== uuid) {
    attribution.create({
      appToken: serviceKeys.attribution,
      environment: 'production',
      externalDeviceId: uuid,
      costData: true,
      deferredLinkMatching: true,
      socialAppId: serviceKeys.attributionSocialApp,
      onDeferredDeeplink() {},
    })
    service = attribution
    startedFor = uuid
  }
  return service
}

/** Sends the events that the attribution account knows; others never leave the app. */
export function mmpLogEvent(name: AnalyticsEvent, params: Record<string, unknown> = {}) {
  if (!(name in attributionEvents)) return
  // The parameters go out as pairs of text: { count: 3 } becomes [["count", "3"]].
  service?.trackEvent(
    attributionEvents[name as keyof typeof attributionEvents],
    Object.entries(params).map(([key, value]) => [key, String(value)]),
  )
}

export function mmpAppWillOpenUrl(url: string) {
  // Undefined means that the service has not started, unlike the empty record of a link without an
  // address.
  if (!service) return
  service.appWillOpenUrl(url)
  return mmpParseReferralUrl(url)
}

const isReferral = (url: unknown): url is string =>
  typeof url === 'string' && (/^(plovra|tovren):/.test(url) || url.includes(MMP_BRANDED_DOMAIN))

/** Reads the landing address out of a referral link; any fault in the link gives an empty record. */
export function mmpParseReferralUrl(url: unknown): { redirect_url?: string } {
  if (!isReferral(url)) return {}
  try {
    // decodeURI leaves %26 and %3D as they are, so an address with its own & and = survives both
    // splits: adj_fallback=p%3Fx%3D1%26y%3D2 is still one pair, and only decodeURIComponent below
    // turns it into p?x=1&y=2.
    const query = decodeURI(url.split('?')[1] ?? '')
    const pairs = query.split('&').map(pair => pair.split('='))
    // One part without exactly one = rejects the whole query. A link without a query ends here
    // too, as its empty text splits into a single part with no value.
    if (/["\\]/.test(query) || pairs.some(pair => pair.length !== 2)) return {}
    const landing = pairs.findLast(([key]) => key === 'adj_fallback')?.[1]
    return landing ? { redirect_url: decodeURIComponent(landing) } : {}
  } catch {
    // Both decoding calls throw on a malformed escape.
    return {}
  }
}

export function mmpBuildReferralLink(uuid: string, landing = `${serverSettings.webApi}/`) {
  if (!uuid || !landing) return null
  const address = encodeURIComponent(landing)
  const query = [
    `adj_t=${serviceKeys.referralLink}`,
    `adj_fallback=${address}`,
    `adj_redirect_macos=${address}`,
    `adj_label=${uuid}`,
  ]
  return `https://${MMP_BRANDED_DOMAIN}/referral?${query.join('&')}`
}

export const mmpComponentWillUnmount = () => service?.componentWillUnmount()
