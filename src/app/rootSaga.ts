/*
 * Starts the app's long-running effects side by side, each in a fork of its own. The forks run
 * through keepRunning, which reports a fault and starts the effect again, so an error never
 * reaches the root, where it would cancel all the others.
 */
import { call, delay, fork } from 'typed-redux-saga'
import { loginWatcherSaga } from '@/account/loginSaga'
import { airportLiveSaga } from '@/airports/airportLiveSaga'
import { runwaysSaga } from '@/airports/runwaysSaga'
import { followedFlightsSaga } from '@/alerts/followedFlightsSaga'
import { notificationsSaga } from '@/alerts/notificationsSaga'
import { pinnedFlightsWatcherSaga } from '@/alerts/pinnedFlightsSaga'
import { remoteConfigSaga } from '@/api/remoteConfig/remoteConfigSaga'
import { bookmarksWatcherSaga } from '@/bookmarks/bookmarksSaga'
import { analyticsParamsSaga } from '@/core/analyticsParamsSaga'
import { filterSetsWatcherSaga } from '@/filters/filterPresetsSaga'
import { fleetTrackerSaga } from '@/fleet/fleetTrackerSaga'
import { historySaga } from '@/history/historySaga'
import { dataSaga } from '@/map/dataSaga'
import { mapCardsSaga } from '@/map/mapCardsSaga'
import { routesSaga } from '@/map/routesSaga'
import { searchSaga } from '@/map/searchSaga'
import { crashReporter } from '@/platform/crashReporter'
import { flightFeedSaga } from '@/search/flightFeedSaga'
import { settingsWatcherSaga } from '@/settings/settingsSaga'
import { webSaga } from '@/site/webSaga'
import { stationListSaga } from '@/stations/stationListSaga'
import { stationSaga } from '@/stations/stationSaga'

// The order counts where several effects answer one action.
const effects = [
  dataSaga,
  mapCardsSaga,
  routesSaga,
  searchSaga,
  fleetTrackerSaga,
  flightFeedSaga,
  historySaga,
  stationSaga,
  stationListSaga,
  loginWatcherSaga,
  settingsWatcherSaga,
  remoteConfigSaga,
  bookmarksWatcherSaga,
  notificationsSaga,
  filterSetsWatcherSaga,
  runwaysSaga,
  airportLiveSaga,
  webSaga,
  pinnedFlightsWatcherSaga,
  followedFlightsSaga,
  analyticsParamsSaga,
]

/**
 * In milliseconds. Without a pause, an effect that fails at once would restart in a tight loop.
 */
const restartPause = 1000

// A fault in one effect stops neither the others nor, for long, itself.
export function* keepRunning(effect: () => Generator) {
  for (;;) {
    try {
      // `call` waits for the effect and everything it has forked, so a fault inside one of its
      // watchers is thrown here as well.
      yield* call(effect)
      // An effect that ends without a fault is finished and does not start again.
      return
    } catch (error) {
      crashReporter.recordError(error)
      // The effect is not listening during the pause, so it misses actions dispatched meanwhile.
      yield* delay(restartPause)
    }
  }
}

export function* rootSaga() {
  // A fork runs up to its first wait before the next one starts, so effects begin to listen in
  // list order.
  for (const effect of effects) yield* fork(keepRunning, effect)
}
