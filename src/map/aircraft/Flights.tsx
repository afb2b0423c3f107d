/*
 * Draws the map's aircraft from the store and keeps what surrounds them up to date. Markers,
 * filters and options go through useMarkerElements into elements, which are wrapped in the label
 * manager. One map of drawn markers, filled and emptied by the marker callbacks, is shared with
 * the flight selection and the elements. Moves of a marker come back through those callbacks,
 * which drive the camera and the throttled route updates. Apart from this, two lists of live
 * flights are fetched again at an interval.
 */
import { type RefObject, useEffect, useMemo, useState } from 'react'
import { maxMarkersAnimation } from '@/api/constants/limits'
import { hasEntityFilter, hasUserFilters } from '@/api/constants/mapFilter'
import { repeatInFront } from '@/loading/inFront'
import { getMaxVisibleLabels } from '@/map/labelSize'
import { fetchFlightCard } from '@/map/mapCardsSlice'
import { fetchLiveEmergenciesFlights, fetchLiveMostTrackedFlights } from '@/map/mapMarkersSlice'
import type { AircraftMarkerProps, QZMarker } from '@/map/QZMarker'
import type { MapHandle } from '@/platform/map/types'
import { dispatch, getState } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { LiveFlightLabelManager } from './labels/LiveFlightLabelManager'
import { FEW } from './marker/aircraftLook'
import { throttledRouteUpdates } from './routeUpdates'
import { type SelectionSurroundings, useFlightSelection } from './useFlightSelection'
import { useMarkerElements } from './useMarkerElements'

const LISTS_INTERVAL = 60_000 // ms

/** Aircraft change with their number at some limits alone; any other new number would draw them all anew. */
const steadyCount = (count: number, limits: number[]) =>
  Math.max(0, ...limits.map(limit => (count > limit ? limit + 1 : count === limit ? limit : 0)))

interface FlightsProps extends SelectionSurroundings {
  map: RefObject<MapHandle | null>
}

/** The aircraft of the map. */
export function Flights({ map, ...surroundings }: FlightsProps) {
  const { mapController, dimensions } = surroundings
  const markers = useSelector(state => state.mapMarkers.data)
  // One by one: the slice changes with every answer.
  const filters = useSelector(state => state.mapFilters.filters)
  const enabled = useSelector(state => state.mapFilters.enabled)
  const zoom = useSelector(state => state.mapFilters.zoom)
  const mapOptions = useSelector(state => state.mapOptions)
  const units = useSelector(state => state.settings.units)
  const playback = useSelector(state => state.mapCards.playback)

  // The same Map lives as long as the component. It is changed in place, so adding or removing a
  // marker causes no render.
  const [drawn] = useState(() => new Map<string, QZMarker>())
  // biome-ignore lint/correctness/useExhaustiveDependencies: each answer may bring other aircraft to show.
  useEffect(() => {
    if (hasEntityFilter(filters)) mapController('fitToElements')
  }, [markers])
  const selection = useFlightSelection(surroundings, drawn)
  const callbacks = useMarkerCallbacks(mapController, selection, drawn)

  // The first fetch is immediate. What repeatInFront returns goes back to React as the cleanup of
  // this effect.
  useEffect(() => {
    const update = () => {
      dispatch(fetchLiveMostTrackedFlights())
      dispatch(fetchLiveEmergenciesFlights())
    }
    update()
    return repeatInFront(update, LISTS_INTERVAL)
  }, [])

  const maxVisibleLabels = getMaxVisibleLabels(mapOptions)
  // With a single limit of 100, 99 markers give 0, 100 give 100, and both 101 and 500 give 101.
  // Comparisons with a limit thus come out as for the true number, while the elements see few
  // changes.
  const count = steadyCount(markers.length, [maxMarkersAnimation, FEW, maxVisibleLabels])
  const common = useMemo(
    () => ({
      ...callbacks,
      zoom,
      labels: mapOptions.showLabels,
      maxVisibleLabels,
      mapOptions,
      units,
    }),
    [callbacks, zoom, maxVisibleLabels, mapOptions, units],
  )
  // With the filters off or empty, the selected flight's id is still passed on, without the rest.
  const shown = enabled && hasUserFilters(filters) ? filters : { flightid: filters.flightid }
  const elements = useMarkerElements(markers, common, { count, playback }, shown, drawn)
  return (
    <LiveFlightLabelManager map={map} mapSize={dimensions} markers={markers}>
      {elements}
    </LiveFlightLabelManager>
  )
}

type MarkerCallbacks = Pick<
  AircraftMarkerProps,
  'onPress' | 'markerSelectedMoved' | 'markerAdded' | 'markerRemoved' | 'updateFlightCard'
>

function useMarkerCallbacks(
  mapController: FlightsProps['mapController'],
  selection: ReturnType<typeof useFlightSelection>,
  drawn: Map<string, QZMarker>,
): MarkerCallbacks {
  // Made once from the initializer. Its stop is handed over as a bare function on unmount, so it
  // must work without `this`.
  const [routes] = useState(throttledRouteUpdates)
  useEffect(() => routes.stop, [routes])

  // Created once, so the callbacks keep their identity through every render. They also keep the
  // mapController and selection.press of the first render, which must therefore stay valid for the
  // component's whole life.
  const [callbacks] = useState(
    (): MarkerCallbacks => ({
      onPress: selection.press,
      // Reads the store at the time of the call, because values captured here would stay those of
      // the first render. A flight that is neither selected nor has a route is dropped early. Ids
      // are compared as numbers, and an undefined flightid becomes NaN, which matches no flight.
      markerSelectedMoved(id, position, isReport, previousSource, source) {
        const { mapFilters, mapRoutes, mapCards } = getState()
        const isSelected = Number(id) === Number(mapFilters.filters.flightid)
        if (!isSelected && !mapRoutes.data[id]) return
        if (isSelected && mapCards.followFlight) mapController('setCamera', position)
        const tell = isReport ? routes.report : routes.step
        tell(id, position, isReport, previousSource, source)
      },
      markerAdded: marker => drawn.set(marker.data.id, marker),
      markerRemoved: id => drawn.delete(id),
      updateFlightCard: flight => dispatch(fetchFlightCard(flight, false)),
    }),
  )
  return callbacks
}
