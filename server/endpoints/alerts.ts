/*
 * Keeps the alert rules, the squawk alert and the inbox of an account. A body is first read into
 * typed fields, then split into filters and parameters and stored as a rule, and rules go back to
 * the app as tokens with a search row for their filters. Handlers change the account object in
 * place and then call save on the accounts, so a new handler that changes something has to do the
 * same. All but the last route get their account from accountRoute, while the last one finds it by
 * a token in the body.
 */
import type {
  AlertClass,
  AlertFilters,
  AlertParameters,
  EventType,
  NotificationModel,
  NotificationStats,
  NotificationToken,
  SquawkSubscription,
} from '@/contract/alerts'
import { tellAlert, withPicture } from '../accounts/alertTexts'
import type { AlertRule } from '../accounts/types'
import {
  flag,
  list,
  number,
  oneOf,
  optional,
  type Reader,
  record,
  text,
  wholeNumber,
  withDefault,
} from '../http/input'
import { notFound, plainText } from '../http/reply'
import { accountRoute, route } from '../http/route'
import type { Asked } from '../texts/asked'
import { say } from '../texts/language'
import { utcDay } from '../texts/utcTime'
import { notSignedIn } from './bearerRoute'
import { success } from './outcomes'
import { airlineRow, airportRow, typeRow } from './records/airportRow'
import { flightRow } from './records/flightRow'
import { registrationRow } from './records/registrationRow'

/**
 * Holds for new rules only; existing ones can still be changed when the limit is reached.
 */
const mostRules = 100
const shownDays = 7

/** The search row of each filter, so that the app can name it. */
const rowsOf: { [K in keyof AlertFilters]?: (value: string, asked: Asked) => object | undefined } = {
  registration(value, asked) {
    const aircraft = asked.world.aircraftOf(value)
    return aircraft && registrationRow(asked, aircraft)
  },
  airline(value, { world }) {
    const airline = world.airline(value)
    return airline && airlineRow(airline)
  },
  flightNumber(value, asked) {
    // There may be no current flight with this number. The rule then keeps its filter and merely
    // lacks the row for it.
    const flight = asked.world.currentFlight({ number: value }, asked.now)
    return flight && flightRow(asked, flight)
  },
  aircraftType(value, { world }) {
    const type = world.aircraftType(value)
    return type && typeRow(type)
  },
  originAirport: airportOf,
  destinationAirport: airportOf,
  airport: airportOf,
}

/**
 * Shared by the three airport filters above. The table can use it before this line because
 * function declarations are hoisted.
 */
function airportOf(value: string, { world }: Asked) {
  const airport = world.airport(value)
  return airport && airportRow(world, airport)
}

function tokenOf(rule: AlertRule, asked: Asked): NotificationToken {
  // Filters without an entry in the table, such as aircraftClass, and values that the world
  // doesn't know add no row. If none is left, notificationData is undefined rather than an empty
  // object.
  const rows = Object.entries(rule.filters).flatMap(([key, value]) => {
    const row = rowsOf[key as keyof AlertFilters]?.(value, asked)
    return row ? [[key, row]] : []
  })
  // Filters and parameters are laid flat beside the event types, the same form in which the app
  // sends them when saving. The two flags go out as 1 or 0.
  return {
    tokenId: rule.id,
    notificationSettings: { eventTypes: rule.eventTypes, ...rule.filters, ...rule.parameters },
    notificationData: rows.length > 0 ? Object.fromEntries(rows) : undefined,
    alsoSendEmail: rule.sendEmail ? 1 : 0,
    singleUse: rule.singleUse ? 1 : 0,
  }
}

/**
 * Serves twice: to read the body and, by its keys, to pick the filters out of it. The satisfies
 * clause makes the compiler complain when a filter of the contract has no reader here.
 */
const filterReaders = {
  registration: optional(text),
  airline: optional(text),
  flightNumber: optional(text),
  aircraftType: optional(text),
  aircraftClass: optional(
    oneOf<AlertClass>('BUSINESS', 'MILITARY', 'CARGO', 'GENERAL_AVIATION', 'AIRLINE', 'OTHER'),
  ),
  originAirport: optional(text),
  destinationAirport: optional(text),
  airport: optional(text),
} satisfies Record<keyof AlertFilters, Reader<unknown>>

/**
 * Its keys likewise decide which fields of the body are stored as parameters.
 */
const parameterReaders = {
  squawkCodes: optional(list(wholeNumber)),
  minutesToDestination: optional(number),
  distanceToDestination: optional(number),
  latitude1: optional(number),
  longitude1: optional(number),
  latitude2: optional(number),
  longitude2: optional(number),
} satisfies Record<keyof AlertParameters, Reader<unknown>>

const eventType = oneOf<EventType>(
  'TAKEOFF',
  'DIVERTED',
  'LANDING',
  'LANDED',
  'FIR_CHANGED',
  'SQUAWK_CHANGED',
  'DEPARTURE_TIME_CHANGE',
  'ARRIVAL_TIME_CHANGE',
  'UPDATED',
)

/**
 * The id is optional because a new rule has none yet. Filters and parameters arrive on one level
 * with the other fields and are separated only when the rule is saved.
 */
const ruleReader = record({
  id: optional(text),
  eventTypes: list(eventType),
  sendEmail: flag,
  singleUse: flag,
  ...filterReaders,
  ...parameterReaders,
} satisfies Partial<Record<keyof NotificationModel, Reader<unknown>>>)

/** Only the fields that were filled in. */
const filled = (rule: Record<string, unknown>, keys: object) =>
  Object.fromEntries(
    Object.keys(keys).flatMap(key => (rule[key] || rule[key] === 0 ? [[key, rule[key]]] : [])),
  )

const squawkAlert = (tokenId: string): SquawkSubscription => ({ tokenId, active: true })

export const alertRoutes = [
  accountRoute({
    method: 'GET',
    host: 'site',
    path: '/notifications/received',
    // The inbox holds alerts without their final text, which is made on reading. After a change of
    // language, older alerts therefore appear in the new one too.
    answer: ({ account, language, settings, world }) =>
      account.inbox.map(alert => ({ data: withPicture(tellAlert(world, alert, language), settings) })),
  }),
  accountRoute({
    method: 'GET',
    host: 'site',
    path: '/notifications/stats',
    answer({ account, now }): NotificationStats {
      const since = utcDay(now - shownDays * 86_400_000)
      // The comparison leaves out the day of since itself. On the 10th since is the 3rd, so the
      // 4th to the 10th count, which makes 7 days with today. The keys must sort by date for this
      // to work.
      const counts = Object.entries(account.missed).map(([day, count]) => (day > since ? count : 0))
      return { missed: counts.reduce((sum, count) => sum + count, 0), days: shownDays }
    },
  }),
  accountRoute({
    method: 'GET',
    host: 'site',
    path: '/notifications/created',
    answer: request => request.account.rules.map(rule => tokenOf(rule, request)),
  }),
  accountRoute({
    method: 'POST',
    host: 'site',
    path: '/notifications/save',
    body: ruleReader,
    answer(request) {
      const { account, accounts, body } = request
      // Empty texts count as not filled in, so a body with nothing but blank filters is refused
      // below. A zero is kept, which matters for parameters such as a latitude of 0.
      const filters = filled(body, filterReaders)
      if (Object.keys(filters).length === 0)
        return plainText('Please choose at least one filter for the alert.', 400)
      // Gives -1 both for a body without an id and for an id that this account doesn't have.
      // Either way the rule is treated as new.
      const known = account.rules.findIndex(({ id }) => id === body.id)
      if (known < 0 && account.rules.length >= mostRules)
        return plainText(say(request.language, 'maxAlertsReached'), 400)
      const { eventTypes, sendEmail, singleUse } = body
      // A new rule gets a fresh id even if the body brought an unknown one. The rule is built
      // anew, so fields left out of the body are gone from it and not kept from the old rule.
      const rule: AlertRule = {
        id: known < 0 ? `r-${accounts.nextId()}` : body.id!,
        eventTypes,
        filters,
        parameters: filled(body, parameterReaders),
        sendEmail,
        singleUse,
      }
      // Replaces a known rule in its place, so the order of the list stays. For a new one the
      // index is the length of the list, where there is nothing to remove, and the rule is
      // appended.
      account.rules.splice(known < 0 ? account.rules.length : known, 1, rule)
      accounts.save()
      return { userToken: tokenOf(rule, request) }
    },
  }),
  accountRoute({
    method: 'DELETE',
    host: 'site',
    path: '/notifications/remove/:id',
    answer({ account, accounts, path }) {
      const { rules, squawkAlerts } = account
      // One path removes both kinds of alert, so the id is compared with the squawk alert first
      // and then with the rules. An id that matches neither leaves before anything is saved.
      if (squawkAlerts === path.id) account.squawkAlerts = undefined
      else if (rules.some(({ id }) => id === path.id))
        account.rules = rules.filter(({ id }) => id !== path.id)
      else return notFound()
      accounts.save()
      return success
    },
  }),
  accountRoute({
    method: 'GET',
    host: 'site',
    path: '/notifications/created-squawk-alerts',
    // An empty object tells the app that no squawk alert is set.
    answer: ({ account }) => (account.squawkAlerts ? squawkAlert(account.squawkAlerts) : {}),
  }),
  accountRoute({
    method: 'POST',
    host: 'site',
    path: '/notifications/save-squawk-alerts',
    answer({ account, accounts }) {
      // Keeps an existing id, so saving twice gives the same token. The next id is only drawn if
      // there was none.
      account.squawkAlerts ??= `sq-${accounts.nextId()}`
      accounts.save()
      return { userToken: squawkAlert(account.squawkAlerts) }
    },
  }),
  route({
    method: 'DELETE',
    host: 'site',
    path: '/notifications',
    body: record({ token: withDefault(text, '') }),
    answer({ accounts, body }) {
      const account = accounts.byToken(body.token)
      if (!account) return notSignedIn()
      // Clears the received alerts only; the rules, the squawk alert and the counts of missed ones
      // stay.
      account.inbox = []
      accounts.save()
      return success
    },
  }),
]
