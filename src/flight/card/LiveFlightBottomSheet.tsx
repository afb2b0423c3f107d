import { type ComponentRef, useEffect, useEffectEvent, useRef, useState } from 'react'
import { View } from 'react-native'
import type { SharedValue } from 'react-native-reanimated'
import { StyleSheet } from 'react-native-unistyles'
import type { FlightRecord } from '@/api/parsers/flightRecord'
import { navigate } from '@/core/navigation'
import { FlightPageBody } from '@/flight/details/FlightPageBody'
import { FlightPageHeader } from '@/flight/details/FlightPageHeader'
import { showStation } from '@/flight/showStation'
import { useFlightActionSheet } from '@/flight/useFlightActionSheet'
import { useFlightRoute } from '@/flight/useFlightRoute'
import { t } from '@/i18n/i18n'
import { useSelector } from '@/store/hooks'
import { useSnackbar } from '@/ui/popups/SnackbarProvider'
import { isIphoneNotch } from '@/ui/screen'
import { BottomSheet2 } from '@/ui/sheets/BottomSheet2'
import { BottomSheetScrollView } from '@/ui/sheets/BottomSheetScrollView'
import type { BottomSheetRef } from '@/ui/sheets/bottomSheetRef'
import { Later } from '@/ui/sheets/Later'
import { CollapsedFlightCard } from './CollapsedFlightCard'
import { GroundVehicleCard, GroundVehiclePageBody, GroundVehiclePageHeader } from './GroundVehicle'
import { HeaderHandle, HeaderPullsContext } from './HeaderHandle'
import { SummaryLayer } from './SummaryLayer'

const LOW = 216
const LOW_VEHICLE = 168

interface LiveFlightBottomSheetProps {
  animatedIndex: SharedValue<number> // -1 closed, 0 the summary, 1 everything
  flight?: FlightRecord
  isLoading: boolean
  isNearby: boolean
  onShare(flightNumber: string): void
  onAirportCodePress(code: string): void
  /** The sheet has closed, whoever closed it. */
  onCloseRequest(): void
}

/** The selected flight: low a summary, pulled up everything about it. */
export function LiveFlightBottomSheet({
  animatedIndex,
  flight,
  isLoading,
  isNearby,
  onShare,
  onAirportCodePress,
  onCloseRequest,
}: LiveFlightBottomSheetProps) {
  const sheet = useRef<BottomSheetRef>(null)
  const scrollView = useRef<ComponentRef<typeof BottomSheetScrollView>>(null)
  const [isExpanded, setExpanded] = useState(false)
  const [isAtTop, setAtTop] = useState(true)
  const hasRadio = useSelector(state => !!state.settings.vhf)

  const isOpen = useSelector(state => state.mapCards.card === 'flight')
  const selectedId = useSelector(state => state.mapFilters.filters.flightid)
  const mostTrackedViews = useSelector(state => state.mapMarkers.liveMostTrackedViews[selectedId ?? ''])
  const follow = useEffectEvent(() => {
    if (!isOpen) {
      sheet.current?.close()
      return
    }
    scrollView.current?.scrollTo({ y: 0, animated: false })
    // Also when it is on its way down and another aircraft is pressed.
    if (!isExpanded) sheet.current?.collapse()
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: each selected flight begins anew.
  useEffect(() => follow(), [isOpen, selectedId])

  return (
    <HeaderPullsContext value={isExpanded && !isAtTop}>
      <BottomSheet2
        ref={sheet}
        index={-1}
        snapPoints={[flight?.isGroundVehicle ? LOW_VEHICLE : LOW, isIphoneNotch || hasRadio ? -120 : -80]}
        animatedIndex={animatedIndex}
        handleComponent={HeaderHandle}
        onChange={index => setExpanded(index === 1)}
        onCloseRequest={onCloseRequest}
      >
        {flight && (
          <>
            <Header flight={flight} isRaised={!isAtTop} isHidden={!isExpanded} onShare={onShare} />
            <BottomSheetScrollView
              ref={scrollView}
              bounces={false}
              onScroll={({ nativeEvent }) => setAtTop(nativeEvent.contentOffset.y <= 0)}
              contentContainerStyle={styles.body}
            >
              <Body
                key={selectedId}
                flight={flight}
                isNearby={isNearby}
                onStationPress={() => {
                  sheet.current?.collapse()
                  showStation(flight.station)
                }}
              />
            </BottomSheetScrollView>
            <SummaryLayer sheet={animatedIndex} isExpanded={isExpanded}>
              {flight.isGroundVehicle ? (
                <GroundVehicleCard flight={flight} />
              ) : (
                <CollapsedFlightCard
                  flight={flight}
                  isLoading={isLoading}
                  mostTrackedViews={mostTrackedViews}
                  onAirportCodePress={onAirportCodePress}
                />
              )}
            </SummaryLayer>
          </>
        )}
      </BottomSheet2>
    </HeaderPullsContext>
  )
}

interface HeaderProps extends Pick<LiveFlightBottomSheetProps, 'onShare'> {
  flight: FlightRecord
  isRaised: boolean
  isHidden: boolean
}

function Header({ flight, isRaised, isHidden, onShare }: HeaderProps) {
  const snackbar = useSnackbar()
  const { openActionSheet } = useFlightActionSheet(flight, { onShare, hideLocateOnMap: true })

  function openMenu() {
    if (!flight.isBlocked) return openActionSheet()
    snackbar.show({ text: t('actionsUnavailableForBlockedRegistrations'), timeout: 1500 })
  }

  return (
    <View {...{ inert: isHidden }} style={styles.header(isRaised)}>
      <Later>
        {flight.isGroundVehicle ? (
          <GroundVehiclePageHeader flight={flight} />
        ) : (
          <FlightPageHeader flight={flight} onButtonPress={openMenu} />
        )}
      </Later>
    </View>
  )
}

interface BodyProps extends Pick<LiveFlightBottomSheetProps, 'isNearby'> {
  flight: FlightRecord
  onStationPress(): void
}

function Body({ flight, isNearby, onStationPress }: BodyProps) {
  const route = useFlightRoute(flight)
  if (flight.isGroundVehicle) return <GroundVehiclePageBody flight={flight} onStationPress={onStationPress} />
  return (
    <FlightPageBody
      flight={flight}
      route={route}
      isNearby={isNearby}
      onGoToAR={() => navigate('AR')}
      onRegistrationPress={registration => navigate('AircraftPage', { registration, fid: flight.fid })}
      onStationPress={onStationPress}
    />
  )
}

const styles = StyleSheet.create(({ colors, shadows, spacing }) => ({
  header: (isRaised: boolean) => ({
    paddingHorizontal: spacing.$4,
    paddingBottom: spacing.$2,
    backgroundColor: colors.background,
    zIndex: 1,
    ...(isRaised && shadows.$5),
  }),
  body: { paddingTop: spacing.$3, paddingHorizontal: spacing.$4, paddingBottom: spacing.$4 },
}))
