/*
 * Hands the live map's trails, with the markers and filters that apply to them, from the store to
 * Routes. The selectors stand before the early return, since React needs the same hooks in the
 * same order on each render.
 */
import { useSelector } from '@/store/hooks'
import { selectIsEmptied } from './mapMarkersSlice'
import { Routes } from './Routes'

/** The trails of the live map. */
export function MapRoutes() {
  const routes = useSelector(state => state.mapRoutes.data)
  const markers = useSelector(state => state.mapMarkers.data)
  const filters = useSelector(state => state.mapFilters.filters)
  const enabled = useSelector(state => state.mapFilters.enabled)
  const showFiledFlightPlan = useSelector(state => state.mapOptions.showFiledFlightPlan)
  // Trails go with the aircraft.
  if (useSelector(selectIsEmptied)) return null
  return (
    <Routes
      routes={routes}
      markers={markers}
      filters={filters}
      filtersEnabled={enabled}
      showFiledFlightPlan={showFiledFlightPlan}
    />
  )
}
