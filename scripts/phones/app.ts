// Starts the app as phones do, and lets the test reach into it.
import '../../index'
import { dualPages, fullScreenPages, mapPages } from '@/app/pages'
import { navigate, resetStackNavigation, whenNavigable } from '@/core/navigation'
import type { RouteName, RouteParams } from '@/core/routeNames'
import { getAccountStatus, postLogin, type UserAccount } from '@/core/userSlice'
import { t } from '@/i18n/i18n'
import { stationTargeted } from '@/stations/stationSlice'
import { dispatch } from '@/store/access'
import { perform } from '@/store/effects'

const lisbon = { icao: 'LPPT', iata: 'LIS', name: 'Lisbon', city: 'Lisbon', country_code: 'PT' }
const inLisbon = { ...lisbon, fullName: 'Lisbon', lat: 38.77, lon: -9.13 }
const heathrow = { icao: 'EGLL', iata: 'LHR', name: 'Heathrow', city: 'London', country_code: 'GB' }

/**
 * Maps each route to its own name, or to `never` where its parameters may be undefined, and joins
 * what is left into a union. `params` below must have an entry for each of these names, so a new
 * route with required parameters fails the type check until it gets one here.
 */
type PageNeedingParams = {
  [Name in RouteName]: undefined extends RouteParams[Name] ? never : Name
}[RouteName]

/** What the pages are opened with: things that the local servers know. */
const params: Partial<RouteParams> & Pick<RouteParams, PageNeedingParams> = {
  RecoverPasswordPage: {},
  Replay: { id: '20614000533' },
  EditAlertPage: { alertId: 'r-51' },
  AircraftPage: { registration: 'CS-TNX' },
  AircraftActivityPage: { registration: 'CS-TNX' },
  NewFlightPage: { flightNumber: 'TP1354' },
  FlightHistoryPage: { flightNumber: 'TP1354' },
  NewAirlinePage: { icao: 'TAP' },
  AirlineFleetPage: { icao: 'TAP' },
  AirlineFlightsPage: { icao: 'TAP' },
  AirportPage: { query: 'LPPT' },
  AirportFlightsPage: { icao: 'LPPT', code: 'LIS' },
  SearchByRouteArrival: { departure: lisbon },
  SearchByRouteDate: { departure: lisbon, arrival: heathrow },
  SearchByRouteFlights: { departure: lisbon, arrival: heathrow, date: Date.UTC(2026, 5, 10) / 1000 },
  SearchByAirport: { filter: 'Lisbon' },
  SearchByAirportCountry: {
    selectedCountry: 'PT',
    groupedAirports: new Map([['P', new Map([['PT', [inLisbon]]])]]),
  },
  VHFCountryStations: { country: 'Portugal', stations: [{ SN: 'EXTVHF0003' }] },
  StationStatsPage: { stationInfo: { sn: 'EXT-0042' } },
}

/**
 * Turns the callbacks of `postLogin` into a promise, because the account status is asked for with
 * the account that the login answers. A refused login rejects, and the steps after it do not run.
 */
async function signIn() {
  const values = { email: 'ana@tovren.test', password: 'flyhigh1' }
  const account = await new Promise<UserAccount>((resolve, reject) => {
    dispatch(postLogin(values, resolve, reject))
  })
  await perform(getAccountStatus(account))
  dispatch(stationTargeted({ sn: 'EXT-0042' }))
}

// These are reached from outside through the global scope. `ready` settles when `whenNavigable`
// calls back, so wait for it before `open`.
Object.assign(globalThis, {
  app: {
    ready: new Promise<void>(whenNavigable),
    signIn,
    pages: [...fullScreenPages, ...dualPages, ...mapPages].map(({ key }) => key),
    // The stack is reset first, so that a page does not open on top of the one before. The cast is
    // needed because the compiler cannot match a name known only at run time with its parameters;
    // pages without an entry in `params` get undefined.
    open(page: RouteName) {
      resetStackNavigation()
      ;(navigate as (name: RouteName, params?: object) => void)(page, params[page])
    },
    /** What stands in place of something that failed. */
    faultText: () => t('somethingWentWrong'),
  },
})
