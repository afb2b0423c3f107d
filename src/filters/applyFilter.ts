import type { MapFilter } from '@/api/constants/mapFilter'
import { updateFilter, updateMapFilter } from '@/map/mapFiltersSlice'
import { fetchData, setFitElements } from '@/map/mapMarkersSlice'
import { dispatch, getState } from '@/store/access'

/** Changes the filter of the map, which follows at once. */
export function applyFilter(changes: Partial<MapFilter>) {
  dispatch(updateMapFilter(changes))
  dispatch(updateFilter({ enabled: true }))
  if (getState().settings.filterAutoFit) dispatch(setFitElements(true))
  dispatch(fetchData())
}
