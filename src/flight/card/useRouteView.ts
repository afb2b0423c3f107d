import { useEffect, useEffectEvent, useRef } from 'react'
import { convert } from '@/geo/geometry'
import { CARD_HEIGHT } from '@/map/heights'
import { hasFlightCard, toggleFollowFlight, toggleSeeRoute } from '@/map/mapCardsSlice'
import type { MapController } from '@/map/mapController'
import { updateMapFilter } from '@/map/mapFiltersSlice'
import { fetchData } from '@/map/mapMarkersSlice'
import { isFleetMode } from '@/map/mapMode'
import type { LatLng } from '@/platform/capabilities'
import type { Region } from '@/platform/map/types'
import { dispatch, getState } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { getDimensions, isModeSplitView } from '@/ui/screen'

const MARGIN = 100 // points around the route
const CARD = 292 // points, with the card below it

function routePoints(): object[] {
  const { mapCards, mapRoutes } = getState()
  const { fid, aporgla, aporglo, apdstla, apdstlo } = mapCards.data
  const airports = [convert(aporgla, aporglo), convert(apdstla, apdstlo)].filter(
    (end): end is LatLng => !!end,
  )
  const track = (fid && mapRoutes.data[fid]) || []
  const points = [...airports, ...track.flatMap(({ coords }) => coords)]
  return points.length ? [...points, mapCards.dynamicCoords] : []
}

function freeArea() {
  const column = isModeSplitView()
  const { scale } = getDimensions()
  return {
    edgePadding: {
      top: MARGIN * scale,
      right: MARGIN * scale,
      bottom: (column ? MARGIN : CARD) * scale,
      left: (column + MARGIN) * scale,
    },
    // A route around half the world takes all that the card leaves free.
    leastPadding: { bottom: column ? 0 : CARD_HEIGHT * scale, left: column * scale },
  }
}

/** Shows the selected flight alone with its whole route, and afterwards the map as it was. */
export function useRouteView(mapController: MapController) {
  const before = useRef<Region>(undefined)

  function show() {
    if (getState().mapCards.followFlight) dispatch(toggleFollowFlight())
    const points = routePoints()
    dispatch(updateMapFilter({ ff: true }))
    before.current = points.length ? getState().mapRegion.region : undefined
    if (points.length) mapController('fitToCoordinates', points, 700, freeArea())
  }

  function leave() {
    dispatch(updateMapFilter({ ff: isFleetMode() }))
    if (before.current) mapController('animateToRegion', before.current, 800, {})
    before.current = undefined
  }

  // Back, or the flight's end, may close the card while its route shows: nothing would be left on the map.
  const hasCard = useSelector(state => hasFlightCard(state.mapCards))
  const end = useEffectEvent(() => {
    const { mapFilters, mapCards } = getState()
    // An airport's card moves the map itself.
    if (before.current && !mapCards.airport) mapController('animateToRegion', before.current, 800, {})
    before.current = undefined
    if (!mapFilters.filters.ff || isFleetMode()) return
    dispatch(updateMapFilter({ ff: false }))
    dispatch(fetchData())
  })
  useEffect(() => {
    if (!hasCard) end()
  }, [hasCard])

  return function toggle() {
    if (getState().mapCards.seeRoute) leave()
    else show()
    dispatch(toggleSeeRoute())
    dispatch(fetchData()) // the other flights go, or come back, at once
  }
}
