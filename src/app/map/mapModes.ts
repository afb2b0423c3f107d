import { setParams } from '@/core/navigation'
import { type MapMode, setMapInit } from '@/core/settingsSlice'
import { fleetFilter } from '@/fleet/fleet'
import { fetchFleetTracker } from '@/fleet/fleetTrackerSlice'
import { updateMapFilter } from '@/map/mapFiltersSlice'
import { fetchData } from '@/map/mapMarkersSlice'
import { fetchStation } from '@/stations/stationSlice'
import { dispatch, getState } from '@/store/access'

const noEntities = { ff: null, far: null, airline: null, airport: null, routes: null, aircraft: null }

/** Sets the map up for the mode that was just chosen. */
export function enterMode(mode: MapMode) {
  if (mode === 'fleet-tracker') {
    dispatch(updateMapFilter(fleetFilter(getState().user.data.fleet)))
    dispatch(fetchFleetTracker())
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

/** The receiver that was shown when the app closed comes back; the fleet does not. */
export function resumeMode() {
  const { map } = getState().settings
  if (map === 'fleet-tracker') {
    dispatch(updateMapFilter({ ...noEntities, station: null }))
    returnToLive()
  } else if (typeof map === 'object') {
    dispatch(fetchStation())
  }
}
