import { saveUserFleet } from '@/core/userSlice'
import { updateMapFilter } from '@/map/mapFiltersSlice'
import { fetchData } from '@/map/mapMarkersSlice'
import { dispatch } from '@/store/access'
import { fleetFilter } from './fleet'
import { discardFleetTracker, fetchFleetTracker } from './fleetTrackerSlice'

/** In the fleet mode: another fleet takes the place of the one that the map and its list show. */
export function showFleet(fleet: string) {
  dispatch(discardFleetTracker())
  dispatch(saveUserFleet(fleet))
  dispatch(updateMapFilter(fleetFilter(fleet)))
  dispatch(fetchFleetTracker())
  dispatch(fetchData())
}
