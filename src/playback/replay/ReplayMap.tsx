/*
 * Shows one recorded flight with its airports, route and aircraft, and keeps the whole flight in
 * the part of the map that the controls leave free. Fitting waits for the points, the map's layout
 * and the size of the controls. After that the map is fitted again for a new replay, or when the
 * controls change size while the whole flight is in view. The aircraft gets only its first
 * position from here; later ones reach it through the `aircraft` ref, past React.
 */
import { type RefObject, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react'
import type { ReplayData, ReplayMarker } from '@/api/playback/replayRequest'
import { validate } from '@/geo/geometry'
import { getZoomFromRegion, inViewport } from '@/geo/region'
import { t } from '@/i18n/i18n'
import { baseMap } from '@/map/baseMap'
import { OpacityLayer } from '@/map/OpacityLayer'
import { QZMarker } from '@/map/QZMarker'
import { QZNiteLayer } from '@/map/QZNiteLayer'
import { Routes } from '@/map/Routes'
import { MapView } from '@/platform/map/MapView'
import type { MapHandle, MapViewProps, Region } from '@/platform/map/types'
import { getState } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { getDimensions } from '@/ui/screen'
import { AirportPin } from './AirportPin'
import { type Moment, makeTrack, recordedMoment } from './track'

/**
 * Makes a copy, so the marker of the replay data stays as it was and can serve for the next
 * moment.
 */
export const markerAt = (marker: ReplayMarker, { latitude, longitude, heading }: Moment): ReplayMarker => ({
  ...marker,
  coords: { latitude, longitude },
  info: { ...marker.info, angle: heading || '' },
})

/** Clear of the logo, of the airports' names and of the controls; around half the world of the controls alone. */
function paddings(coveredLeft: number, coveredBottom: number) {
  // With a scale of 1 and controls that cover 200 points below and none at the left, the edges are
  // 120, 70, 216 and 70, and the least padding is 200 and 0.
  const { scale } = getDimensions()
  return {
    edgePadding: {
      top: 120 * scale,
      right: 70 * scale,
      bottom: (coveredBottom + 16) * scale,
      left: (coveredLeft + 70) * scale,
    },
    leastPadding: { bottom: coveredBottom * scale, left: coveredLeft * scale },
  }
}

interface ReplayMapProps extends Pick<MapViewProps, 'onPanDrag' | 'onRegionChange'> {
  map: RefObject<MapHandle | null>
  aircraft: RefObject<QZMarker | null>
  replay?: ReplayData
  isMeasured: boolean // what the controls cover is known
  coveredLeft: number // points
  coveredBottom: number
}

/** The flight on a map of its own. The aircraft moves by its `receive`, without drawing the map anew. */
export function ReplayMap({
  map,
  aircraft,
  replay,
  isMeasured,
  coveredLeft,
  coveredBottom,
  ...moves
}: ReplayMapProps) {
  const [isReady, setReady] = useState(false)
  const [zoom, setZoom] = useState(3)
  const { layer, brightness, showNite } = useSelector(state => state.mapOptions)
  const colorScheme = useSelector(state => state.settings.colorScheme)

  // The region where the map last came to rest, unset before that. A ref will do, as nothing drawn
  // depends on it.
  const shown = useRef<Region>(undefined)
  // Coordinates that fail `validate` are left out of the fit. The memo matters: a new array on
  // each render would set off the effect below and pull the map away from the user.
  const points = useMemo(() => replay?.marker.fitCoords.filter(validate) ?? [], [replay])
  // As an effect event it reads the latest covered sizes without making them a reason to run the
  // first effect again.
  const showAll = useEffectEvent(() =>
    map.current?.fitToCoordinates(points, paddings(coveredLeft, coveredBottom)),
  )
  useEffect(() => {
    // The three conditions can come true in any order, and the last one sets off the fit.
    if (points.length && isReady && isMeasured) showAll()
  }, [points, isReady, isMeasured])

  // Controls that grow push the flight up, unless the user looks at a part of it.
  const stayClear = useEffectEvent(() => {
    // This is the region from before the controls changed, so it tells whether the whole flight
    // was on show until now.
    const { current: region } = shown
    if (region && points.every(({ latitude, longitude }) => inViewport(region, latitude, longitude)))
      showAll()
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is about the change.
  useEffect(() => stayClear(), [coveredLeft, coveredBottom])

  return (
    <MapView
      ref={map}
      testID="replay-map"
      {...baseMap(layer, brightness, colorScheme)}
      {...moves}
      noMapText={t('browserCannotDrawMap')}
      initialRegion={getState().mapRegion.region}
      rotateEnabled={false}
      onLayout={() => setReady(true)}
      onRegionChangeComplete={region => {
        // The zoom is state, unlike the region, because the aircraft's marker is drawn by it.
        shown.current = region
        setZoom(getZoomFromRegion(region, getDimensions().width))
      }}
      style={{ flex: 1 }}
    >
      <OpacityLayer brightness={brightness} />
      {isReady && replay && <Flight aircraft={aircraft} replay={replay} zoom={zoom} />}
      {showNite && <QZNiteLayer />}
    </MapView>
  )
}

/**
 * One object for all renders, so this prop never looks changed to the marker.
 */
const noOptions = {}

interface FlightProps extends Pick<ReplayMapProps, 'aircraft'> {
  replay: ReplayData
  zoom: number
}

function Flight({ aircraft, replay: { marker, route, rawRoute }, zoom }: FlightProps) {
  const { origin, originCoords, destination, destinationCoords } = marker
  // Passed also as `selectedId`, which makes the only aircraft here the selected one.
  const id = Number(marker.id)
  // Worked out again only for other replay data. A change of zoom renders this too, and must not
  // hand the marker a new `data` object with the first position while the aircraft is on its way.
  const start = useMemo(() => markerAt(marker, recordedMoment(makeTrack(rawRoute), 0)), [marker, rawRoute])
  return (
    <>
      {origin && originCoords && <AirportPin name={origin} coordinate={originCoords} />}
      {destination && destinationCoords && <AirportPin name={destination} coordinate={destinationCoords} />}
      <QZMarker
        ref={aircraft}
        data={start}
        id={id}
        selectedId={id}
        zoom={zoom}
        count={1}
        labels
        mapOptions={noOptions}
        isReplay
      />
      <Routes routes={{ [marker.id]: route }} replay />
    </>
  )
}
