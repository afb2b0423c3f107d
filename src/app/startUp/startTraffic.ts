import { resumeMode } from '@/app/map/mapModes'
import { completeMapFilter } from '@/filters/filterFlights'
import { setZoom } from '@/map/camera/regionChanges'
import { closeCard } from '@/map/mapCardsSlice'
import { updateMapFilter } from '@/map/mapFiltersSlice'
import { updateRegion } from '@/map/mapRegionSlice'
import { device } from '@/platform/device'
import { regionInView } from '@/platform/map/geo/camera'
import { dispatch, getState } from '@/store/access'
import { setDimensions } from '@/ui/screen'

/** Starts the live loop with what was stored: the aircraft are on their way while the map is still being made. */
export function startTraffic() {
  const size = device.window()
  setDimensions(size)
  dispatch(closeCard())
  dispatch(updateMapFilter({ flightid: null, ff: null }))
  completeMapFilter()
  resumeMode()
  dispatch(updateRegion(regionInView(getState().mapRegion.region, size)))
  setZoom(size.width)
}
