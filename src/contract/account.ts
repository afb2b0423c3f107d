import type { FilterSet } from './filterSets'
import type { AirlineKeys, FlightRow } from './flightRow'
import type { Done } from './outcomes'
import type { CountryCode, Position } from './values'

/** A receiver that the user hosts. */
export interface OwnStation {
  sn: string // serial
  country: string
  country_code?: CountryCode
  city?: string
  status: 'Online' | 'Offline' | 'not_defined'
  rank?: number
  lat?: number
  lng?: number
  max_distance?: number // nautical miles
  avg_distance?: number // nautical miles
}

/** A view of the map. */
export interface MapView {
  center: Position
  zoom: number
}

/** What a bookmark says of its thing besides its code. */
export interface BookmarkDetails extends AirlineKeys, Pick<FlightRow, 'acr' | 'act' | 'acd' | 'csalic'> {
  icao?: string // airport
  iata?: string
  name?: string
  fullName?: string
  city?: string
  country_code?: CountryCode
  ContactCity?: string // station
  ContactCountry?: string
  country?: string
  countryCode?: CountryCode
}

export interface Bookmark extends BookmarkDetails {
  id: number
  type: 'registration' | 'airport' | 'airline' | 'station' | 'map'
  params: string | { sn: string } | MapView // code of the thing; older bookmarks of stations hold a record
  label: string
}

/** All that the server keeps of a user. */
export interface AccountAnswer {
  token: string
  uuid: string
  email: string
  name: string
  designator: 'iata' | 'icao'
  locale: string
  member_since: string // "2021-03-04"
  feeder: boolean // hosts a receiver
  fleet: string // registrations, joined by commas
  qz_token?: string // station owners only
  stations?: OwnStation[]
  bookmarks?: Record<string, Bookmark> // by id
  filtersets: { sets: FilterSet[] }
}

export interface SignInAnswer extends AccountAnswer, Done {
  new_account?: true // it was made by this very sign-in
}
