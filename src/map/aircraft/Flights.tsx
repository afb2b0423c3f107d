import { type RefObject, useEffect, useMemo, useState } from 'react'
import { hasUserFilters } from '@/api/constants/mapFilter'
import { fetchFlightCard } from '@/map/mapCardsSlice'
import { fetchLiveEmergenciesFlights, fetchLiveMostTrackedFlights } from '@/map/mapMarkersSlice'
import type { MapHandle } from '@/platform/map/types'
import { dispatch, getState } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { LiveFlightLabelManager } from './labels/LiveFlightLabelManager'
import { getMaxVisibleLabels } from './labels/labelSize'
import type { QZMarker, QZMarkerProps } from './QZMarker'
import { throttledRouteUpdates } from './routeUpdates'
import { type SelectionSurroundings, useFlightSelection } from './useFlightSelection'
import { useMarkerElements } from './useMarkerElements'

const LISTS_INTERVAL = 60_000 // ms
const MANY = 251 // aircraft; from here on their number makes no difference to any of them

interface FlightsProps extends SelectionSurroundings {
  map: RefObject<MapHandle | null>
}

/** The aircraft of the map. */
export function Flights({ map, ...surroundings }: FlightsProps) {
  const { mapController, dimensions } = surroundings
  const markers = useSelector(state => state.mapMarkers.data)
  const { filters, enabled, zoom } = useSelector(state => state.mapFilters)
  const mapOptions = useSelector(state => state.mapOptions)
  const units = useSelector(state => state.settings.units)
  const playback = useSelector(state => state.mapCards.playback)

  const [drawn] = useState(() => new Map<string, QZMarker>())
  const hasEntityFilter = filters.routes || filters.airport || filters.airline || filters.aircraft
  // biome-ignore lint/correctness/useExhaustiveDependencies: each answer may bring other aircraft to show.
  useEffect(() => {
    if (hasEntityFilter) mapController('fitToElements')
  }, [markers])
  const selection = useFlightSelection(surroundings, drawn)
  const callbacks = useMarkerCallbacks(mapController, selection, drawn)

  useEffect(() => {
    const update = () => {
      dispatch(fetchLiveMostTrackedFlights())
      dispatch(fetchLiveEmergenciesFlights())
    }
    update()
    const timer = setInterval(update, LISTS_INTERVAL)
    return () => clearInterval(timer)
  }, [])

  const ranges = enabled && hasUserFilters(filters) ? filters : undefined
  const selectedId = Number(filters.flightid)
  const count = Math.min(markers.length, MANY)
  const maxVisibleLabels = getMaxVisibleLabels(mapOptions)
  const common = useMemo(
    () => ({
      ...callbacks,
      selectedId,
      zoom,
      count,
      altitude: ranges?.altitude,
      speed: ranges?.speed,
      labels: mapOptions.showLabels,
      maxVisibleLabels,
      mapOptions,
      units,
      playback,
    }),
    [
      callbacks,
      selectedId,
      zoom,
      count,
      ranges?.altitude,
      ranges?.speed,
      maxVisibleLabels,
      mapOptions,
      units,
      playback,
    ],
  )
  const elements = useMarkerElements(markers, common, drawn)
  return (
    <LiveFlightLabelManager map={map} mapSize={dimensions} markers={markers}>
      {elements}
    </LiveFlightLabelManager>
  )
}

type MarkerCallbacks = Pick<
  QZMarkerProps,
  'onPress' | 'markerSelectedMoved' | 'markerAdded' | 'markerRemoved' | 'updateFlightCard'
>

function useMarkerCallbacks(
  mapController: FlightsProps['mapController'],
  selection: ReturnType<typeof useFlightSelection>,
  drawn: Map<string, QZMarker>,
): MarkerCallbacks {
  const [routes] = useState(throttledRouteUpdates)
  useEffect(() => routes.stop, [routes])

  const [callbacks] = useState(
    (): MarkerCallbacks => ({
      onPress: selection.press,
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
