/*
 * Translates a rule between the form the server uses and the one the app edits. Parsing gives
 * every event its own entry with its own parameters; saving merges them back into one flat object
 * with a list of event types. Both directions walk the same lists of filter and event keys. The
 * difficult part is the position, whose three events share one name on the server.
 */
import type { AlertParameters, NotificationModel, NotificationToken, PositionEvent } from '@/contract/alerts'
import { type AlertEventKey, EVENTS } from './alertEvents'
import { FILTERS, filterCode, filterKeys } from './alertFilters'
import type { AlertFilters, NotificationConfig } from './alertTypes'

/** As many rules as an account can hold. */
export const maxRules = 100

/**
 * The order of EVENTS decides the order of the saved event types, whatever order the user chose
 * them in.
 */
const eventKeys = Object.keys(EVENTS) as AlertEventKey[]

/**
 * The events that are saved as "UPDATED". One that is missing here would be saved under its own
 * name.
 */
const isPositionEvent = (key: AlertEventKey): key is PositionEvent =>
  key === 'MINUTES_TO' || key === 'DISTANCE_TO' || key === 'ENTERS_BBOX'

/** A rule of the servers as the app holds it. */
export function parseNotificationConfig(token: NotificationToken): NotificationConfig {
  const { tokenId, notificationSettings, notificationData, alsoSendEmail, singleUse } = token
  // Without a list no event is enabled, which the app takes as a rule that reports all of them.
  const { eventTypes = [] } = notificationSettings

  // A filter without a code is left out. The record replaces the code only for filters that name a
  // `code` field in FILTERS; otherwise the plain text stays.
  const filters = filterKeys.flatMap(key => {
    const code = notificationSettings[key]
    if (!code) return []
    const record = FILTERS[key].code && notificationData?.[key]
    return [[key, record || code]]
  })
  // With "UPDATED" and `minutesToDestination` 30, MINUTES_TO is enabled with that value, while
  // DISTANCE_TO and ENTERS_BBOX find no value of their own and stay off.
  const events = eventKeys.map(key => {
    const { parameters } = EVENTS[key]
    const values = Object.fromEntries(parameters.map(name => [name, notificationSettings[name]]))
    // The servers call all events of the position "UPDATED": their values tell them apart.
    const enabled = isPositionEvent(key)
      ? eventTypes.includes(key) || (eventTypes.includes('UPDATED') && Object.values(values).some(Boolean))
      : eventTypes.includes(key)
    return [key, { enabled, parameters: enabled ? values : {} }]
  })
  return {
    id: tokenId,
    filters: Object.fromEntries(filters) as AlertFilters,
    events: Object.fromEntries(events) as NotificationConfig['events'],
    sendEmail: !!alsoSendEmail,
    singleUse: !!singleUse,
  }
}

/** What saves a rule as it was edited. */
export function toNotificationModel(
  rule: Omit<NotificationConfig, 'id'> & { id?: NotificationConfig['id'] },
): NotificationModel {
  const { id, filters, events, sendEmail, singleUse } = rule
  const enabled = eventKeys.filter(key => events[key].enabled)
  const eventTypes = enabled.map(key => (isPositionEvent(key) ? 'UPDATED' : key))
  const codes = filterKeys.flatMap(key => {
    const code = filterCode(filters, key)
    return code ? [[key, code]] : []
  })
  // Minutes and distance together give "UPDATED" twice, and the Set leaves one. The id is
  // undefined for a rule that has not been saved yet.
  const model: NotificationModel = { id, eventTypes: [...new Set(eventTypes)], sendEmail, singleUse }
  // Only the parameters of enabled events are merged in. A disabled event may still hold old ones,
  // as it does after "all events" was chosen, and those must not be sent.
  return {
    ...model,
    ...Object.fromEntries(codes),
    ...Object.assign({} as AlertParameters, ...enabled.map(key => events[key].parameters)),
  }
}
