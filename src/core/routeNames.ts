import type { AirportListItem } from '@/api/reference/airports'
import type { RadioStation } from '@/contract/stations'
import type { Region } from '@/platform/map/types'
import type { PickedAirport, RouteSearch } from './searchHistory'
import type { MapMode, StationMapTarget } from './settingsSlice'

/** Airports by the first letter of their country's name, then by country code; both in the order of the names. */
export type GroupedAirports = Map<string, Map<string, AirportListItem[]>>

/** Every page and the params it is opened with. The pages themselves stand in the app's page table. */
export type RouteParams = {
  Empty: undefined

  LoginPage: undefined
  RegisterPage: undefined
  RecoverPasswordPage: { email?: string }
  Replay: { id: string | number } // flight id
  NotificationsSplashScreen: undefined
  PlaygroundPage: undefined
  AR: undefined
  TwitterPopup: undefined
  OnboardingWelcome: undefined
  OnboardingPermissions: undefined
  ScreenTest: undefined
  IconPreview: undefined

  Settings: undefined
  LanguageSettingsPage: undefined
  UnitsSettingsPage: undefined
  DesignatorCodeSettingsPage: undefined
  AppearanceSettingsPage: undefined
  ContactPage: undefined
  About: undefined
  Blog: undefined
  Account: undefined
  AlertsInboxPage: undefined
  ManageAlertsPage: undefined
  CreateAlertPage: undefined
  EditAlertPage: { alertId: string | number }
  AircraftPage: { registration: string; fid?: number | string }
  AircraftActivityPage: { registration: string }
  NewFlightPage: FlightPageParams
  FlightHistoryPage: { flightNumber: string }
  NewAirlinePage: { icao: string; name?: string }
  AirlineFleetPage: { icao: string }
  AirlineFlightsPage: { icao: string }
  AirportPage: { query: string }
  AirportFlightsPage: { icao: string; code?: string; tab?: 'departures' | 'arrivals' }
  SearchResults: undefined
  SearchByRoute: undefined
  SearchByRouteDeparture: undefined
  SearchByRouteArrival: { departure: PickedAirport }
  SearchByRouteDate: { departure?: PickedAirport; arrival?: PickedAirport } & RouteSearch
  SearchByRouteFlights: { departure: PickedAirport; arrival: PickedAirport; date: number } // seconds
  SearchByAirport: { filter?: string; selectedCountry?: string } | undefined
  SearchByAirportCountry: { selectedCountry: string; groupedAirports: GroupedAirports }
  SearchByAirline: { filter?: string } | undefined
  FleetManager: undefined
  Search: undefined

  Weather: undefined
  Bookmarks: { mapRegion?: Region; hasNewMapBookmark?: boolean } | undefined
  Filters: undefined
  FlightFeed: { mapFeedLocation?: Region } | undefined
  VHF: undefined
  VHFCountryStations: { country: string; countryOrg?: string; stations: RadioStation[] }
  InAppReviewModal: undefined
  StationPage: undefined
  StationStatsPageOld: undefined
  StationStatsPage: { title?: string; stationInfo: StationMapTarget }
  MostTracked: undefined
  FollowedFlights: undefined
}

/** A search that found no live flight hands its query over instead of a flight number. */
export interface FlightPageParams {
  flightNumber?: string
  fid?: number | string
  key?: 'fnia' | 'acr'
  type?: string
  query?: string
  fnia?: string
  acr?: string
}

export type RouteName = keyof RouteParams

/** What the page stack hands to the page of a route. */
export interface PageProps<Name extends RouteName> {
  route: { key: string; name: Name; params: RouteParams[Name] }
}

/** The map screen stands outside the page stack and is told what to show. */
export type MapParams = {
  location?: [latitude: number, longitude: number, zoom: number]
  type?: string // flight, airport, aircraft or airline
  id?: string | number
  filter?: boolean
  fleet?: boolean
  key?: 'Map' | 'fleet-tracker' | 'Station' | null
  initialRoute?: RouteName
  // Written by the map screen itself.
  current?: MapMode | 'station'
  menuHide?: boolean
  ff?: boolean
}
