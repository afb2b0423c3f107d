/*
 * Lays out the pulled-up card: a grip with the header on top and a scroll view with the details
 * below. Ground vehicles get their own header and body, while other flights reuse the parts of the
 * flight's page. The scroll position makes a round trip: the scroll view reports whether it is at
 * the top, the parent stores that, and it comes back as isAtTop to decide on the header's shadow.
 */
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import type { FlightRecord } from '@/api/parsers/flightRecord'
import { navigate } from '@/core/navigation'
import { FlightPageBody } from '@/flight/details/FlightPageBody'
import { FlightPageHeader } from '@/flight/details/FlightPageHeader'
import { useFlightActionSheet } from '@/flight/useFlightActionSheet'
import { useFlightRoute } from '@/flight/useFlightRoute'
import { t } from '@/i18n/i18n'
import { covered } from '@/platform/covered'
import { useSnackbar } from '@/ui/popups/SnackbarProvider'
import { BottomSheetScrollView } from '@/ui/sheets/BottomSheetScrollView'
import { SheetGrip } from '@/ui/sheets/SheetGrip'
import { GroundVehiclePageBody, GroundVehiclePageHeader } from './GroundVehicle'

interface ExpandedFlightCardProps {
  flight: FlightRecord
  /** Whether the summary lies over the header. */
  isCovered: boolean
  isAtTop: boolean
  /**
   * Called with each scroll event, not just when the answer changes, so the handler should be
   * cheap.
   */
  onScroll(isAtTop: boolean): void
  isNearby: boolean
  onShare(flightNumber: string): void
  onStationPress(): void
}

/** The content of the card when it is pulled up: the same as on the flight's page. */
export function ExpandedFlightCard({ isCovered, isAtTop, onScroll, ...props }: ExpandedFlightCardProps) {
  // The three props taken out above concern the frame alone; the rest is passed on to the header
  // and the body.
  const { isGroundVehicle } = props.flight
  return (
    <View style={styles.details}>
      <SheetGrip {...covered(isCovered)}>
        <View style={styles.header(!isAtTop)}>
          {isGroundVehicle ? <GroundVehiclePageHeader flight={props.flight} /> : <Header {...props} />}
        </View>
      </SheetGrip>
      <BottomSheetScrollView
        bounces={false}
        onScroll={({ nativeEvent }) => onScroll(nativeEvent.contentOffset.y <= 0)}
        contentContainerStyle={styles.body}
      >
        {isGroundVehicle ? <GroundVehiclePageBody {...props} /> : <Body {...props} />}
      </BottomSheetScrollView>
    </View>
  )
}

/**
 * A component of its own, so the hooks for the menu and the snackbar do not run here for ground
 * vehicles.
 */
function Header({ flight, onShare }: Pick<ExpandedFlightCardProps, 'flight' | 'onShare'>) {
  const snackbar = useSnackbar()
  // Locating on the map is left out, as this card already lies over the map.
  const { openActionSheet } = useFlightActionSheet(flight, { onShare, hideLocateOnMap: true })

  // For a blocked aircraft the press still gets an answer: a short message instead of the menu.
  function openMenu() {
    if (!flight.isBlocked) return openActionSheet()
    snackbar.show({ text: t('actionsUnavailableForBlockedRegistrations'), timeout: 1500 })
  }

  return <FlightPageHeader flight={flight} onButtonPress={openMenu} />
}

/**
 * useFlightRoute is called here and not in the card, so no route is asked for when a ground
 * vehicle is shown.
 */
function Body(props: Pick<ExpandedFlightCardProps, 'flight' | 'isNearby' | 'onStationPress'>) {
  const { fid } = props.flight
  return (
    <FlightPageBody
      {...props}
      route={useFlightRoute(props.flight)}
      onGoToAR={() => navigate('AR')}
      onRegistrationPress={registration => navigate('AircraftPage', { registration, fid })}
    />
  )
}

const styles = StyleSheet.create(({ colors, shadows, spacing }) => ({
  details: { flex: 1 },
  // A dynamic style, called with the state on each render. When the content is at the top,
  // isRaised is false, and spreading false adds no shadow.
  header: (isRaised: boolean) => ({
    paddingHorizontal: spacing.$4,
    paddingBottom: spacing.$2,
    backgroundColor: colors.background,
    ...(isRaised && shadows.$5),
  }),
  body: { paddingTop: spacing.$3, paddingHorizontal: spacing.$4, paddingBottom: spacing.$4 },
}))
