import { useEffect, useLayoutEffect, useRef, useState } from 'react'
import { shouldUpdateMap } from '@/core/navigation'
import { validate } from '@/geo/geometry'
import { closeFlightCard } from '@/map/closeFlightCard'
import {
  discardAirportCard,
  fetchFlightCard,
  hasFlightCard,
  manageToCardStack,
  markerStateOf,
  openCard,
  toggleFollowFlight,
  toggleSeeRoute,
} from '@/map/mapCardsSlice'
import type { MapController } from '@/map/mapController'
import { updateMapFilter } from '@/map/mapFiltersSlice'
import { fetchData } from '@/map/mapMarkersSlice'
import { isFleetMode } from '@/map/mapMode'
import { discardRoute, fetchRoute } from '@/map/mapRoutesSlice'
import type { QZMarker } from '@/map/QZMarker'
import { dispatch, getState } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { type Press, selectionPadding } from './selectionCamera'

export interface SelectionSurroundings {
  mapController: MapController
  mapMarkerClicked(): void
  edgePaddingWidth: number
  fullScreen: boolean // the map stands beside the page column
  dimensions: { width: number; height: number; scale: number }
}

/** An aircraft as the map draws it. */
type DrawnAircraft = Pick<QZMarker, 'data' | 'position'>

const CAMERA_MOVE = 400 // ms
const LONG_AWAY = 5 * 60_000 // ms

const selectedId = () => Number(getState().mapFilters.filters.flightid) || 0

function makeSelection(surroundings: () => SelectionSurroundings, drawn: Map<string, DrawnAircraft>) {
  let shownId = 0 // the flight that card and camera have turned to
  let movingUntil = 0
  let reportedAt = 0 // position time of that flight
  let isOutdated = false // its card tells of another time than the map

  function moveCamera({ position }: DrawnAircraft, press: Press) {
    const { mapController, fullScreen: isSplitView, edgePaddingWidth, dimensions } = surroundings()
    const hasCard = hasFlightCard(getState().mapCards)
    const edgePadding = selectionPadding(press, { hasCard, isSplitView, edgePaddingWidth, dimensions })
    if (!edgePadding || !validate(position)) return
    const zoom = 'zoom' in press ? press.zoom : undefined
    mapController('animateCamera', position, CAMERA_MOVE, { edgePadding, animated: true, zoom })
    movingUntil = Date.now() + CAMERA_MOVE + 50
  }

  function askForCard({ data, position }: DrawnAircraft) {
    reportedAt = data.info.fch
    isOutdated = false
    dispatch(fetchFlightCard({ data, position }, Date.now() < movingUntil))
  }

  /** Ends what belongs to the shown flight alone. */
  function leave() {
    const { mapCards, user } = getState()
    if (mapCards.seeRoute) dispatch(toggleSeeRoute())
    if (mapCards.followFlight) dispatch(toggleFollowFlight())
    if (!isFleetMode() || user.data.fleet) dispatch(discardRoute(shownId))
    shownId = 0
  }

  function show(aircraft: DrawnAircraft, press: Press) {
    if (shownId) {
      leave()
      dispatch(updateMapFilter({ ff: isFleetMode() }))
    }
    shownId = selectedId()
    moveCamera(aircraft, press)
    dispatch(manageToCardStack(shownId))
    askForCard(aircraft)
    dispatch(openCard('flight'))
    dispatch(discardAirportCard())
  }

  function close(userAction: boolean) {
    leave()
    if (!getState().mapCards.airport) dispatch(manageToCardStack('pop'))
    closeFlightCard(userAction)
  }

  /** Turns card and camera to the selected flight, as soon as it is on the map. */
  function follow(press: Press = { center: true, zoom: 6 }) {
    const id = selectedId()
    if (id === shownId) return
    const aircraft = drawn.get(String(id))
    if (aircraft) show(aircraft, press)
    else if (!id) close(true)
  }

  function deselect() {
    const wasAlone = getState().mapFilters.filters.ff && !isFleetMode() // its route was shown
    dispatch(updateMapFilter({ flightid: null, ff: isFleetMode() }))
    if (wasAlone) dispatch(fetchData())
    follow()
  }

  return {
    follow,
    /** A press on an aircraft selects it, one on the selected aircraft nothing any more. */
    press(aircraft: DrawnAircraft, point: Press) {
      const flightid = Number(aircraft.data.id)
      if (flightid === selectedId()) return deselect()
      surroundings().mapMarkerClicked()
      dispatch(updateMapFilter({ flightid }))
      follow(point)
    },
    /** An answer has come. An aircraft that it lacks is gone, and selected again should it come back. */
    checkPresence() {
      if (!shownId || !shouldUpdateMap()) return
      const aircraft = drawn.get(String(shownId))
      if (!aircraft) return close(false)
      const isPlayback = getState().mapCards.playback.enabled
      const { fch } = aircraft.data.info
      const passed = fch - reportedAt
      reportedAt = fch
      // Playback that loops begins anew.
      if (isOutdated || (isPlayback && passed < 0)) askForCard(aircraft)
      // A page has covered the map meanwhile: its trail would cut the corners.
      else if (!isPlayback && passed > LONG_AWAY)
        dispatch(fetchRoute(shownId, markerStateOf(aircraft.data, aircraft.position)))
      // Another flight was asked for in vain: the open card goes on with its own.
      else if (!drawn.has(String(selectedId()))) dispatch(updateMapFilter({ flightid: shownId }))
    },
    /** The map turns to another time, and has dropped the trail with all aircraft. */
    mapCleared() {
      isOutdated = true
    },
    /** Another part of the app has closed the card. */
    cardClosed() {
      if (!shownId || !shouldUpdateMap()) return
      if (getState().mapCards.userAction) deselect()
      else leave()
    },
    /** A page or a link asks for a flight. One that is selected already may have gone out of sight. */
    find(id: number) {
      const aircraft = id === shownId && drawn.get(String(id))
      if (aircraft) moveCamera(aircraft, { center: true })
    },
    refetchCard() {
      if (shownId) dispatch(fetchFlightCard({ id: shownId }))
    },
  }
}

/**
 * The one selected aircraft is the `flightid` of the map filter, whoever sets it: a press, a search or a link. Card
 * and camera follow it.
 */
export function useFlightSelection(surroundings: SelectionSurroundings, drawn: Map<string, DrawnAircraft>) {
  const latest = useRef(surroundings)
  latest.current = surroundings
  const [selection] = useState(() => makeSelection(() => latest.current, drawn))

  const markers = useSelector(state => state.mapMarkers.data)
  const flightid = useSelector(state => state.mapFilters.filters.flightid)
  // biome-ignore lint/correctness/useExhaustiveDependencies: a flight asked for may come with any answer.
  useEffect(() => selection.follow(), [selection, markers, flightid])

  const wantedId = useSelector(state => Number(state.search.checkLive))
  useEffect(() => {
    if (wantedId) selection.find(wantedId)
  }, [selection, wantedId])

  // Changes with each answer alone: after an outage the map is empty, but nothing is gone.
  const answeredAt = useSelector(state => state.mapMarkers.lastMapUpdate)
  useEffect(() => {
    if (answeredAt) selection.checkPresence()
    else selection.mapCleared()
  }, [selection, answeredAt])

  const hasCard = useSelector(state => hasFlightCard(state.mapCards))
  const hadCard = useRef(hasCard)
  // At once: by the next press it would be about another flight.
  useLayoutEffect(() => {
    if (hadCard.current && !hasCard) selection.cardClosed()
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
