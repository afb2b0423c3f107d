/*
 * Builds the addresses of the app's requests and web pages from the hosts in the server settings,
 * grouped by feature. Flight, route, airport and feed lookups go to the data host, photos to the
 * content host, the embedded timeline to its own host, and nearly everything else to the web site.
 * Callers take an address and, where it is left open, append the last part: `airportCoords`
 * followed by LHR asks for `search=LHR`. Text that is not encoded could break this, since an `&`
 * in it would start another parameter. `origin` is the exception in the table, a record of headers
 * and not an address.
 */
import { serverSettings } from '@/api/settings'

/**
 * The hosts are copied once, when the module loads, and the table below is built from them
 * straight away. A setting that changes afterwards does not reach these addresses, so the settings
 * must be complete before this module is first imported. The hosts are joined to paths that begin
 * with a slash, so they should be given without one at the end; otherwise the address would
 * contain two in a row.
 */
const { webApi, data, content, socialProfile, socialTimeline, socialAccount } = serverSettings

/**
 * A finished query string, without the leading question mark, which `embeddedX` puts before it.
 * Its names and values are plain letters and need no encoding; a new option with other characters
 * would have to be encoded here, because nothing does so later. The options hide the border,
 * header and footer and make the background transparent, so that the timeline blends into the
 * screen that shows it, and `showReplies=false` leaves replies out.
 */
const timelineOptions =
  'hideBorder=true&hideFooter=true&hideHeader=true&hideScrollBar=false&lang=en&showHeader=false&showReplies=false&transparent=true'

/**
 * Addresses by feature. One that ends in "/" or "=" expects a suffix; text from outside is percent-encoded
 * before it is appended.
 */
export const url = {
  /** The header of requests to the data host and of some to the web site. */
  origin: { Origin: `${webApi}/app` },
  cdn: `${content}/photo/`,
  api: {
    past: `${data}/past-new`,
    pastFlight: `${data}/past-flight-info`,
    pastRoute: `${data}/past-route`,
    flights: `${data}/live`,
    flight: `${data}/live-flight-info`,
    flightRoute: `${data}/live-route`,
    airportCoords: `${data}/live-location?type=airport&search=`,
    flightLocation: `${data}/live-location?type=flight&search=`,
    flightRandom: `${data}/random-flight`,
    airportInfo: `${data}/airport-info?airport=`,
    feed: `${data}/feed`,
    runways: `${data}/runways`,
  },
  liveNext: `${webApi}/live-data`,
  liveMostTracked: `${webApi}/live-most-tracked`,
  liveEmergencies: `${webApi}/live-emergencies`,
  cache: {
    airports: `${webApi}/data/airports/popular`,
    airlines: `${webApi}/data/airlines/popular`,
    aircraft: `${webApi}/data/aircraft/popular`,
  },
  station: {
    info: `${webApi}/stations/`,
    range: `${webApi}/stations/range/`,
    search: `${webApi}/stations/load-more`,
    uptime: `${webApi}/stations/getStationUptime/`,
  },
  auth: {
    login: `${webApi}/api/login`,
    logout: `${webApi}/api/logout`,
    register: `${webApi}/api/register`,
    forgot: `${webApi}/api/forgot`,
    account: `${webApi}/api/account`,
    delete: `${webApi}/api/delete`,
    updateLocale: `${webApi}/api/update-locale`,
    setUserSetting: `${webApi}/set-user-setting`,
  },
  bookmarks: `${webApi}/account/bookmarks`,
  filtersets: {
    get: `${webApi}/get-filter-sets`,
    save: `${webApi}/save-filter-set`,
    update: `${webApi}/update-filter-set`,
    delete: `${webApi}/delete-filter-set`,
  },
  search: `${webApi}/search/`,
  searchAirports: `${webApi}/search/airports`,
  metarTaf: `${webApi}/data/airports/last-metar-taf/`,
  history: {
    airport: `${webApi}/data/airports/search/`,
    airline: `${webApi}/data/airlines/search/`,
    flights: `${webApi}/data/flights/search`,
  },
  graph: {
    airports: `${webApi}/data/airports/graph/`,
    aircraft: `${webApi}/data/aircraft/graph/`,
    airlines: `${webApi}/data/airlines/graph/`,
  },
  heatmaps: {
    airports: `${webApi}/data/airports/heatmap/`,
    aircraft: `${webApi}/data/aircraft/heatmap/`,
    airlines: `${webApi}/data/airlines/heatmap/`,
  },
  statistics: {
    aircraft: `${webApi}/data/aircraft/statistics/`,
    airlines: `${webApi}/data/airlines/statistics/`,
    airports: `${webApi}/data/airports/statistics/`,
  },
  stats: `${webApi}/statistics`,
  info: {
    flights: `${webApi}/data/flights/info/`,
    airlines: `${webApi}/data/airlines/info/`,
    airports: `${webApi}/data/airports/info/`,
  },
  fleet: {
    web: `${webApi}/fleet-tracker`,
    search: `${webApi}/fleet-tracker/search/`,
    get: `${webApi}/fleet-tracker/get`,
    manager: `${webApi}/fleet-tracker/get?manager=1`,
    save: `${webApi}/fleet-tracker/app-save`,
  },
  notifications: {
    received: `${webApi}/notifications/received`,
    created: `${webApi}/notifications/created`,
    stats: `${webApi}/notifications/stats`,
    device: `${webApi}/notifications/device`,
    notifications: `${webApi}/notifications`,
    remove: `${webApi}/notifications/remove/`,
    save: `${webApi}/notifications/save`,
    getSquawk: `${webApi}/notifications/created-squawk-alerts`,
    saveSquawk: `${webApi}/notifications/save-squawk-alerts`,
  },
  replay: `${webApi}/data/get-replay`,
  contact: `${webApi}/api/contact`,
  about: `${webApi}/about`,
  blog: `${webApi}/blog`,
  vhf: `${webApi}/api/vhf`,
  vhfSearch: `${webApi}/stations/search`,
  remoteConfig: `${webApi}/api/remote-config`,
  addCoverage: `${webApi}/addcoverage`,
  store: `${webApi}/store`,
  twitter: socialProfile,
  embeddedX: `${socialTimeline}/srv/timeline-profile/screen-name/${socialAccount}?${timelineOptions}`,
} as const
