/*
 * Passes events and user traits to the product analytics service. The service sits in a module
 * variable that amplitude fills once; until then the other functions send nothing. The tracking
 * choice is applied at the start from the stored settings, and again with each update of the
 * user's properties.
 */
import type { Settings } from '@/core/settingsSlice'
import type { UserState } from '@/core/userSlice'
import { productAnalytics } from '@/platform/productAnalytics'
import { getState } from '@/store/access'
import type { AnalyticsEvent } from './attributionEvents'
import { serviceKeys } from './serviceKeys'

let service: typeof productAnalytics | undefined

/** Starts the service for the installation; it keeps its first user id for the life of the process. */
export function amplitude(uuid?: string | false) {
  if (uuid && !service) {
    service = productAnalytics
    service.init(serviceKeys.productAnalytics, uuid)
    // This has to follow the assignment above, because amplitudeOptOut does nothing while the
    // service is unset.
    amplitudeOptOut(getState().settings.onboardingPermissions)
  }
  return service
}

/** Only users who allowed tracking are followed, signed in or not. */
export const amplitudeOptOut = (permissions: Settings['onboardingPermissions']) =>
  service?.setOptOut(!permissions.includes('tracking'))

export function amplitudeUserProperties(user?: UserState, settings?: Settings) {
  // False stands for missing input; undefined comes back both before the start and after a
  // finished update.
  if (!user || !settings) return false
  if (!service) return

  const { data, uuid } = user
  // Only the presence of a token is sent, as "true" or "false".
  const properties: Record<string, string> = { isLogged: JSON.stringify(Boolean(data.token)) }
  if (uuid) properties.userId = uuid
  // Undefined fields are left out, but false is sent. JSON keeps the quotes of text, so the locale
  // en travels as "en" with its quotes, here and in the group below.
  for (const field of ['isDebug', 'locale', 'member_since', 'feeder'] as const)
    if (data[field] !== undefined) properties[field] = JSON.stringify(data[field])
  service.identify(properties)

  if (data.locale) service.setGroup('locale', JSON.stringify(data.locale))
  if (settings.installReasons.length) service.setGroup('install_reasons', settings.installReasons)
  amplitudeOptOut(settings.onboardingPermissions)
}

export const amplitudeLogEvent = (name: AnalyticsEvent, properties?: Record<string, unknown>) =>
  service?.track(name, properties)

export const amplitudeComponentWillUnmount = async () => service?.flush()
