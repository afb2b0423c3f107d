import { setParams } from '@/core/navigation'
import type { MapMode } from '@/core/settingsSlice'
import { fleetFilter } from '@/fleet/fleet'
import { fetchFleetTracker } from '@/fleet/fleetTrackerSlice'
import { updateMapFilter } from '@/map/mapFiltersSlice'
import { fetchData } from '@/map/mapMarkersSlice'
import { noEntities, showLiveMap } from '@/map/mapMode'
import { fetchStation } from '@/stations/stationSlice'
import { dispatch, getState } from '@/store/access'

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

/** The receiver that was shown when the app closed comes back; the fleet does not. */
export function resumeMode() {
  const { map } = getState().settings
  if (map === 'fleet-tracker') {
    dispatch(updateMapFilter({ ...noEntities, station: null }))
    showLiveMap()
  } else if (typeof map === 'object') {
    dispatch(fetchStation())
  }
}
