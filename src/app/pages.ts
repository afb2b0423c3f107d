import type { ComponentType } from 'react'
import { About } from '@/account/About'
import { Account } from '@/account/Account'
import { AppearanceSettingsPage } from '@/account/AppearanceSettingsPage'
import { Blog } from '@/account/Blog'
import { Bookmarks } from '@/account/Bookmarks'
import { ContactPage } from '@/account/ContactPage'
import { DesignatorCodeSettingsPage } from '@/account/DesignatorCodeSettingsPage'
import { InAppReviewPage } from '@/account/InAppReviewPage'
import { LanguageSettingsPage } from '@/account/LanguageSettingsPage'
import { LoginPage } from '@/account/LoginPage'
import { OnboardingPermissions } from '@/account/OnboardingPermissions'
import { RecoverPasswordPage } from '@/account/RecoverPasswordPage'
import { RegisterPage } from '@/account/RegisterPage'
import { Settings } from '@/account/Settings'
import { TwitterCard } from '@/account/TwitterCard'
import { UnitsSettingsPage } from '@/account/UnitsSettingsPage'
import { Welcome } from '@/account/Welcome'
import { AirlineFleetPage } from '@/airports/AirlineFleetPage'
import { AirlinePage } from '@/airports/AirlinePage'
import { AirportPage } from '@/airports/AirportPage'
import { AlertsInboxPage } from '@/alerts/AlertsInboxPage'
import { CreateAlertPage } from '@/alerts/CreateAlertPage'
import { EditAlertPage } from '@/alerts/EditAlertPage'
import { FollowedFlights } from '@/alerts/FollowedFlights'
import { ManageAlertsPage } from '@/alerts/ManageAlertsPage'
import { NotificationsSplashScreen } from '@/alerts/NotificationsSplashScreen'
import type { RouteName } from '@/core/routeNames'
import { Filters } from '@/filters/Filters'
import { FlightPage } from '@/flight/FlightPage'
import { ARPage } from '@/mapLayers/ARPage'
import { FleetManager } from '@/mapLayers/FleetManager'
import { MostTracked } from '@/mapLayers/MostTracked'
import { Weather } from '@/mapLayers/Weather'
import { AircraftActivityPage } from '@/playback/AircraftActivityPage'
import { AircraftPage } from '@/playback/AircraftPage'
import { AirlineFlightsPage } from '@/playback/AirlineFlightsPage'
import { AirportFlightsPage } from '@/playback/AirportFlightsPage'
import { FlightHistoryPage } from '@/playback/FlightHistoryPage'
import { Replay } from '@/playback/Replay'
import { ByRoute } from '@/search/ByRoute'
import { ByRouteArrival } from '@/search/ByRouteArrival'
import { ByRouteDate } from '@/search/ByRouteDate'
import { ByRouteDeparture } from '@/search/ByRouteDeparture'
import { ByRouteFlights } from '@/search/ByRouteFlights'
import { FlightFeed } from '@/search/FlightFeed'
import { SearchByAirline } from '@/search/SearchByAirline'
import { SearchByAirport } from '@/search/SearchByAirport'
import { SearchByAirportCountry } from '@/search/SearchByAirportCountry'
import { SearchResults } from '@/search/SearchResults'
import { SearchStyled } from '@/search/SearchStyled'
import { StationPage } from '@/stations/StationPage'
import { StationStatsPage } from '@/stations/StationStatsPage'
import { VHFCountries } from '@/stations/VHFCountries'
import { VHFCountryStations } from '@/stations/VHFCountryStations'
import { IconPreview } from './developer/IconPreview'
import { PlaygroundPage } from './developer/PlaygroundPage'
import { ScreenTest } from './developer/ScreenTest'

interface PageEntry {
  key: RouteName
  component: ComponentType<any>
}

// Cover the whole window, also in split view.
export const fullScreenPages: PageEntry[] = [
  { key: 'LoginPage', component: LoginPage },
  { key: 'RegisterPage', component: RegisterPage },
  { key: 'RecoverPasswordPage', component: RecoverPasswordPage },
  { key: 'Replay', component: Replay },
  { key: 'NotificationsSplashScreen', component: NotificationsSplashScreen },
  { key: 'PlaygroundPage', component: PlaygroundPage },
  { key: 'AR', component: ARPage },
  { key: 'TwitterPopup', component: TwitterCard },
  { key: 'OnboardingWelcome', component: Welcome },
  { key: 'OnboardingPermissions', component: OnboardingPermissions },
  { key: 'ScreenTest', component: ScreenTest },
  { key: 'IconPreview', component: IconPreview },
]

// Stand beside the map in split view.
export const dualPages: PageEntry[] = [
  { key: 'Settings', component: Settings },
  { key: 'LanguageSettingsPage', component: LanguageSettingsPage },
  { key: 'UnitsSettingsPage', component: UnitsSettingsPage },
  { key: 'DesignatorCodeSettingsPage', component: DesignatorCodeSettingsPage },
  { key: 'AppearanceSettingsPage', component: AppearanceSettingsPage },
  { key: 'ContactPage', component: ContactPage },
  { key: 'About', component: About },
  { key: 'Blog', component: Blog },
  { key: 'Account', component: Account },
  { key: 'AlertsInboxPage', component: AlertsInboxPage },
  { key: 'ManageAlertsPage', component: ManageAlertsPage },
  { key: 'CreateAlertPage', component: CreateAlertPage },
  { key: 'EditAlertPage', component: EditAlertPage },
  { key: 'AircraftPage', component: AircraftPage },
  { key: 'AircraftActivityPage', component: AircraftActivityPage },
  { key: 'NewFlightPage', component: FlightPage },
  { key: 'FlightHistoryPage', component: FlightHistoryPage },
  { key: 'NewAirlinePage', component: AirlinePage },
  { key: 'AirlineFleetPage', component: AirlineFleetPage },
  { key: 'AirlineFlightsPage', component: AirlineFlightsPage },
  { key: 'AirportPage', component: AirportPage },
  { key: 'AirportFlightsPage', component: AirportFlightsPage },
  { key: 'SearchResults', component: SearchResults },
  { key: 'SearchByRoute', component: ByRoute },
  { key: 'SearchByRouteDeparture', component: ByRouteDeparture },
  { key: 'SearchByRouteArrival', component: ByRouteArrival },
  { key: 'SearchByRouteDate', component: ByRouteDate },
  { key: 'SearchByRouteFlights', component: ByRouteFlights },
  { key: 'SearchByAirport', component: SearchByAirport },
  { key: 'SearchByAirportCountry', component: SearchByAirportCountry },
  { key: 'SearchByAirline', component: SearchByAirline },
  { key: 'FleetManager', component: FleetManager },
  { key: 'Search', component: SearchStyled },
]

// Panels that belong to the map; placed like dual pages.
export const mapPages: PageEntry[] = [
  { key: 'Weather', component: Weather },
  { key: 'Bookmarks', component: Bookmarks },
  { key: 'Filters', component: Filters },
  { key: 'FlightFeed', component: FlightFeed },
  { key: 'VHF', component: VHFCountries },
  { key: 'VHFCountryStations', component: VHFCountryStations },
  { key: 'InAppReviewModal', component: InAppReviewPage },
  { key: 'StationPage', component: StationPage },
  { key: 'StationStatsPageOld', component: StationPage },
  { key: 'StationStatsPage', component: StationStatsPage },
  { key: 'MostTracked', component: MostTracked },
  { key: 'FollowedFlights', component: FollowedFlights },
]

const has = (pages: PageEntry[], name: string) => pages.some(({ key }) => key === name)

// "Empty" draws nothing, so it covers nothing either.
export const isFullScreen = (name: string) => name === 'Empty' || has(fullScreenPages, name)
export const isDual = (name: string) => has(dualPages, name)
