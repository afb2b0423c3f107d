/*
 * Gathers the reducers of all state slices into one object whose keys are the slice names, and has
 * the compiler hold it against RootState.
 */
import { runways } from '@/airports/runwaysSlice'
import { followedFlights } from '@/alerts/followedFlightsSlice'
import { notifications } from '@/alerts/notificationsSlice'
import { pinnedFlights } from '@/alerts/pinnedFlightsSlice'
import { appRemoteConfig } from '@/api/remoteConfig/remoteConfigSlice'
import { analyticsParams } from '@/core/analyticsParamsSlice'
import { settings } from '@/core/settingsSlice'
import { user } from '@/core/userSlice'
import { filterPresets } from '@/filters/filterPresetsSlice'
import { fleetTracker } from '@/fleet/fleetTrackerSlice'
import { history } from '@/history/historySlice'
import { airportLive } from '@/map/airportLiveSlice'
import { mapCards } from '@/map/mapCardsSlice'
import { mapFilters } from '@/map/mapFiltersSlice'
import { mapMarkers } from '@/map/mapMarkersSlice'
import { mapOptions } from '@/map/mapOptionsSlice'
import { mapRegion } from '@/map/mapRegionSlice'
import { mapRoutes } from '@/map/mapRoutesSlice'
import { search } from '@/map/searchSlice'
import { flightFeed } from '@/search/flightFeedSlice'
import { web } from '@/site/webSlice'
import { stationList } from '@/stations/stationListSlice'
import { station } from '@/stations/stationSlice'
import type { RootState } from '@/store/state'

/**
 * The shorthand makes the name of each import the key of its state. The steps in migrations.ts
 * address stored slices by such names, so renaming one here needs a migration too.
 */
export const reducers = {
  settings,
  user,
  mapRegion,
  mapOptions,
  mapFilters,
  mapMarkers,
  mapCards,
  mapRoutes,
  flightFeed,
  fleetTracker,
  search,
  station,
  history,
  stationList,
  appRemoteConfig,
  notifications,
  runways,
  airportLive,
  web,
  pinnedFlights,
  followedFlights,
  analyticsParams,
  filterPresets,
} satisfies {
  /**
   * A slice missing here or an extra one fails to compile, as does a reducer with the wrong state.
   * `action: never` admits reducers that accept different action types, and undefined is the state
   * Redux passes to get the initial one.
   */
  [Slice in keyof RootState]: (state: RootState[Slice] | undefined, action: never) => RootState[Slice]
}
