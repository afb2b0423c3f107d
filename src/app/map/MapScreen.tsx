/*
 * Draws the map with its layers and overlay, and joins them to the store. Route parameters go
 * through hooks that set the mode, the filters and the camera, and one map controller is shared by
 * hooks, layers and overlay. The screen opens in two steps: the layout of the map makes it ready
 * and mounts the layers, then its ground lets the overlay in and ends the splash screen. The ref
 * of the fleet panel lets a press on the map fold that panel.
 */
import { useCallback, useMemo, useRef, useState } from 'react'
import { View } from 'react-native'
import type { MapParams } from '@/core/routeNames'
import type { FoldingPanel } from '@/fleet/FleetTracker'
import { getMaxZoom } from '@/geo/region'
import { t } from '@/i18n/i18n'
import { useTexts } from '@/i18n/useTexts'
import { showFirstPicture } from '@/loading/firstPicture'
import { toggleAirportLive } from '@/map/airportLiveSlice'
import { baseMap } from '@/map/baseMap'
import { mapCenterBtn } from '@/map/camera/recenter'
import { stopFollowing } from '@/map/camera/regionChanges'
import { useSnapshot } from '@/map/camera/useSnapshot'
import { MENU_HEIGHT } from '@/map/heights'
import { getMaxVisibleLabels } from '@/map/labelSize'
import { edgePaddingWidth, makeMapController } from '@/map/mapController'
import { mapScreenStyles } from '@/map/mapScreenStyles'
import { OpacityLayer } from '@/map/OpacityLayer'
import { loadCardFonts } from '@/platform/fonts'
import { MapView } from '@/platform/map/MapView'
import type { MapHandle } from '@/platform/map/types'
import { screen } from '@/platform/screen'
import { dispatch, getState } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { lazyPart, loadParts } from '@/ui/frames/lazyPart'
import { usePopup } from '@/ui/popups/usePopup'
import { getDimensions, isIOS, isModeSplitView } from '@/ui/screen'
import { sheetMargin } from '@/ui/sheets/sheetMargin'
import { MapLayers } from './MapLayers'
import { MissingFlight } from './MissingFlight'
import { mapClick } from './mapPresses'
import {
  useIsCoveredByReplay,
  useIsMapWanted,
  useLocationParam,
  useMapStart,
  useRegionChanges,
  useResize,
} from './useMapLifecycle'
import { useMapMode, useMapRequests } from './useMapRequests'

const MapOverlay = lazyPart(async () => (await import('./MapOverlay')).MapOverlay)

const CREDIT_WIDTH = 200 // points, of the line that names the makers of the map
const WIDE = 1000 // points; from here on a whole world would leave empty sides

/** The map with everything on it: always there, under all pages. */
export function MapScreen({ route: { params = {} } }: { route: { params?: MapParams } }) {
  const map = useRef<MapHandle>(null)
  const container = useRef<View>(null)
  const fleetPanel = useRef<FoldingPanel>(null)
  const popup = usePopup()
  const [dimensions, setDimensions] = useState(getDimensions)
  const [isReady, setReady] = useState(false)
  const [hasGround, setGround] = useState(false)
  const [isCentered, setCentered] = useState(false)
  // The same fact as isReady, but as a ref: the controller is made once and asks through a
  // function, so it sees true at once, while the state arrives only with the next render.
  const readiness = useRef(false)
  const splashEnd = useRef(0) // the earliest
  const mapController = useMemo(
    () =>
      makeMapController(
        map,
        () => readiness.current,
        () => setCentered(false),
      ),
    [],
  )
  const snapshot = useSnapshot(map, container)
  useTexts()

  useMapStart(fleetPanel)
  useMapMode(params)
  useMapRequests(params)
  useLocationParam(params, mapController, isReady)
  const resize = useResize(mapController, setDimensions)
  const regionChangeRequest = useRegionChanges(dimensions.width)

  const isCovered = useIsCoveredByReplay()
  // On iOS scrolling is switched off while a flight is followed; elsewhere a drag goes through and
  // ends the following in dragged.
  const isFollowing = useSelector(state => state.mapCards.followFlight)
  const { layer, brightness } = useSelector(state => state.mapOptions)
  const colorScheme = useSelector(state => state.settings.colorScheme)
  // The selector gives a boolean, so new markers alone redraw nothing here until their number
  // crosses the limit. A number equal to the limit already means no labels.
  const hasLabels = useSelector(
    ({ mapOptions, mapMarkers }) =>
      mapOptions.showLabels && mapMarkers.data.length < getMaxVisibleLabels(mapOptions),
  )

  // The credit line is lifted while the menu is shown and the margin beside the sheet is too
  // narrow for it: 199 points lift it, 200 do not.
  const isMenuBelow =
    useSelector(state => !state.mapCards.menuHide) && sheetMargin(dimensions.width) < CREDIT_WIDTH

  // The ref is read at the press, so this callback can stay the same and still find a panel that
  // was mounted later.
  const press = useCallback(() => mapClick(fleetPanel.current), [])
  const markerPressed = useCallback(() => {
    fleetPanel.current?.collapse()
    if (getState().airportLive.isVisible) dispatch(toggleAirportLive(null, true))
  }, [])
  const dragged = useCallback(() => {
    stopFollowing()
    setCentered(false)
  }, [])
  const recenter = () => mapCenterBtn({ mapController, popup, onCentered: () => setCentered(true) })
  // The ref is set before recenter, or the controller would still be told that the map is not
  // ready.
  function start() {
    readiness.current = true
    setReady(true)
    splashEnd.current = Date.now() + 500
    if (getState().settings.firstTimeOpen) recenter()
  }
  // The splash screen stays until at least 500 ms after the layout. With the layout at 1000 and
  // the ground at 1200, 300 ms are left to wait; ground at 1800 gives -300, which a timer treats
  // as no wait.
  function uncover() {
    setGround(true)
    showFirstPicture()
    setTimeout(() => screen.hideSplash(), splashEnd.current - Date.now())
    loadCardFonts()
    loadParts()
  }

  // The last hook of the screen: those above keep running while nothing is drawn, and a hook below
  // this return would break the fixed order that React needs.
  if (!useIsMapWanted(params.initialRoute)) return null
  const surroundings = {
    mapController,
    mapMarkerClicked: markerPressed,
    edgePaddingWidth: edgePaddingWidth(),
    fullScreen: isModeSplitView() > 0,
    dimensions,
  }
  return (
    <View ref={container} collapsable={false} style={mapScreenStyles.container} onLayout={resize}>
      <MapView
        ref={map}
        testID="map"
        {...baseMap(layer, brightness, colorScheme)}
        initialRegion={getState().mapRegion.region}
        rotateEnabled={false}
        pitchEnabled={false}
        scrollEnabled={!isIOS || !isFollowing}
        showsUserLocation
        quietNames={hasLabels}
        noMapText={t('browserCannotDrawMap')}
        creditHeight={isMenuBelow ? MENU_HEIGHT : 0}
        minZoomLevel={!isIOS && dimensions.width >= WIDE ? 4.5 : 0}
        maxZoomLevel={getMaxZoom()}
        onLayout={start}
        onGroundReady={uncover}
        onRegionChangeComplete={regionChangeRequest}
        onPanDrag={dragged}
        onLongPress={press}
        style={isCovered ? mapScreenStyles.mapHidden : mapScreenStyles.map}
      >
        {isReady ? (
          <MapLayers map={map} hasGround={hasGround} onPress={press} {...surroundings} />
        ) : (
          <OpacityLayer brightness={brightness} />
        )}
      </MapView>
      <MissingFlight />
      {hasGround && (
        <MapOverlay
          dimensions={dimensions}
          isFullScreen={surroundings.fullScreen}
          isMapReady={isReady}
          isCenteredToUserLocation={isCentered}
          mapController={mapController}
          fleetTrackerRef={fleetPanel}
          snapshot={snapshot}
          onRecenter={recenter}
        />
      )}
    </View>
  )
}
