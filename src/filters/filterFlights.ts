/*
 * Switches single map filters on and off from outside the filter form, and fills in fields that a
 * stored filter lacks. filterFlights works out the whole change from the filter as it was at the
 * start, then stores it and only then fetches, so that the request goes by the new filter.
 */
import { type MapFilter, mapDefaults, routesAt } from '@/api/constants/mapFilter'
import { resetFilter, updateFilter, updateMapFilter } from '@/map/mapFiltersSlice'
import { fetchData, setFitElements } from '@/map/mapMarkersSlice'
import { checkAirport } from '@/map/searchSlice'
import { dispatch, getState } from '@/store/access'

/**
 * Each of these replaces the whole filter; other keys are added to it.
 */
const entities = ['airline', 'airport', 'aircraft']

/** Filters the map from a flight or airport card; the same filter again switches it off. */
export function filterFlights(
  key?: keyof MapFilter,
  value: string | false = false,
  keep: (keyof MapFilter)[] = [],
) {
  const { settings, mapFilters } = getState()
  const current = mapFilters.filters
  // A filter changed by hand is no longer the preset. Without a key this is all that changes.
  let changed: Partial<MapFilter> = { ...current, preset: null }

  // A key without a value clears that field too.
  if (key && (!value || current[key] === value)) {
    changed = { ...changed, [key]: null }
  } else if (key === 'airport' && value && current.routes === routesAt(value)) {
    // The routes from and to an airport count as a filter by that airport, so asking for it again
    // clears both fields.
    changed = { ...changed, routes: null, airport: null }
    dispatch(updateFilter({ enabled: true }))
  } else if (key && value) {
    dispatch(setFitElements(key !== 'airport' && settings.filterAutoFit))
    if (entities.includes(key)) {
      dispatch(resetFilter())
      // The flight id comes from the state read before resetFilter.
      changed = { [key]: value, flightid: current.flightid } // the open flight card stays
      if (key === 'airport') dispatch(checkAirport(value))
    } else changed = { ...changed, [key]: value }
    dispatch(updateFilter({ enabled: true }))
  }

  // Matters mostly after an entity has replaced the filter. The key itself is left out, or its old
  // value would undo the change just made.
  for (const kept of keep) if (kept !== key) changed = { ...changed, [kept]: current[kept] }
  dispatch(updateMapFilter(changed))
  dispatch(fetchData())
}

/** Gives a filter from an older version the fields that it lacks. */
export function completeMapFilter() {
  const { filters } = getState().mapFilters
  const keys = (filter: object) => Object.keys(filter).sort().join()
  // Sorted names are compared, so the order of fields is no difference. Stored values are spread
  // last and win over the defaults.
  if (keys(filters) !== keys(mapDefaults.filter))
    dispatch(updateMapFilter({ ...mapDefaults.filter, ...filters }))
}
