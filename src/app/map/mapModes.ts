import { mapDefaults } from '@/api/constants/mapFilter'
import { setParams } from '@/core/navigation'
import { type MapMode, setMapInit } from '@/core/settingsSlice'
import { fetchFleetTracker } from '@/fleet/fleetTrackerSlice'
import { updateMapFilter } from '@/map/mapFiltersSlice'
import { fetchData } from '@/map/mapMarkersSlice'
import { fetchStation } from '@/stations/stationSlice'
import { dispatch, getState } from '@/store/access'

const noEntities = { ff: null, far: null, airline: null, airport: null, routes: null, aircraft: null }

function showFleet() {
  const { fleet } = getState().user.data
  dispatch(updateMapFilter({ ...mapDefaults.filter, ff: true, far: fleet ?? null }))
  dispatch(fetchFleetTracker())
}

/** Sets the map up for the mode that was just chosen. */
export function enterMode(mode: MapMode) {
  if (mode === 'fleet-tracker') {
    showFleet()
  } else if (mode === 'live') {
    setParams({ current: 'live' })
    dispatch(updateMapFilter({ ...noEntities, station: null }))
  } else {
    setParams({ ff: false, key: 'Station', current: 'station' })
    dispatch(updateMapFilter(noEntities))
    dispatch(fetchStation())
  }
  dispatch(fetchData())
}

export function returnToLive() {
  dispatch(setMapInit({ map: 'live' }))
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
  }
}
