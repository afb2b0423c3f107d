/*
 * Draws the station that the map mode names and brings the map to it once its record is there. The
 * end of a fetch runs showStation, which either goes back to the live map with a message, or moves
 * the camera, asks for the range and filters the map by the station. The range comes back through
 * the station state and adds the polygon.
 */
import { useEffect, useEffectEvent } from 'react'
import type { StationInfo } from '@/contract/stations'
import { convert } from '@/geo/geometry'
import { t } from '@/i18n/i18n'
import { hasFlightCard } from '@/map/mapCardsSlice'
import type { MapController } from '@/map/mapController'
import { updateMapFilter } from '@/map/mapFiltersSlice'
import { noEntities, showLiveMap } from '@/map/mapMode'
import { Circle, Marker, Polygon } from '@/platform/map/MapView'
import { dispatch, getState } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { useSnackbar } from '@/ui/popups/SnackbarProvider'
import { isIOSHomeBar, isModeSplitView } from '@/ui/screen'
import { receiverIcon } from './receiverIcon'
import { fetchStationRange } from './stationSlice'

interface StationProps {
  mapController: MapController
}

const RING = (50 / 3443.89849) * 6_378_100 // metres in 50 nautical miles
/**
 * Multiples of RING, which is about 92.6 km, so the outermost circle has a radius of about 463 km.
 * It alone is filled.
 */
const rings = [1, 2, 3, 4, 5]

/** The receiver station that the map shows in station mode, with its range. */
export function Station({ mapController }: StationProps) {
  const map = useSelector(state => state.settings.map)
  const { data, isFetching, error, range } = useSelector(state => state.station)
  const snackbar = useSnackbar()
  const target = typeof map === 'object' ? map : undefined
  const { coords, location } = data as StationInfo
  // Coordinates in the target win over those of the record, so the marker can show before the
  // record has come.
  const place = convert(
    target?.lat ?? coords?.lat ?? location?.lat,
    target?.lng ?? coords?.lng ?? location?.lng,
  )

  const showStation = useEffectEvent(() => {
    // The effect also runs on mount, perhaps before any answer. Without this check the station
    // would be given up too early.
    if (!target || !(data.sn || error)) return
    // A failed fetch and the record of another station both end here.
    if (data.sn !== target.sn) {
      snackbar.show({ text: `${target.sn}: ${t('errorFetchingData')}`, timeout: true })
      showLiveMap()
      return
    }
    if (!place) return
    mapController('animateCamera', place, 550, { animated: true, zoom: 5.5, edgePadding: edgePadding() })
    dispatch(fetchStationRange())
    dispatch(updateMapFilter({ ...noEntities, station: target.sn }))
  })
  // Tied to isFetching alone, so other renders do not pull the camera back to the station.
  useEffect(() => {
    if (!isFetching) showStation()
  }, [isFetching])

  if (!target || !place) return null
  return (
    <>
      {range.length > 0 && (
        <Polygon
          identifier="station-range"
          coordinates={range}
          fillColor="rgba(33, 89, 61, 0.35)"
          strokeColor="rgba(33, 89, 61, 0.8)"
          strokeWidth={2}
          zIndex={-1}
        />
      )}
      <Marker
        identifier="station"
        coordinate={place}
        image={receiverIcon}
        anchor={{ x: 0.5, y: 0.9 }}
        zIndex={-1}
      />
      {rings.map(ring => (
        <Circle
          key={ring}
          center={place}
          radius={ring * RING}
          strokeColor="rgba(82, 124, 71, 0.8)"
          strokeWidth={1}
          fillColor={ring === 5 ? 'rgba(36, 73, 129, 0.15)' : undefined}
          zIndex={-1}
        />
      ))}
    </>
  )
}

/**
 * Read at the moment of the move and not subscribed to, so a card that opens later does not shift
 * the camera.
 */
function edgePadding() {
  const { mapCards } = getState()
  if (mapCards.splitViewFocus) return { left: isModeSplitView() }
  // With a home bar and a flight card this is 30 + 220 = 250; with neither it is 90.
  return { bottom: (isIOSHomeBar ? 30 : 0) + (hasFlightCard(mapCards) ? 220 : 90) }
}
