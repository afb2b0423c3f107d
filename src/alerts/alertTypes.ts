// An alert rule and a delivered alert, as the servers send them and as the app holds them.
import type { AlertEventKey } from './alertEvents'

export type { AlertEventKey }

interface PickedAirport {
  icao?: string
  iata?: string
  name?: string
}
/** What each filter holds: the record that was picked, or only its code. */
export interface AlertFilters {
  registration?: string | { acr?: string }
  airline?: string | { alic?: string; alia?: string; alna?: string }
  flightNumber?: string
  aircraftType?: string | { act?: string }
  aircraftClass?: string
  originAirport?: string | PickedAirport
  destinationAirport?: string | PickedAirport
  airport?: string | PickedAirport
}
export type AlertFilterKey = keyof AlertFilters

export interface EventParameters {
  squawkCodes?: number[]
  minutesToDestination?: number
  distanceToDestination?: number // nautical miles
  latitude1?: number
  longitude1?: number
  latitude2?: number
  longitude2?: number
}

/** The three events of a flight's position have one name on the servers. */
export type ServerEventType = Exclude<AlertEventKey, 'MINUTES_TO' | 'DISTANCE_TO' | 'ENTERS_BBOX'> | 'UPDATED'

/** A rule as the servers send it. */
export interface NotificationToken {
  tokenId: string
  notificationSettings: Partial<Record<AlertFilterKey, string>> & EventParameters & { eventTypes?: string[] }
  /** The full records of the filters' codes, as far as the servers know them. */
  notificationData?: Partial<Record<AlertFilterKey, object>> | null
  alsoSendEmail?: boolean | number
  singleUse?: boolean | number
}

/** A rule as the app holds and edits it. Without an enabled event it reports all of them. */
export interface NotificationConfig {
  id: string
  filters: AlertFilters
  events: Record<AlertEventKey, { enabled: boolean; parameters: EventParameters }>
  sendEmail: boolean
  singleUse: boolean
}

/** What saves a rule; a new one has no id. */
export interface NotificationModel extends Partial<Record<AlertFilterKey, string>>, EventParameters {
  id?: string
  eventTypes: ServerEventType[]
  sendEmail: boolean
  singleUse: boolean
}

/** The data of a push message: the values are texts. */
export interface ReceivedNotification {
  msgId?: string
  title?: string
  body?: string
  event_type?: string
  event_target?: 'FLIGHT_NUMBER' | 'REGISTRATION'
  event_timestamp?: string
  alic?: string
  cs?: string
  fnic?: string
  fnia?: string
  acr?: string
  fid?: string
  minutes_to_destination?: string
  distance_to_destination?: string
  image?: string
  click_url?: string
  airport?: string
  new?: boolean // until the inbox is left
  seen?: boolean // false for a push that arrived while the app ran
}
