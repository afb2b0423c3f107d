import type { Bookmark } from '@/contract/account'
import type { AlertFilters, AlertParameters, EventType } from '@/contract/alerts'
import type { FilterSet } from '@/contract/filterSets'
import type { FleetAircraft } from '@/contract/fleet'
import type { StoredAlert } from './alertTexts'

/** What the server remembers; the whole record is one JSON file. */
export interface Remembered {
  accounts: Account[]
  messages: ContactMessage[]
  /** Last number given out; tokens and ids of all kinds count on from it. */
  lastId: number
}

export interface Account {
  uuid: string
  email: string
  name: string
  /** Missing for accounts that only sign in through a provider. */
  passwordHash?: string
  designator: 'iata' | 'icao'
  locale: string
  /** "2021-03-04" */
  memberSince: string
  tokens: string[]
  /** Credential of a station owner. */
  ownerToken?: string
  /** Receivers that the user hosts; a new one has neither state nor rank yet. */
  stations: { serial: string; isNew?: true }[]
  /** Without the names that the answer adds. */
  bookmarks: StoredBookmark[]
  presets: FilterSet[]
  fleet: FleetAircraft[]
  rules: AlertRule[]
  /** Id of the subscription to the emergency squawks of the whole world. */
  squawkAlerts?: string
  /** Received alerts, oldest first. */
  inbox: StoredAlert[]
  /** Alerts that reached no device, by day ("2025-01-06"). */
  missed: Record<string, number>
  /** Push tokens. */
  devices: string[]
}

interface ContactMessage {
  at: number
  fullName: string
  email: string
  subject: string
  message: string
  uuid?: string
}

export type StoredBookmark = Pick<Bookmark, 'id' | 'type' | 'label' | 'params'>

export interface AlertRule {
  id: string
  /** None: every event counts. */
  eventTypes: EventType[]
  filters: AlertFilters
  parameters: AlertParameters
  sendEmail: boolean
  singleUse: boolean
}
