/*
 * Lists the app's routes with the component each one shows, grouped by whether a page covers the
 * window, stands beside the map or belongs to the map. An entry holds a function that imports its
 * module on demand, so listing a page does not load it. The helpers check at compile time that the
 * module has the expected export and that its props fit the route, then reduce everything to one
 * plain entry type. Questions about a route's placement are answered by searching these lists by
 * name.
 */
import type { ComponentType } from 'react'
import type { PageProps, RouteName } from '@/core/routeNames'
import type { TextKey } from '@/i18n/i18n'

/**
 * The common shape once a helper has checked the page. ComponentType<any> lets pages with
 * different params stand in one list, so an entry written by hand would miss that check. In
 * `page`, NoInfer leaves the choice of export name to the argument, so a misspelt name fails to
 * compile.
 */
export interface PageEntry {
  key: RouteName
  /**
   * Resolves to the component, not the module, because the helpers pick the export after the
   * import. The entry for 'AR' has that key but resolves to the module's ARPage export. A failed
   * import reaches the caller as a rejection.
   */
  load(): Promise<ComponentType<any>> // its params were checked by `page`
  /**
   * Set by `sheet` alone; entries from `page` leave it undefined.
   */
  sheetTitle?: TextKey // of a sheet over the map
  /**
   * Set only on the entry for InAppReviewModal, which spreads the result of `page` and adds it.
   */
  comesUnasked?: boolean // nothing shows before it is there
}

// A file exports its page under the name of the route, unless another name is given.
const page = <Route extends RouteName, Name extends string = Route>(
  key: Route,
  load: () => Promise<Record<NoInfer<Name>, ComponentType<PageProps<Route>>>>,
  name: Name | Route = key,
): PageEntry => ({ key, load: async () => (await load())[name as Name] })
/**
 * Takes no separate export name, so the module must export the component under the route's own
 * name.
 */
const sheet = <Route extends RouteName>(
  key: Route,
  sheetTitle: TextKey,
  load: () => Promise<Record<Route, ComponentType<PageProps<Route>>>>,
): PageEntry => ({ key, sheetTitle, load: async () => (await load())[key] })
/**
 * Gives a route a valid entry without a page of its own: blankPage('Filters') has the key
 * 'Filters' but loads the shared BlankPage export.
 */
const blankPage = (key: RouteName) => page(key, () => import('./BlankPage'), 'BlankPage')

/** Cover the whole window, also in split view. */
export const fullScreenPages = [
  page('LoginPage', () => import('@/account/LoginPage')),
  page('RegisterPage', () => import('@/account/RegisterPage')),
  page('RecoverPasswordPage', () => import('@/account/RecoverPasswordPage')),
  page('Replay', () => import('@/playback/Replay')),
  blankPage('NotificationsSplashScreen'),
  page('PlaygroundPage', () => import('./developer/PlaygroundPage')),
  page('AR', () => import('@/augmented/ARPage'), 'ARPage'),
  blankPage('TwitterPopup'),
  page('OnboardingWelcome', () => import('@/firstStart/Welcome'), 'Welcome'),
  page('OnboardingPermissions', () => import('@/firstStart/OnboardingPermissions')),
  page('ScreenTest', () => import('./developer/ScreenTest')),
  page('IconPreview', () => import('./developer/IconPreview')),
]

/** Stand beside the map in split view. */
export const dualPages = [
  page('Settings', () => import('@/settings/Settings')),
  page('LanguageSettingsPage', () => import('@/settings/LanguageSettingsPage')),
  page('UnitsSettingsPage', () => import('@/settings/UnitsSettingsPage')),
  page('DesignatorCodeSettingsPage', () => import('@/settings/DesignatorCodeSettingsPage')),
  page('AppearanceSettingsPage', () => import('@/settings/AppearanceSettingsPage')),
  page('ContactPage', () => import('@/feedback/ContactPage')),
  page('About', () => import('@/site/About')),
  page('Blog', () => import('@/site/Blog')),
  page('Account', () => import('@/account/Account')),
  page('AlertsInboxPage', () => import('@/alerts/AlertsInboxPage')),
  page('ManageAlertsPage', () => import('@/alerts/ManageAlertsPage')),
  page('CreateAlertPage', () => import('@/alerts/CreateAlertPage')),
  page('EditAlertPage', () => import('@/alerts/EditAlertPage')),
  page('AircraftPage', () => import('@/aircraft/AircraftPage')),
  page('AircraftActivityPage', () => import('@/aircraft/AircraftActivityPage')),
  page('NewFlightPage', () => import('@/flight/FlightPage'), 'FlightPage'),
  page('FlightHistoryPage', () => import('@/flight/FlightHistoryPage')),
  page('NewAirlinePage', () => import('@/airlines/AirlinePage'), 'AirlinePage'),
  page('AirlineFleetPage', () => import('@/airlines/AirlineFleetPage')),
  page('AirlineFlightsPage', () => import('@/airlines/AirlineFlightsPage')),
  blankPage('AirportPage'),
  page('AirportFlightsPage', () => import('@/airports/AirportFlightsPage')),
  blankPage('SearchResults'),
  blankPage('SearchByRoute'),
  page('SearchByRouteDeparture', () => import('@/search/route/ByRouteDeparture'), 'ByRouteDeparture'),
  page('SearchByRouteArrival', () => import('@/search/route/ByRouteArrival'), 'ByRouteArrival'),
  page('SearchByRouteDate', () => import('@/search/route/ByRouteDate'), 'ByRouteDate'),
  page('SearchByRouteFlights', () => import('@/search/route/ByRouteFlights'), 'ByRouteFlights'),
  page('SearchByAirport', () => import('@/search/browse/SearchByAirport')),
  page('SearchByAirportCountry', () => import('@/search/browse/SearchByAirportCountry')),
  page('SearchByAirline', () => import('@/search/browse/SearchByAirline')),
  page('FleetManager', () => import('@/fleet/FleetManager')),
  page('Search', () => import('@/search/keyword/SearchStyled'), 'SearchStyled'),
]

/** Panels that belong to the map; placed like dual pages. */
export const mapPages = [
  page('Weather', () => import('@/weather/Weather')),
  sheet('Bookmarks', 'favorites', () => import('@/bookmarks/Bookmarks')),
  blankPage('Filters'),
  sheet('FlightFeed', 'discover', () => import('@/search/discover/FlightFeed')),
  page('VHF', () => import('@/stations/VHFCountries'), 'VHFCountries'),
  page('VHFCountryStations', () => import('@/stations/VHFCountryStations')),
  {
    ...page('InAppReviewModal', () => import('@/feedback/InAppReviewPage'), 'InAppReviewPage'),
    comesUnasked: true,
  },
  blankPage('StationPage'),
  blankPage('StationStatsPageOld'),
  page('StationStatsPage', () => import('@/stations/StationStatsPage')),
  page('MostTracked', () => import('@/search/MostTracked')),
  blankPage('FollowedFlights'),
]

/**
 * Compares whole keys, so a name that is in none of the lists simply gives false.
 */
const has = (pages: PageEntry[], name: string) => pages.some(({ key }) => key === name)

/** "Empty" draws nothing, so it covers nothing either. */
export const isFullScreen = (name: string) => name === 'Empty' || has(fullScreenPages, name)
/**
 * Looks at dualPages only. A map page such as 'Weather' gives false here although it is placed the
 * same way, and it is not full screen either.
 */
export const isDual = (name: string) => has(dualPages, name)
