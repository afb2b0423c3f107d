/*
 * Opens a bookmark by its type, through a page, the map's focus or the map's setup. Airports are
 * filtered by their ICAO code whatever designator the user prefers.
 */
import type { Bookmark, MapView } from '@/contract/account'
import { focusMap, goBack, navigate } from '@/core/navigation'
import { setMapInit } from '@/core/settingsSlice'
import { resetFilter, updateMapFilter } from '@/map/mapFiltersSlice'
import { dispatch } from '@/store/access'
import { stationOf } from './stationOf'

function showAirport(icao: string) {
  focusMap({ type: 'airport', id: icao })
  // Clears the old filter before the new one is set; the other way round nothing would remain of
  // it.
  dispatch(resetFilter())
  dispatch(updateMapFilter({ routes: `${icao}-,-${icao}` })) // what leaves or reaches it
}

/**
 * A bookmark keeps longitude first, focusMap takes latitude first.
 */
function showView({ center: [longitude, latitude], zoom }: MapView) {
  focusMap({ location: [latitude, longitude, zoom - 1] })
}

/** Opens what a bookmark names. */
export function openBookmark(bookmark: Bookmark) {
  const { type, params, alna, label } = bookmark
  switch (type) {
    case 'registration':
      return navigate('AircraftPage', { registration: String(params) })
    case 'airline':
      return navigate('NewAirlinePage', { icao: String(params), name: alna || label })
    case 'airport':
      return showAirport(String(params))
    case 'station':
      // Leaves the current page before the station's map setup is dispatched.
      goBack()
      return dispatch(setMapInit({ map: stationOf(bookmark) }))
    case 'map':
      return showView(params as MapView)
  }
}
