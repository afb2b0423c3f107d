// An alert rule and a delivered alert, in the forms that the app holds.

export type AlertFilterKey =
  | 'registration'
  | 'airline'
  | 'flightNumber'
  | 'aircraftType'
  | 'aircraftClass'
  | 'originAirport'
  | 'destinationAirport'
  | 'airport'

export type AlertEventKey =
  | 'TAKEOFF'
  | 'DIVERTED'
  | 'LANDING'
  | 'LANDED'
  | 'FIR_CHANGED'
  | 'SQUAWK_CHANGED'
  | 'DEPARTURE_TIME_CHANGE'
  | 'ARRIVAL_TIME_CHANGE'
  | 'MINUTES_TO'
  | 'DISTANCE_TO'
  | 'ENTERS_BBOX'

export interface NotificationConfig {
  id: string | number
  filters: Partial<Record<AlertFilterKey, any>> // the picked record, or its code
  events: Record<AlertEventKey, { enabled: boolean; parameters: Record<string, any> }>
  sendEmail: boolean
  singleUse: boolean
}

// What saves a rule. No event types mean every event.
export interface NotificationModel extends Partial<Record<AlertFilterKey, string>> {
  id?: string | number
  eventTypes: AlertEventKey[]
  sendEmail: boolean
  singleUse: boolean
  squawkCodes?: number[]
  deviceId?: string
}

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
  [field: string]: any
}
