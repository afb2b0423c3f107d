import type { Route } from '../http/route'
import { linkPages } from '../pages/linkPages'
import { otherHostPages } from '../pages/otherHostPages'
import { sitePages } from '../pages/sitePages'
import { airlineRoutes } from './airlines'
import { airportRoutes } from './airports'
import { airportWeatherRoutes } from './airportWeather'
import { alertRoutes } from './alerts'
import { boardRoutes } from './boards'
import { bookmarkRoutes } from './bookmarks'
import { deviceRoutes } from './devices'
import { feedRoutes } from './feed'
import { filterSetRoutes } from './filterSets'
import { fleetRoutes } from './fleet'
import { flightRoutes } from './flights'
import { liveListRoutes } from './liveLists'
import { pictureRoutes } from './pictures'
import { radioRoutes } from './radio'
import { referenceListRoutes } from './referenceLists'
import { referralLinks } from './referralLinks'
import { routeSearchRoutes } from './routeSearch'
import { searchRoutes } from './search'
import { signInRoutes } from './signIn'
import { stationRoutes } from './stations'
import { unusedAddressRoutes } from './unusedAddresses'
import { userSettingRoutes } from './userSettings'
import { weatherRoutes } from './weather'
import { weatherTileRoutes } from './weatherTiles'

/** The first one that fits answers: pages come last, since their paths hold more names. */
export const endpoints: Route[] = [
  ...referenceListRoutes,
  ...liveListRoutes,
  ...flightRoutes,
  ...boardRoutes,
  ...airportRoutes,
  ...airportWeatherRoutes,
  ...airlineRoutes,
  ...searchRoutes,
  ...routeSearchRoutes,
  ...feedRoutes,
  ...fleetRoutes,
  ...filterSetRoutes,
  ...radioRoutes,
  ...stationRoutes,
  ...signInRoutes,
  ...userSettingRoutes,
  ...bookmarkRoutes,
  ...alertRoutes,
  ...deviceRoutes,
  ...weatherRoutes,
  ...weatherTileRoutes,
  ...pictureRoutes,
  ...referralLinks,
  ...unusedAddressRoutes,
  ...sitePages,
  ...linkPages,
  ...otherHostPages,
]
