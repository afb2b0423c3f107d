import { type ComponentType, lazy } from 'react'
import type { RouteName } from '@/core/routeNames'

interface PageEntry {
  key: RouteName
  component: ComponentType<any>
}

// Browsers fetch the code of a page when it is first opened.
const page = (load: () => Promise<ComponentType<any>>) => lazy(async () => ({ default: await load() }))

// Cover the whole window, also in split view.
export const fullScreenPages: PageEntry[] = [
  { key: 'LoginPage', component: page(() => import('@/account/LoginPage').then(file => file.LoginPage)) },
  {
    key: 'RegisterPage',
    component: page(() => import('@/account/RegisterPage').then(file => file.RegisterPage)),
  },
  {
    key: 'RecoverPasswordPage',
    component: page(() => import('@/account/RecoverPasswordPage').then(file => file.RecoverPasswordPage)),
  },
  { key: 'Replay', component: page(() => import('@/playback/Replay').then(file => file.Replay)) },
  {
    key: 'NotificationsSplashScreen',
    component: page(() =>
      import('@/alerts/NotificationsSplashScreen').then(file => file.NotificationsSplashScreen),
    ),
  },
  {
    key: 'PlaygroundPage',
    component: page(() => import('./developer/PlaygroundPage').then(file => file.PlaygroundPage)),
  },
  { key: 'AR', component: page(() => import('@/mapLayers/ARPage').then(file => file.ARPage)) },
  {
    key: 'TwitterPopup',
    component: page(() => import('@/account/TwitterCard').then(file => file.TwitterCard)),
  },
  { key: 'OnboardingWelcome', component: page(() => import('@/account/Welcome').then(file => file.Welcome)) },
  {
    key: 'OnboardingPermissions',
    component: page(() => import('@/account/OnboardingPermissions').then(file => file.OnboardingPermissions)),
  },
  {
    key: 'ScreenTest',
    component: page(() => import('./developer/ScreenTest').then(file => file.ScreenTest)),
  },
  {
    key: 'IconPreview',
    component: page(() => import('./developer/IconPreview').then(file => file.IconPreview)),
  },
]

// Stand beside the map in split view.
export const dualPages: PageEntry[] = [
  { key: 'Settings', component: page(() => import('@/account/Settings').then(file => file.Settings)) },
  {
    key: 'LanguageSettingsPage',
    component: page(() => import('@/account/LanguageSettingsPage').then(file => file.LanguageSettingsPage)),
  },
  {
    key: 'UnitsSettingsPage',
    component: page(() => import('@/account/UnitsSettingsPage').then(file => file.UnitsSettingsPage)),
  },
  {
    key: 'DesignatorCodeSettingsPage',
    component: page(() =>
      import('@/account/DesignatorCodeSettingsPage').then(file => file.DesignatorCodeSettingsPage),
    ),
  },
  {
    key: 'AppearanceSettingsPage',
    component: page(() =>
      import('@/account/AppearanceSettingsPage').then(file => file.AppearanceSettingsPage),
    ),
  },
  {
    key: 'ContactPage',
    component: page(() => import('@/account/ContactPage').then(file => file.ContactPage)),
  },
  { key: 'About', component: page(() => import('@/account/About').then(file => file.About)) },
  { key: 'Blog', component: page(() => import('@/account/Blog').then(file => file.Blog)) },
  { key: 'Account', component: page(() => import('@/account/Account').then(file => file.Account)) },
  {
    key: 'AlertsInboxPage',
    component: page(() => import('@/alerts/AlertsInboxPage').then(file => file.AlertsInboxPage)),
  },
  {
    key: 'ManageAlertsPage',
    component: page(() => import('@/alerts/ManageAlertsPage').then(file => file.ManageAlertsPage)),
  },
  {
    key: 'CreateAlertPage',
    component: page(() => import('@/alerts/CreateAlertPage').then(file => file.CreateAlertPage)),
  },
  {
    key: 'EditAlertPage',
    component: page(() => import('@/alerts/EditAlertPage').then(file => file.EditAlertPage)),
  },
  {
    key: 'AircraftPage',
    component: page(() => import('@/playback/AircraftPage').then(file => file.AircraftPage)),
  },
  {
    key: 'AircraftActivityPage',
    component: page(() => import('@/playback/AircraftActivityPage').then(file => file.AircraftActivityPage)),
  },
  {
    key: 'NewFlightPage',
    component: page(() => import('@/flight/FlightPage').then(file => file.FlightPage)),
  },
  {
    key: 'FlightHistoryPage',
    component: page(() => import('@/playback/FlightHistoryPage').then(file => file.FlightHistoryPage)),
  },
  {
    key: 'NewAirlinePage',
    component: page(() => import('@/airports/AirlinePage').then(file => file.AirlinePage)),
  },
  {
    key: 'AirlineFleetPage',
    component: page(() => import('@/airports/AirlineFleetPage').then(file => file.AirlineFleetPage)),
  },
  {
    key: 'AirlineFlightsPage',
    component: page(() => import('@/playback/AirlineFlightsPage').then(file => file.AirlineFlightsPage)),
  },
  {
    key: 'AirportPage',
    component: page(() => import('@/airports/AirportPage').then(file => file.AirportPage)),
  },
  {
    key: 'AirportFlightsPage',
    component: page(() => import('@/playback/AirportFlightsPage').then(file => file.AirportFlightsPage)),
  },
  {
    key: 'SearchResults',
    component: page(() => import('@/search/SearchResults').then(file => file.SearchResults)),
  },
  { key: 'SearchByRoute', component: page(() => import('@/search/ByRoute').then(file => file.ByRoute)) },
  {
    key: 'SearchByRouteDeparture',
    component: page(() => import('@/search/ByRouteDeparture').then(file => file.ByRouteDeparture)),
  },
  {
    key: 'SearchByRouteArrival',
    component: page(() => import('@/search/ByRouteArrival').then(file => file.ByRouteArrival)),
  },
  {
    key: 'SearchByRouteDate',
    component: page(() => import('@/search/ByRouteDate').then(file => file.ByRouteDate)),
  },
  {
    key: 'SearchByRouteFlights',
    component: page(() => import('@/search/ByRouteFlights').then(file => file.ByRouteFlights)),
  },
  {
    key: 'SearchByAirport',
    component: page(() => import('@/search/SearchByAirport').then(file => file.SearchByAirport)),
  },
  {
    key: 'SearchByAirportCountry',
    component: page(() =>
      import('@/search/SearchByAirportCountry').then(file => file.SearchByAirportCountry),
    ),
  },
  {
    key: 'SearchByAirline',
    component: page(() => import('@/search/SearchByAirline').then(file => file.SearchByAirline)),
  },
  {
    key: 'FleetManager',
    component: page(() => import('@/mapLayers/FleetManager').then(file => file.FleetManager)),
  },
  { key: 'Search', component: page(() => import('@/search/SearchStyled').then(file => file.SearchStyled)) },
]

// Panels that belong to the map; placed like dual pages.
export const mapPages: PageEntry[] = [
  { key: 'Weather', component: page(() => import('@/mapLayers/Weather').then(file => file.Weather)) },
  { key: 'Bookmarks', component: page(() => import('@/account/Bookmarks').then(file => file.Bookmarks)) },
  { key: 'Filters', component: page(() => import('@/filters/Filters').then(file => file.Filters)) },
  { key: 'FlightFeed', component: page(() => import('@/search/FlightFeed').then(file => file.FlightFeed)) },
  { key: 'VHF', component: page(() => import('@/stations/VHFCountries').then(file => file.VHFCountries)) },
  {
    key: 'VHFCountryStations',
    component: page(() => import('@/stations/VHFCountryStations').then(file => file.VHFCountryStations)),
  },
  {
    key: 'InAppReviewModal',
    component: page(() => import('@/account/InAppReviewPage').then(file => file.InAppReviewPage)),
  },
  {
    key: 'StationPage',
    component: page(() => import('@/stations/StationPage').then(file => file.StationPage)),
  },
  {
    key: 'StationStatsPageOld',
    component: page(() => import('@/stations/StationPage').then(file => file.StationPage)),
  },
  {
    key: 'StationStatsPage',
    component: page(() => import('@/stations/StationStatsPage').then(file => file.StationStatsPage)),
  },
  {
    key: 'MostTracked',
    component: page(() => import('@/mapLayers/MostTracked').then(file => file.MostTracked)),
  },
  {
    key: 'FollowedFlights',
    component: page(() => import('@/alerts/FollowedFlights').then(file => file.FollowedFlights)),
  },
]

const has = (pages: PageEntry[], name: string) => pages.some(({ key }) => key === name)

// "Empty" draws nothing, so it covers nothing either.
export const isFullScreen = (name: string) => name === 'Empty' || has(fullScreenPages, name)
export const isDual = (name: string) => has(dualPages, name)
