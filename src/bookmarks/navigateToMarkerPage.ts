/*
 * Sends each kind of bookmark to its place: aircraft and airlines open a page, airports and saved
 * views move the map, and a station goes back and sets up the map.
 */
import { routesAt } from '@/api/constants/mapFilter'
import type { Bookmark, MapView } from '@/contract/account'
import { focusMap, goBack, navigate } from '@/core/navigation'
import { setMapInit } from '@/core/settingsSlice'
import { formatDesignator } from '@/format/units'
import { resetFilter, updateMapFilter } from '@/map/mapFiltersSlice'
import { dispatch, getState } from '@/store/access'
import { stationOf } from './stationOf'

function showAirport(icao: string, iata?: string) {
  // With IATA designators LPPT and LIS give LIS; without a primary code the ICAO one serves.
  const { primary = icao } = formatDesignator(icao, iata, getState().settings.units.designator)
  focusMap({ type: 'airport', id: icao })
  // The reset comes first, or it would wipe the new route filter.
  dispatch(resetFilter())
  dispatch(updateMapFilter({ routes: routesAt(primary) }))
}

/**
 * Swaps the stored order: [10, 50] at zoom 7 becomes [50, 10, 6].
 */
function showView({ center: [longitude, latitude], zoom }: MapView) {
  focusMap({ location: [latitude, longitude, zoom - 1] })
}

/** Opens what a bookmark names. */
export function navigateToMarkerPage(bookmark: Bookmark) {
  const { type, params, alna, iata, label } = bookmark
  switch (type) {
    case 'registration':
      return navigate('AircraftPage', { registration: String(params) })
    case 'airline':
      return navigate('NewAirlinePage', { icao: String(params), name: alna || label })
    case 'airport':
      return showAirport(String(params), iata)
    case 'station':
      goBack()
      return dispatch(setMapInit({ map: stationOf(bookmark) }))
    case 'map':
      return showView(params as MapView)
  }
}
