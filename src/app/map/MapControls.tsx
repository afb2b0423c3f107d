import type { ReactNode, Ref } from 'react'
import { View } from 'react-native'
import { type SharedValue, useSharedValue } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { StyleSheet } from 'react-native-unistyles'
import { AirportCard } from '@/airports/AirportCard'
import { AirportLiveCard } from '@/airports/AirportLiveCard'
import { toggleAirportLive } from '@/airports/airportLiveSlice'
import { FiltersBottomSheet } from '@/filters/FiltersBottomSheet'
import { filterFlights } from '@/filters/filterFlights'
import type { FoldingPanel } from '@/fleet/FleetTracker'
import { FLEET_BAR, FleetTracker } from '@/fleet/FleetTracker'
import { FlightCard } from '@/flight/FlightCard'
import { MapLegend } from '@/legend/MapLegend'
import type { Snapshot } from '@/map/camera/useSnapshot'
import { CloseFullScreenButton } from '@/map/controls/CloseFullScreenButton'
import { HeaderLogo, HeaderShade } from '@/map/controls/FullScreenHeader'
import { MapFloatingButtons } from '@/map/controls/MapFloatingButtons'
import { SlidingGroup } from '@/map/controls/SlidingGroup'
import { LoadingFlights } from '@/map/LoadingFlights'
import { toggleUXHide } from '@/map/mapCardsSlice'
import type { MapController } from '@/map/mapController'
import { MapOptionsBottomSheet } from '@/mapOptions/MapOptionsBottomSheet'
import type { Size } from '@/platform/capabilities'
import { CachedImage } from '@/platform/images'
import { PlaybackPanel } from '@/playback/PlaybackPanel'
import { AudioPlayer } from '@/stations/AudioPlayer'
import { StationCard } from '@/stations/StationCard'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { FaultBoundary } from '@/ui/frames/FaultBoundary'
import { Loader } from '@/ui/images/Loader'
import { MainBottomSheet } from './MainBottomSheet'
import { MapMenuButton } from './MapMenuButton'
import { goToBookmarks, goToFlightFeed } from './mapPages'

interface MapControlsProps {
  dimensions: Size
  isFullScreen: boolean // the map stands beside the page column
  isMapReady: boolean
  isCenteredToUserLocation: boolean
  mapController: MapController
  fleetTrackerRef: Ref<FoldingPanel>
  snapshot: Snapshot
  onRecenter(): void
}

/** The buttons, cards, panels and sheets over the map. */
export function MapControls({ isMapReady, ...props }: MapControlsProps) {
  const mainMenu = useSharedValue(-1)
  return (
    <>
      {isMapReady && <Overlay {...props} mainMenu={mainMenu} />}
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

/** While a banner tells that the server cannot be reached, the map's controls stand on top of it. */
function AboveBanner({ raised = 0, children }: { raised?: number; children: ReactNode }) {
  const bottom = useSelector(state => state.mapCards.errorHeight)
  return (
    <View pointerEvents="box-none" style={[fill, { bottom: bottom + raised }]}>
      {children}
    </View>
  )
}

function Radio({ mapController, isFullScreen }: Pick<MapControlsProps, 'mapController' | 'isFullScreen'>) {
  const menuHide = useSelector(state => state.mapCards.menuHide)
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

interface OverlayProps extends Omit<MapControlsProps, 'isMapReady'> {
  mainMenu: SharedValue<number>
}

function Overlay({ mainMenu, ...props }: OverlayProps) {
  const { snapshot, mapController, dimensions, isFullScreen: fullScreen } = props
  const insets = useSafeAreaInsets()
  const sheets = {
    filters: useSharedValue(-1),
    mapOptions: useSharedValue(-1),
    flight: useSharedValue(-1),
    airport: useSharedValue(-1),
  }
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
      <FleetTracker ref={props.fleetTrackerRef} fullScreen={fullScreen} mapController={mapController} />
      <View pointerEvents="box-none" style={[fill, insets]}>
        <HeaderLogo />
        {!snapshot.isTaking && <Buttons {...props} mainMenu={mainMenu} />}
      </View>
      <Radio mapController={mapController} isFullScreen={fullScreen} />
      <AboveBanner>
        <FiltersBottomSheet animatedIndex={sheets.filters} />
        <MapOptionsBottomSheet animatedIndex={sheets.mapOptions} />
        <StationCard fullScreen={fullScreen} mapController={mapController} dimensions={dimensions} />
        <FaultBoundary>
          <AirportLiveCard fullScreen={fullScreen} mapController={mapController} />
        </FaultBoundary>
        <PlaybackPanel />
        <FlightCard
          animatedIndex={sheets.flight}
          mapController={mapController}
          takeSnapshot={snapshot.take}
          hideBottomMenu={snapshot.isTaking}
          fullScreen={fullScreen}
        />
        <AirportCard
          animatedIndex={sheets.airport}
          animateToRegion={region => mapController('animateToRegion', region)}
          filterFlights={filterFlights}
          dimensions={dimensions}
          fullScreen={fullScreen}
          goToAirportLive={airport => dispatch(toggleAirportLive(airport))}
        />
      </AboveBanner>
      <LoadingFlights />
    </View>
  )
}

type ButtonsProps = Omit<OverlayProps, 'mapController' | 'fleetTrackerRef' | 'snapshot'>

const BUTTONS = 196 // points of the menu button, of the column of three and of the gaps around them

function Buttons({ mainMenu, dimensions, isFullScreen, onRecenter, isCenteredToUserLocation }: ButtonsProps) {
  // Beside a column of pages the fleet's bar stands in that column.
  const hasFleetBar = useSelector(state => state.settings.map === 'fleet-tracker') && !isFullScreen
  return (
    <AboveBanner raised={hasFleetBar ? FLEET_BAR : 0}>
      <SlidingGroup sheet={mainMenu} side="right" whenOpen={-40} whenClosed={16} bottom={40}>
        <CloseFullScreenButton onPress={() => dispatch(toggleUXHide())} />
      </SlidingGroup>
      <SlidingGroup sheet={mainMenu} side="right" whenOpen={16} whenClosed={-40} top={26}>
        <MapMenuButton />
      </SlidingGroup>
      <SlidingGroup
        sheet={mainMenu}
        side="right"
        whenOpen={16}
        whenClosed={-40}
        // On a phone held sideways the menu button needs the room above.
        bottom={Math.min(224, dimensions.height - BUTTONS)}
      >
        <MapFloatingButtons mapCenterBtn={onRecenter} isCenteredToUserLocation={isCenteredToUserLocation} />
      </SlidingGroup>
      <SlidingGroup sheet={mainMenu} side="left" whenOpen={16} whenClosed={-200} bottom={189}>
        <MapLegend />
      </SlidingGroup>
    </AboveBanner>
  )
}

const fill = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const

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
