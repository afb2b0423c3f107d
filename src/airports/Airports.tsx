/*
 * Chooses the airports to pin and turns presses into changes of the open card. The loaded list is
 * cut down by zoom and region, then joined by the open airport or, without one, by the two ends of
 * the current flight. Presses go the other way, through the store, and come back as a new
 * selection.
 */
import { useCallback, useMemo } from 'react'
import { initAirports } from '@/api/reference/airports'
import type { AirportTuple } from '@/contract/airports'
import { useLoading } from '@/loading/useLoading'
import { closeFlightCard } from '@/map/closeFlightCard'
import { discardAirportCard, selectAirportCard } from '@/map/mapCardsSlice'
import type { MapController } from '@/map/mapController'
import { dispatch, getState } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { AirportMarker } from './AirportMarker'
import { airportsInView, airportsOfFlight, withAirports } from './airportChoice'
import { useAirportCard } from './useAirportCard'

interface AirportsProps {
  mapMarkerClicked(): void
  mapController: MapController
}

/**
 * One shared array: a new empty one on each render would make the memo below compute again every
 * time.
 */
const NONE: AirportTuple[] = []
const sizes = ['l', 'm', 's']

/**
 * Groups the airports by size and keeps the server's order within a group. The filters further on
 * preserve this order.
 */
async function loadLargestFirst() {
  const airports = await initAirports()
  return sizes.flatMap(size => airports.filter(airport => airport[5] === size))
}

/** The airports of the map. */
export function Airports({ mapMarkerClicked, mapController }: AirportsProps) {
  const region = useSelector(state => state.mapRegion.region)
  const zoom = useSelector(state => state.mapFilters.zoom)
  const isWanted = useSelector(({ mapOptions, mapCards }) => mapOptions.showAirports && !mapCards.seeRoute)
  // Feeds the opacity: 10 aircraft among 30 airports give 0.33, below 0.5, so the pins fade to
  // 0.4. With no aircraft at all they stay at 1.
  const aircraft = useSelector(state => state.mapMarkers.data.length)
  const flight = useSelector(state => state.mapCards.data)
  const opened = useAirportCard()

  const { answer: all = NONE } = useLoading(loadLargestFirst, isWanted)
  const { airports, hasLargePins } = useMemo(() => airportsInView(all, zoom, region), [all, zoom, region])
  const ofFlight = useMemo(() => airportsOfFlight(flight), [flight])
  // Among few aircraft many pins would stand out.
  const opacity = aircraft && airports.length && aircraft / airports.length < 0.5 ? 0.4 : 1

  const press = useCallback(
    (airport: AirportTuple) => {
      // Read at the time of the press, so the callback needs no store values as dependencies and
      // the memoised pins keep theirs.
      const { mapCards, mapFilters } = getState()
      // A press on the open airport just closes its card; the camera stays where it is.
      if (mapCards.airport?.[0] === airport[0]) return void dispatch(discardAirportCard())
      mapMarkerClicked()
      if (mapFilters.filters.flightid) closeFlightCard(true)
      mapController('animateCamera', { latitude: airport[3], longitude: airport[4] })
      dispatch(selectAirportCard(airport))
    },
    [mapMarkerClicked, mapController],
  )

  return withAirports(airports, opened ? [opened] : ofFlight).map(airport => (
    <AirportMarker
      key={airport[0]}
      airport={airport}
      isSelected={airport[0] === opened?.[0]}
      isLarge={hasLargePins && airport[5] === 'l'}
      opacity={opacity}
      onPress={press}
    />
  ))
}
