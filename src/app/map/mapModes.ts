import { mapDefaults } from '@/api/constants/mapFilter'
import { claritySetCurrentScreenName } from '@/core/analytics/sessionReplay'
import { setParams } from '@/core/navigation'
import { type MapMode, setMapInit } from '@/core/settingsSlice'
import { fetchFleetTracker } from '@/fleet/fleetTrackerSlice'
import { updateMapFilter } from '@/map/mapFiltersSlice'
import { fetchData } from '@/map/mapMarkersSlice'
import { analytics } from '@/platform/analytics'
import { fetchStation } from '@/stations/stationSlice'
import { dispatch, getState } from '@/store/access'

const noEntities = { ff: null, far: null, airline: null, airport: null, routes: null, aircraft: null }

function showFleet() {
  const { fleet } = getState().user.data
  dispatch(updateMapFilter({ ...mapDefaults.filter, ff: true, far: fleet ?? null }))
  dispatch(fetchFleetTracker())
  analytics.logScreenView({ screen_name: 'FleetTracker', screen_class: 'FleetTracker' })
  claritySetCurrentScreenName('FleetTracker')
}

/** Sets the map up for the mode that was just chosen. */
export function enterMode(mode: MapMode) {
  if (mode === 'fleet-tracker') {
    showFleet()
  } else if (mode === 'live') {
    setParams({ current: 'live' })
    dispatch(updateMapFilter({ ...noEntities, station: null }))
    claritySetCurrentScreenName('Map')
  } else {
    setParams({ ff: false, key: 'Station', current: 'station' })
    dispatch(updateMapFilter(noEntities))
    dispatch(fetchStation())
    claritySetCurrentScreenName('Station')
  }
  dispatch(fetchData())
}

export function returnToLive() {
  dispatch(setMapInit({ map: 'live' }))
  claritySetCurrentScreenName('Map')
}

/** The mode that was stored when the app closed goes on, but the fleet is only for signed-in users. */
export function resumeMode() {
  const { settings, user } = getState()
  if (settings.map === 'fleet-tracker') {
    if (Object.keys(user.data).length) return showFleet()
    dispatch(updateMapFilter({ ...noEntities, station: null }))
    return returnToLive()
  }
  if (typeof settings.map === 'object') {
    dispatch(fetchStation())
    claritySetCurrentScreenName('Map')
  }
}
