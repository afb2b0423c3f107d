/*
 * Lays the controls over the map in two groups: Overlay, built once the map is ready, and the main
 * sheet, which is there from the start. The shared value mainMenu ties them together, for the
 * buttons slide with the sheet's position and BelowSearch covers the overlay when the search is
 * pulled up. Cards and panels sit in a MapPart, which gets a selector for the state they hang on
 * and an action that ends that state. While a snapshot is being taken the buttons are left out.
 */
import type { ReactNode, Ref } from 'react'
import { View } from 'react-native'
import { type SharedValue, useSharedValue } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { StyleSheet } from 'react-native-unistyles'
import { AirportCard } from '@/airports/AirportCard'
import { AirportLiveCard } from '@/airports/AirportLiveCard'
import { useAirportRequests } from '@/airports/card/useAirportRequests'
import { closeAirportLive } from '@/airports/live/closeAirportLive'
import { selectMapMode, setVHF } from '@/core/settingsSlice'
import { FiltersBottomSheet } from '@/filters/FiltersBottomSheet'
import { filterFlights } from '@/filters/filterFlights'
import { FleetTracker, type FoldingPanel } from '@/fleet/FleetTracker'
import { FlightCard } from '@/flight/FlightCard'
import { discardHistory } from '@/history/historySlice'
import { LEGEND_WIDTH, MapLegend } from '@/legend/MapLegend'
import { toggleAirportLive } from '@/map/airportLiveSlice'
import type { Snapshot } from '@/map/camera/useSnapshot'
import { closeFlightCard } from '@/map/closeFlightCard'
import { CloseFullScreenButton } from '@/map/controls/CloseFullScreenButton'
import { HeaderLogo, HeaderShade } from '@/map/controls/FullScreenHeader'
import { MapFloatingButtons } from '@/map/controls/MapFloatingButtons'
import { SlidingGroup } from '@/map/controls/SlidingGroup'
import { toggleControls } from '@/map/controlsVisibility'
import { FLEET_BAR, MENU_HEIGHT } from '@/map/heights'
import { LoadingFlights } from '@/map/LoadingFlights'
import { closeCard, discardAirportCard } from '@/map/mapCardsSlice'
import type { MapController } from '@/map/mapController'
import { showLiveMap } from '@/map/mapMode'
import { MapOptionsBottomSheet } from '@/mapOptions/MapOptionsBottomSheet'
import type { Size } from '@/platform/capabilities'
import { covered } from '@/platform/covered'
import { CachedImage } from '@/platform/images'
import { PlaybackPanel } from '@/playback/PlaybackPanel'
import { closePlayback } from '@/playback/playbackSteps'
import { AudioPlayer } from '@/stations/AudioPlayer'
import { StationCard } from '@/stations/StationCard'
import { dispatch, getState } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { Loader } from '@/ui/images/Loader'
import { sheetMargin } from '@/ui/sheets/sheetMargin'
import { usePulledUp } from '@/ui/sheets/usePulledUp'
import { MainBottomSheet } from './MainBottomSheet'
import { MapMenuButton } from './MapMenuButton'
import { MapPart } from './MapPart'
import { goToBookmarks, goToFlightFeed } from './mapPages'

interface MapControlsProps {
  dimensions: Size
  isFullScreen: boolean // the map stands beside the page column
  isMapReady: boolean
  isCenteredToUserLocation: boolean
  /**
   * Called with the name of a command followed by its arguments, as in
   * mapController('animateToRegion', region).
   */
  mapController: MapController
  fleetTrackerRef: Ref<FoldingPanel>
  /**
   * Its overlay ref must stay on Overlay's outermost view, and its picture is laid over the map
   * with callbacks for loading and failing.
   */
  snapshot: Snapshot
  onRecenter(): void
}

/** The buttons, cards, panels and sheets over the map. */
export function MapControls({ isMapReady, ...props }: MapControlsProps) {
  // Lives here because the sheet and the overlay are siblings and both need it. It starts at -1,
  // closed, so the buttons begin in their whenClosed places.
  const mainMenu = useSharedValue(-1)
  return (
    <>
      {isMapReady && (
        <BelowSearch mainMenu={mainMenu} mapWidth={props.dimensions.width}>
          <Overlay {...props} mainMenu={mainMenu} />
        </BelowSearch>
      )}
      <AboveBanner>
        <MainBottomSheet
          mapWidth={props.dimensions.width}
          animatedIndex={mainMenu}
          onExplorePress={goToFlightFeed}
          onFavoritesPress={goToBookmarks}
        />
      </AboveBanner>
    </>
  )
}

interface BelowSearchProps {
  mainMenu: SharedValue<number>
  mapWidth: number
  children: ReactNode
}

/** Out of the keyboard's reach while the search covers the map from side to side. */
function BelowSearch({ mainMenu, mapWidth, children }: BelowSearchProps) {
  // A margin of 0 means that the sheet spans the map, and only then is the rest covered. With a
  // margin, controls beside the open search stay in reach. The box-none below lets touches between
  // the children through to the map.
  const isSearchOpen = usePulledUp(mainMenu)
  return (
    <View {...covered(isSearchOpen && sheetMargin(mapWidth) === 0)} pointerEvents="box-none" style={fill}>
      {children}
    </View>
  )
}

/** While a banner tells that the server cannot be reached, the map's controls stand on top of it. */
function AboveBanner({ raised = 0, children }: { raised?: number; children: ReactNode }) {
  const bottom = useSelector(state => state.mapCards.errorHeight)
  // The later style wins, so this bottom replaces the 0 of fill: a banner of 30 points and a raise
  // of 10 put the children 40 points up.
  return (
    <View pointerEvents="box-none" style={[fill, { bottom: bottom + raised }]}>
      {children}
    </View>
  )
}

function Radio({ mapController, isFullScreen }: Pick<MapControlsProps, 'mapController' | 'isFullScreen'>) {
  // Read here and not in Overlay, so that hiding the menu does not redraw the whole overlay for
  // the player's sake.
  const menuHide = useSelector(state => state.mapCards.menuHide)
  // isMapReady can be fixed to true because Overlay, the only place that draws Radio, is not built
  // before the map is ready.
  return (
    <AudioPlayer
      isMapReady
      master
      menuHide={menuHide}
      modeSplitView={isFullScreen}
      goToMap={coordinate =>
        mapController('animateCamera', coordinate, 550, { edgePadding: { top: 140 }, animated: true })
      }
    />
  )
}

function endAirportLive() {
  // Asks the store at the moment of the call, so it does nothing when the live view has already
  // gone.
  if (getState().airportLive.isVisible) closeAirportLive()
}

/** What is remembered of the airport may be what its card cannot draw. */
function endAirport() {
  // Taken before the card is discarded, because its first element tells discardHistory which entry
  // to drop. Without an airport only the card is discarded.
  const { airport } = getState().mapCards
  if (airport) dispatch(discardHistory(airport[0]))
  dispatch(discardAirportCard())
}

interface OverlayProps extends Omit<MapControlsProps, 'isMapReady'> {
  mainMenu: SharedValue<number>
}

function Overlay({ mainMenu, ...props }: OverlayProps) {
  const { snapshot, mapController, dimensions, isFullScreen: fullScreen } = props
  const insets = useSafeAreaInsets()
  // One value for each sheet, so that they slide independently; -1 is closed, as for the main
  // menu. These are hooks inside an object and must run in the same order on every draw, so none
  // may become conditional.
  const sheets = {
    filters: useSharedValue(-1),
    mapOptions: useSharedValue(-1),
    flight: useSharedValue(-1),
    airport: useSharedValue(-1),
  }
  // Called here and not in AirportCard, so it keeps running while no airport card is shown.
  useAirportRequests({ animateToRegion: region => mapController('animateToRegion', region), filterFlights })
  // collapsable={false} keeps Android from flattening this view away, which would leave the
  // snapshot's ref without a native view. Later children are drawn over earlier ones, so the cards
  // lie above the buttons, and the order here matters.
  return (
    <View ref={snapshot.overlay} collapsable={false} pointerEvents="box-none" style={fill}>
      {snapshot.isLoading && (
        <View style={styles.spinner}>
          <Loader size="large" />
        </View>
      )}
      {snapshot.picture && (
        <CachedImage
          source={{ uri: snapshot.picture }}
          style={styles.picture}
          onLoad={snapshot.onPictureLoad}
          onError={snapshot.onPictureError}
        />
      )}
      <HeaderShade />
      <MapPart subject={selectMapMode} close={showLiveMap}>
        <FleetTracker ref={props.fleetTrackerRef} fullScreen={fullScreen} mapController={mapController} />
      </MapPart>
      <View pointerEvents="box-none" style={[fill, insets]}>
        <HeaderLogo />
        {!snapshot.isTaking && <Buttons {...props} mainMenu={mainMenu} />}
      </View>
      <MapPart subject={state => state.settings.vhf} close={() => dispatch(setVHF(false))}>
        <Radio mapController={mapController} isFullScreen={fullScreen} />
      </MapPart>
      <AboveBanner>
        <MapPart subject={state => state.mapCards.card} close={() => dispatch(closeCard('filters'))}>
          <FiltersBottomSheet animatedIndex={sheets.filters} />
        </MapPart>
        <MapPart subject={state => state.mapCards.card} close={() => dispatch(closeCard('mapOptions'))}>
          <MapOptionsBottomSheet animatedIndex={sheets.mapOptions} />
        </MapPart>
        <MapPart subject={selectMapMode} close={showLiveMap}>
          <StationCard fullScreen={fullScreen} mapController={mapController} dimensions={dimensions} />
        </MapPart>
        <MapPart subject={state => state.airportLive.isVisible} close={endAirportLive}>
          <AirportLiveCard fullScreen={fullScreen} mapController={mapController} />
        </MapPart>
        <MapPart subject={state => state.mapCards.playback.visible} close={closePlayback}>
          <PlaybackPanel />
        </MapPart>
        <MapPart subject={state => state.mapFilters.filters.flightid} close={() => closeFlightCard(true)}>
          <FlightCard
            animatedIndex={sheets.flight}
            mapController={mapController}
            takeSnapshot={snapshot.take}
            hideBottomMenu={snapshot.isTaking}
            fullScreen={fullScreen}
          />
        </MapPart>
        <MapPart subject={state => state.mapCards.airport} close={endAirport}>
          <AirportCard
            animatedIndex={sheets.airport}
            filterFlights={filterFlights}
            dimensions={dimensions}
            fullScreen={fullScreen}
            goToAirportLive={airport => dispatch(toggleAirportLive(airport))}
          />
        </MapPart>
      </AboveBanner>
      <LoadingFlights />
    </View>
  )
}

type ButtonsProps = Omit<OverlayProps, 'mapController' | 'fleetTrackerRef' | 'snapshot'>

const BUTTONS = 196 // points of the menu button, of the column of three and of the gaps around them
/**
 * Also the sideways shift of the column on low maps. If a map 300 points high is below MENU_HEIGHT
 * + BUTTONS, the column stands at 16 + 48 = 64 from the right and 300 - 196 + 48 = 152 from the
 * bottom: it no longer needs the room under the menu button.
 */
const MENU_BUTTON = 48 // points, with the gap below or beside it
/**
 * Leaves the legend 360 - 88 = 272 points on a map 360 wide, so that it does not run under the
 * column.
 */
const BUTTON_COLUMN = 88 // points in width, with the gaps beside it and at the map's other side

function Buttons({ mainMenu, dimensions, isFullScreen, onRecenter, isCenteredToUserLocation }: ButtonsProps) {
  // Beside a column of pages the fleet's bar stands in that column.
  const hasFleetBar = useSelector(state => state.settings.map === 'fleet-tracker') && !isFullScreen
  // Below the menu button the column would reach under the main menu of the lowest windows: there it stands beside it.
  const aside = dimensions.height < MENU_HEIGHT + BUTTONS ? MENU_BUTTON : 0
  // Negative offsets lie beyond the map's edge. The button that ends full screen has its two
  // offsets the other way round, so it slides in as the sheet closes and the others leave. The
  // raise moves only the groups placed by bottom; the menu button hangs from the top.
  return (
    <AboveBanner raised={hasFleetBar ? FLEET_BAR : 0}>
      <SlidingGroup sheet={mainMenu} side="right" whenOpen={-40} whenClosed={16} bottom={40}>
        <CloseFullScreenButton onPress={() => toggleControls()} />
      </SlidingGroup>
      <SlidingGroup sheet={mainMenu} side="right" whenOpen={16} whenClosed={-40} top={26}>
        <MapMenuButton />
      </SlidingGroup>
      <SlidingGroup
        sheet={mainMenu}
        side="right"
        whenOpen={16 + aside}
        whenClosed={-40}
        // On a phone held sideways the menu button needs the room above.
        bottom={Math.min(224, dimensions.height - BUTTONS + aside)}
      >
        <MapFloatingButtons mapCenterBtn={onRecenter} isCenteredToUserLocation={isCenteredToUserLocation} />
      </SlidingGroup>
      <SlidingGroup sheet={mainMenu} side="left" whenOpen={16} whenClosed={-LEGEND_WIDTH} bottom={189}>
        <MapLegend maxWidth={dimensions.width - BUTTON_COLUMN} />
      </SlidingGroup>
    </AboveBanner>
  )
}

/**
 * Without "as const" the position would widen to string and no longer fit a style's type. It must
 * stand before styles, which spreads it while the module loads.
 */
const fill = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const

/**
 * The spinner comes early among Overlay's children, so it needs its zIndex to lie above the later
 * ones. It takes no touches, which leaves the map usable while loading.
 */
const styles = StyleSheet.create(theme => ({
  picture: fill,
  spinner: {
    ...fill,
    zIndex: 5,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.backdrop,
    pointerEvents: 'none',
  },
}))
