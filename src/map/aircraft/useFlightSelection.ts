import { useEffect, useRef, useState } from 'react'
import { validate } from '@/api/geo/geometry'
import { shouldUpdateMap } from '@/core/navigation'
import type { MapController } from '@/map/camera/mapController'
import {
  addToLastOpenCards,
  discardAirportCard,
  discardFlightCard,
  fetchFlightCard,
  hasFlightCard,
  manageToCardStack,
  openCard,
  toggleFollowFlight,
  toggleSeeRoute,
} from '@/map/mapCardsSlice'
import { updateMapFilter } from '@/map/mapFiltersSlice'
import { discardRoute } from '@/map/mapRoutesSlice'
import { dispatch, getState } from '@/store/access'
import { useSelector } from '@/store/hooks'
import type { QZMarker } from './QZMarker'
import { type Press, selectionPadding } from './selectionCamera'

export interface SelectionSurroundings {
  mapController: MapController
  mapMarkerClicked(): void
  edgePaddingWidth: number
  fullScreen: boolean // the map stands beside the page column
  dimensions: { width: number; height: number; scale: number }
}

const CAMERA_MOVE = 400 // ms

function makeSelection(surroundings: () => SelectionSurroundings) {
  let selected: QZMarker | undefined
  let movingUntil = 0
  const isMoving = () => Date.now() < movingUntil

  function moveCamera({ position }: QZMarker, press?: Press) {
    const { mapController, fullScreen: isSplitView, edgePaddingWidth, dimensions } = surroundings()
    const hasCard = hasFlightCard(getState().mapCards)
    const edgePadding = selectionPadding(press, { hasCard, isSplitView, edgePaddingWidth, dimensions })
    if (!edgePadding || !validate(position)) return
    const zoom = press && 'zoom' in press ? press.zoom : undefined
    mapController('animateCamera', position, CAMERA_MOVE, { edgePadding, animated: true, zoom })
    movingUntil = Date.now() + CAMERA_MOVE + 50
  }

  function deselectMarker(fid: string | number, clearsFilter = false, closesCard = true) {
    if (!shouldUpdateMap()) return
    const { settings, mapCards, user } = getState()
    const isFleet = settings.map === 'fleet-tracker'
    selected = undefined
    if (clearsFilter) dispatch(updateMapFilter({ flightid: null, ff: isFleet }))
    if (mapCards.seeRoute) dispatch(toggleSeeRoute())
    if (mapCards.followFlight) dispatch(toggleFollowFlight())
    if (closesCard) {
      if (!mapCards.airport) dispatch(manageToCardStack('pop'))
      dispatch(discardFlightCard(clearsFilter))
    }
    if (!isFleet || user.data.fleet) dispatch(discardRoute(fid))
  }

  function markerClick(marker: QZMarker, press?: Press) {
    const { id } = marker.data
    if (selected?.data.id === id) return deselectMarker(id, true)
    surroundings().mapMarkerClicked()
    if (selected) deselectMarker(selected.data.id, true, false)

    selected = marker
    const flightid = Number(id)
    moveCamera(marker, press)
    dispatch(updateMapFilter({ flightid }))
    dispatch(manageToCardStack(flightid))
    dispatch(fetchFlightCard(marker, isMoving()))
    dispatch(openCard('flight'))
    dispatch(addToLastOpenCards('flight', flightid))
    dispatch(discardAirportCard())
  }

  return {
    markerClick,
    deselectMarker,
    selectedId: () => Number(selected?.data.id ?? 0),
    refetchCard() {
      if (selected) dispatch(fetchFlightCard(selected, isMoving()))
    },
  }
}

/** The one selected aircraft: chosen by a press, or by the flight that another part of the app asks for. */
export function useFlightSelection(surroundings: SelectionSurroundings, markers: Map<string, QZMarker>) {
  const latest = useRef(surroundings)
  latest.current = surroundings
  const [selection] = useState(() => makeSelection(() => latest.current))

  const drawn = useSelector(state => state.mapMarkers.data)
  const flightid = useSelector(state => state.mapFilters.filters.flightid)
  // biome-ignore lint/correctness/useExhaustiveDependencies: a flight asked for may come with any answer.
  useEffect(() => {
    const wanted = flightid && Number(flightid) !== selection.selectedId() && markers.get(String(flightid))
    if (wanted) selection.markerClick(wanted, { center: true, zoom: 6 })
  }, [selection, markers, drawn, flightid])

  const hasCard = useSelector(state => hasFlightCard(state.mapCards))
  const hadCard = useRef(hasCard)
  useEffect(() => {
    // An aircraft that was deselected closed its card itself; here the card was closed by others.
    const selectedId = selection.selectedId()
    if (hadCard.current && !hasCard && selectedId) {
      const { userAction } = getState().mapCards
      selection.deselectMarker(selectedId, userAction, userAction)
    }
    hadCard.current = hasCard
  }, [selection, hasCard])

  const locale = useSelector(state => state.settings.locale)
  const shownLocale = useRef(locale)
  useEffect(() => {
    if (shownLocale.current !== locale) selection.refetchCard()
    shownLocale.current = locale
  }, [selection, locale])

  return selection
}
