import { getZoomFromRegion, isSameRegion } from '@/geo/region'
import { toggleFollowFlight } from '@/map/mapCardsSlice'
import { updateFilter } from '@/map/mapFiltersSlice'
import { fetchData } from '@/map/mapMarkersSlice'
import { updateRegion } from '@/map/mapRegionSlice'
import type { Region } from '@/platform/map/types'
import { dispatch, getState } from '@/store/access'

// While the camera follows an aircraft it comes to rest at every step: only one of so many counts.
const FOLLOWED_MOVES = 120

/** Tells the live loop the zoom of a region, and starts it anew. */
export function setZoom(width: number, region: Region = getState().mapRegion.region) {
  const { mapFilters, mapMarkers, mapCards } = getState()
  const zoom = getZoomFromRegion(region, width)
  dispatch(updateFilter(zoom === mapFilters.zoom ? { timestamp: false } : { zoom, timestamp: false }))
  // A followed aircraft moves the map again and again: on a slow line no answer would ever arrive.
  if (!(mapCards.followFlight && mapMarkers.isFetching)) dispatch(fetchData())
}

/** Takes in where the map looks, each time it has come to rest. */
export function makeRegionChanges(width: () => number) {
  let followedMoves = 0
  return function regionChangeRequest(region: Region) {
    const { mapCards, mapOptions, mapRegion } = getState()
    if (isSameRegion(region, mapRegion.region)) return // its aircraft are here or on their way
    const counts = !mapCards.followFlight || followedMoves % FOLLOWED_MOVES === 0
    // The airspace names follow every move.
    if (counts || mapOptions.showATCboundaries) dispatch(updateRegion(region))
    if (!counts) {
      followedMoves++
      return
    }
    followedMoves = mapCards.followFlight ? 1 : 0
    setZoom(width(), region)
  }
}

/** A drag by the user ends the following of an aircraft. */
export function stopFollowing() {
  if (getState().mapCards.followFlight) dispatch(toggleFollowFlight())
}
