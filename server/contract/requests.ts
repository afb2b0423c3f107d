/*
 * Holds the sample requests that the contract tests send, and the helpers that turn them into real
 * ones. `requests` lists them as short texts with the expected type and a body; `routeOf` makes
 * the address and finds the endpoint, and `encoded` prepares the body. The order matters when they
 * are sent one after the other: the person registers before signing in, filter set 31 is updated
 * before it is deleted, and the account is deleted near the end, after which signing out is
 * expected to be refused.
 */
import type { NotificationModel } from '@/contract/alerts'
import { weatherCredentials } from '../endpoints/weatherAccess'
import { hostName } from '../http/hosts'
import { makeRouter } from '../http/router'
import { routes } from '../routes'
import type { ServerSettings } from '../settings'
import { testNow } from '../testClient'

/** "GET www /path", the type or content type of the answer, and the body. */
export type Asked = [request: string, gives: string, body?: unknown]

/**
 * Built from the same `routes` that the contract test ticks off, so a match returned here can be
 * removed from that test's set by identity.
 */
const find = makeRouter(routes)

/** Where a request goes, and the endpoint that answers it. */
export function routeOf([request]: Asked, { webApi }: ServerSettings) {
  // "GET www /about" gives the method, the host and the path. Whatever follows a third space is
  // dropped, so a path must be written without spaces; a query belongs to the path and stays with
  // it.
  const [method = '', host = '', path = ''] = request.split(' ')
  // The first "www" in the configured web address is exchanged for the host of the request, so
  // "data" leads to the data host and "www" leaves the address as it is. The settings must
  // therefore name a web address that contains "www"; otherwise all requests would go to one host.
  const address = new URL(path, webApi.replace('www', host))
  // Endpoints are looked up by the role of the host, the method and the bare path. The query takes
  // no part in the search; it stays in `address` for the sender.
  const match = find(hostName(address.host).role, method, address.pathname)
  // The router can also answer with something that is no match; this becomes `undefined`, so
  // callers need only one test. The contract test then leaves its set of routes alone, and the
  // test of bad input finds no named parts to replace.
  return { address, match: typeof match === 'object' ? match : undefined, method }
}

/**
 * A buffer is an object too, but it is a finished body: it must neither be written as JSON nor
 * have its fields replaced one by one. Lists do count as records here, with their indexes as keys.
 */
export const isRecord = (body: unknown): body is object =>
  typeof body === 'object' && body !== null && !Buffer.isBuffer(body)
/**
 * Objects become JSON; texts, buffers and a missing body pass unchanged. The cast only satisfies
 * the type checker: a buffer is still a buffer at run time, and `undefined` still means that no
 * body is sent.
 */
export const encoded = (body: unknown) => (isRecord(body) ? JSON.stringify(body) : (body as string))

/**
 * Types are written as texts because the contract test hands them to `typeErrors` together with
 * the answers. This one fits only an object without any keys, so an endpoint that starts to return
 * data under it is noticed.
 */
const nothing = 'Record<string, never>'
/**
 * The type of a plain confirmation. Requests whose answer carries more than that extend it in
 * place, as the registration does with `msg`.
 */
const success = 'outcomes.Done'
/**
 * The body for saving an alert. Its declared type makes the compiler complain when the model
 * changes and this sample does not. The device is the same "web-1" that the event stream, the
 * squawk alerts and the requests for devices name, so they all speak of one device.
 */
const alert: NotificationModel = {
  eventTypes: ['LANDED'],
  airline: 'TAP',
  sendEmail: true,
  singleUse: false,
  deviceId: 'web-1',
}
/**
 * The fields that both feed requests have in common. The second one spreads this object and then
 * sets `feed` to 'nearby' and adds a place; the later key wins, so this object itself stays as it
 * is for the first.
 */
const feed = { feed: 'mostTracked', locale: 'en', lastIds: '' }
/**
 * One person for registering, signing in and asking for a forgotten password, so these requests
 * depend on each other: the sign-in can only succeed once the registration has been sent. The
 * failed sign-in takes the same person with another password, which makes the password the only
 * reason for the refusal.
 */
const person = { name: 'Rui Costa', email: 'rui@tovren.test', password: 'secret-12' }
/**
 * In gRPC-web a message is preceded by one byte of flags and four bytes of length. `Buffer.alloc`
 * fills with zeros, so these five bytes are a complete frame around a message of length 0. All the
 * live methods get the same one.
 */
const emptyMessage = Buffer.alloc(5)
/**
 * Worked out once, when the module is loaded, for the time that the tests also use to pick a
 * flight. The weather tile further down needs all three from the same call: `key` goes into its
 * path, `ts` and `sig` into its query, and a signature belongs to the values it was made for.
 */
const { key, sig, ts } = weatherCredentials(1, testNow)

/**
 * Paths of pages, each of which becomes a GET request to www that expects HTML. They are split at
 * any white space, so line breaks and indents separate them just as single blanks do. The text has
 * to begin with a path right after the quote, since white space in front would yield an empty
 * entry. A new page needs an address here, or the contract test reports its route as unvisited.
 */
const pages =
  `/ /about /about/team /blog /blog/article-1 /blog/article-2 /contact /store /addcoverage /api /fleet-tracker
  /seats/a320 /flight/TP1356 /flight/TP1356/7 /flights/TP1356 /flights/TP1356/7 /data/flights/TP1356/7
  /registration/CS-TNX /registration/CS-TNX/7 /data/registration/CS-TNX /airport/LPPT /airports/LPPT /airline/TAP
  /aircraft/A388 /stations/EXT-0042 /referrer/jo
  /data/aircraft/graph/A320 /data/airlines/graph/TAP /data/airports/graph/EGLL
  /data/aircraft/heatmap/A320 /data/airlines/heatmap/TAP /data/airports/heatmap/EGLL`.split(/\s+/)

/** What differs most from one user to the next. */
export const ownRequests = (token: string): Asked[] => [
  [`GET www /get-filter-sets?token=${token}`, 'filterSets.FilterSet[]'],
  [`GET www /fleet-tracker/get?batch=0&token=${token}`, 'fleet.FleetRecord[]'],
  [`GET www /fleet-tracker/get?manager=1&token=${token}`, 'fleet.FleetAircraft[]'],
  [`GET www /notifications/received?token=${token}`, '{ data: alerts.AlertMessage }[]'],
  [`GET www /notifications/created?token=${token}`, 'alerts.NotificationToken[]'],
]

/** At least one to every endpoint, in an order in which a signed-in user can send them. */
export const requests = ({ fid, token }: { fid: number; token: string }): Asked[] => [
  ['GET www /__platform/settings', 'Record<string, unknown>'],
  ['GET www /__platform/remote-config', 'Record<string, string>'],
  ['GET events /__platform/events?device=web-1', 'text/event-stream'],
  ['GET link /referral?adj_fallback=http://elsewhere.test/', 'text/plain'],

  // Lists that the app keeps
  ['GET www /data/airports/popular', 'values.VersionedList<airports.AirportTuple>'],
  ['GET www /data/airlines/popular', 'values.VersionedList<airlines.AirlineRef>'],
  ['GET www /data/aircraft/popular', 'values.VersionedList<aircraft.AircraftTypeRef>'],
  ['GET data /airport-info?airport=lpcb', 'airports.AirportInfoAnswer'],
  ['POST www /api/nearby-airports', 'airports.AirportSearchRow[]', { lat: 38.72, lng: -9.14, alt: 100 }],

  // Live flights
  ['GET www /live-most-tracked?isMobile=true', 'flightLists.TrackedFlight[]'],
  ['GET www /live-emergencies?isMobile=true', 'flightLists.EmergencyFlight[]'],
  ['GET data /live-location?type=flight&search=CS-TNX', 'flightLists.LiveLocationAnswer'],
  ['GET data /random-flight', 'flightLists.RandomFlightAnswer'],
  ['POST data /feed', 'flightInfo.FeedFlight[]', { params: feed }],
  [
    'POST data /feed',
    'flightInfo.FeedFlight[]',
    { params: { ...feed, feed: 'nearby', lat: 51.5, lng: -0.1 } },
  ],
  ...[
    'GetFlights',
    'GetFlight',
    'GetRoute',
    'GetLiveFids',
    'GetLiveAirport',
    'GetLocation',
    'GetStatistics',
  ].map((method): Asked => [`POST live /Flights/${method}`, 'application/grpc-web+proto', emptyMessage]),
  ['POST live /Flights/GetNothing', 'application/grpc-web+proto', emptyMessage],

  // Flights, aircraft, airlines and airports
  ['GET www /data/flights/info/?type=acr&query=N779XY', 'flightInfo.FlightInfo'],
  ['GET www /data/flights/info/?type=fnia&query=TP1356', 'flightInfo.FlightInfo'],
  ['GET www /data/flights/search?key=fnia&id=TP1356', 'flightLists.FlightListAnswer'],
  ['GET www /data/flights/search?key=acr&id=CS-TNX', 'flightLists.FlightListAnswer'],
  [`GET www /data/get-replay?mobile=true&fid=${fid}`, 'flightInfo.ReplayAnswer'],
  ['GET www /data/airports/search/EGLL?key=mrgaporgic&limit=30&futureLimit=30', 'flightLists.BoardAnswer'],
  ['GET www /data/airports/search/EGLL?key=mrgapdstic&limit=30&futureLimit=30', 'flightLists.BoardAnswer'],
  ['GET www /data/airlines/search/TAP?key=alic&limit=30&futureLimit=30', 'flightLists.BoardAnswer'],
  ['GET www /data/airports/info/EGLL', 'airports.AirportDetails'],
  ['GET www /data/airports/info/VNKT', 'airports.AirportDetails'],
  ['GET www /data/airports/statistics/LPPT?key=airports&query=LPPT', 'airports.AirportStatistics'],
  ['GET www /data/airports/last-metar-taf/EGLL', 'airports.MetarTafAnswer'],
  ['GET www /data/airlines/info/TAP', 'airlines.AirlineDetails'],
  ['GET www /data/airlines/info/THY', 'airlines.AirlineDetails'],
  ['GET www /data/airlines/statistics/TAP?key=alic&query=TAP', 'airlines.AirlineStatistics'],
  ['GET www /data/airlines/statistics/ADB?key=alic&query=ADB', 'airlines.AirlineStatistics'],
  ['GET www /live-data/EGLL?type=table&limit=20', 'flightLists.LiveBoardAnswer'],
  ['GET www /live-data/KJFK?type=table&limit=20', 'flightLists.LiveBoardAnswer'],
  ['GET data /runways?minY=40&maxY=41&minX=-74&maxX=-73', 'airports.RunwayRecord[]'],

  // Searches
  ['GET www /search/advanced?q=lis&limit=10&isMobile=true', 'search.QuickSearchAnswer'],
  ['GET www /search/advanced?q=TP13&limit=10&isMobile=true', 'search.QuickSearchAnswer'],
  ['GET www /search/suggestions/registration?q=cs-t', 'search.Suggestions<aircraft.RegistrationRow>'],
  ['GET www /search/suggestions/aircraft?q=a3', 'search.Suggestions<aircraft.AircraftTypeRef>'],
  ['GET www /search/airlines?q=air', 'airlines.AirlineRef[]'],
  ['GET www /search/airlines?origin=LPPT&destination=EGLL', 'airlines.AirlineRef[]'],
  ['GET www /search/airports?q=lon', 'airports.AirportSearchRow[]'],
  [
    'GET www /search/flights?origin=LPPT&destination=EGLL&mindeps=1736121600&maxdeps=1736208000',
    'flightLists.RouteSearchAnswer',
  ],
  ['GET www /search/latest?origin=LPPT&limit=15', 'flightLists.RouteSearchAnswer'],

  // Receivers and radio
  ['GET www /stations/EXT-0042/info', 'stations.StationInfo'],
  ['GET www /stations/range/EXT-0042', 'stations.StationRange'],
  ['GET www /stations/range/PP-0001', 'stations.StationRange'],
  ['GET www /stations/getStationUptime/EXT-0042', 'stations.StationUptime'],
  ['GET www /stations/EXT-0042/statistics', 'stations.StationStatistics'],
  ['GET www /stations/load-more', 'stations.StationListRow[]'],
  ['GET www /api/vhf', 'stations.RadioStationsAnswer'],
  ['GET www /stations/search?filter=vhf-units&term=Portugal', 'stations.StationCity[]'],
  ['GET radio /EXTVHF0012', 'audio/wav'],

  // Accounts
  ...ownRequests(token),
  [
    'POST www /api/register',
    'outcomes.Done & { msg: string }',
    { ...person, password_confirmation: person.password },
  ],
  ['POST www /api/login', 'account.SignInAnswer', person],
  ['POST www /api/login', 'outcomes.RefusedForm', { ...person, password: 'wrong' }],
  ['POST www /api/forgot', success, { email: person.email }],
  ['POST www /api/account', 'account.AccountAnswer', { uuid: false, locale: 'en' }],
  ['POST www /api/update-locale', success, { locale: 'fr' }],
  ['POST www /set-user-setting', success, { setting: 'designator', value: 'icao', token: token }],
  [
    'POST www /api/contact',
    success,
    { full_name: 'Ana', email: 'ana@tovren.test', subject: 'Hi', message: 'Hi' },
  ],
  [
    `POST www /account/bookmarks?token=${token}`,
    'number',
    { type: 'airport', params: 'EGLL', label: 'EGLL' },
  ],
  [`DELETE www /account/bookmarks/17?token=${token}`, success],
  [
    `POST www /save-filter-set?token=${token}`,
    success,
    { filterSetName: 'Near', prefs: [{ airport: 'LIS' }] },
  ],
  [
    `POST www /update-filter-set?token=${token}`,
    success,
    { setId: 31, filterSetName: 'Big', prefs: [], resave: true },
  ],
  [`POST www /delete-filter-set?token=${token}`, success, { setId: 31 }],
  [`GET www /fleet-tracker/search/CS-T?token=${token}`, 'search.Suggestions<aircraft.RegistrationRow>'],
  [`POST www /fleet-tracker/app-save?token=${token}`, success, { fleet: [{ registration: 'D-AIAB' }] }],

  // Alerts
  [`GET www /notifications/stats?token=${token}`, 'alerts.NotificationStats'],
  [`POST www /notifications/save?token=${token}`, '{ userToken: alerts.NotificationToken }', alert],
  [`DELETE www /notifications/remove/r-51?token=${token}`, success],
  [`POST www /notifications/device?token=${token}`, success, 'web-1'],
  ['DELETE www /notifications/device?email=ana@tovren.test', success, 'web-1'],
  ['DELETE www /notifications', success, { token: token }],
  [
    `POST www /notifications/save-squawk-alerts?token=${token}`,
    '{ userToken: alerts.SquawkSubscription }',
    { deviceId: 'web-1' },
  ],
  [`GET www /notifications/created-squawk-alerts?token=${token}`, 'alerts.SquawkSubscription'],

  // Weather
  ['GET www /weather/credentials', 'weather.WeatherCredentials'],
  ['GET www /weather/meta/sigwx-high/Standard-Mercator', 'weather.WeatherProduct[]'],
  ['GET www /weather/reports/tfr/all.json', 'weather.RestrictionsAnswer'],
  [
    'GET www /weather/reports/lightning/region.json?time_start=2025-01-06T11:50:00Z',
    'weather.LightningAnswer',
  ],
  ['GET www /weather/reports/volcanic_eruption/all.json', 'weather.VolcanoesAnswer'],
  [
    `GET tiles5 /v1/${key}/tms/1.0.0/tfr+Standard-Mercator+2025-01-06T00:00:00Z/3/3/5?ts=${ts}&sig=${sig}`,
    'image/png',
  ],

  // Pictures
  ['GET content /airlines/sq/TAP.png', 'image/png'],
  ['GET content /airlines/TAP.png', 'image/png'],
  ['GET content /airline_logos/m/TAP.png', 'image/png'],
  ['GET content /photo/a320/cs-tnx-1.jpg', 'image/jpeg'],
  ['GET content /img/weather/cloud.jpg', 'image/png'],
  ['GET www /img/weather/lightning.jpg', 'image/png'],

  // Pages
  ...pages.map((path): Asked => [`GET www ${path}`, 'text/html']),
  ['GET social /srv/timeline-profile/screen-name/tovren', 'text/html'],
  ['GET social /tovren', 'text/html'],
  ['GET content /credits/mara-lind', 'text/html'],

  // Addresses that nothing asks for any more
  ...'/past-new /past-flight-info /past-route /live /live-flight-info /live-route'
    .split(' ')
    .map((path): Asked => [`GET data ${path}`, nothing]),
  ['GET www /statistics', nothing],
  ['GET www /data/aircraft/statistics/CS-TNX', nothing],
  ['GET www /api/remote-config', "{ status: 'success'; config: [] }"],
  ['POST www /api/apple-login', nothing],
  ['POST www /api/apple-account', nothing],

  // At last the user leaves; nobody is left to sign out
  ['POST www /api/delete', success],
  ['POST www /api/logout', 'outcomes.Refused'],
]
