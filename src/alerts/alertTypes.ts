// An alert rule and a delivered alert, as the app holds them.

import type { AirportSearchRow } from '@/contract/airports'
import type { AlertMessage, AlertParameters, AlertFilters as Codes } from '@/contract/alerts'
import type { AircraftKeys, AirlineKeys } from '@/contract/flightRow'
import type { AlertEventKey } from './alertEvents'

type Airport = Partial<Pick<AirportSearchRow, 'icao' | 'iata' | 'name'>>

/** What each filter holds: the record that was picked, or only its code. */
export interface AlertFilters {
  registration?: string | Pick<AircraftKeys, 'acr'>
  airline?: string | AirlineKeys
  flightNumber?: string
  aircraftType?: string | Pick<AircraftKeys, 'act'>
  aircraftClass?: string
  originAirport?: string | Airport
  destinationAirport?: string | Airport
  airport?: string | Airport
}
export type AlertFilterKey = keyof Codes

/** A rule as the app holds and edits it. Without an enabled event it reports all of them. */
export interface NotificationConfig {
  id: string
  filters: AlertFilters
  events: Record<AlertEventKey, { enabled: boolean; parameters: AlertParameters }>
  sendEmail: boolean
  singleUse: boolean
}

/** A delivered alert. */
export interface ReceivedNotification extends Partial<AlertMessage> {
  new?: boolean // until the inbox is left
  seen?: boolean // false for a push that arrived while the app ran
}
