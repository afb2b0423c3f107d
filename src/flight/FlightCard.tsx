import { useEffect } from 'react'
import { View } from 'react-native'
import type { SharedValue } from 'react-native-reanimated'
import { StyleSheet, useUnistyles } from 'react-native-unistyles'
import { useFlightNumber, useUnits } from '@/api/format/useUnits'
import type { FlightAirport, FlightRecord } from '@/api/parsers/flightRecord'
import type { ShareOption } from '@/core/sharing'
import type { filterFlights } from '@/filters/filterFlights'
import { t } from '@/i18n/i18n'
import type { MapController } from '@/map/camera/mapController'
import { discardFlightCard, toggleFollowFlight } from '@/map/mapCardsSlice'
import { fetchRoute } from '@/map/mapRoutesSlice'
import type { Size } from '@/platform/capabilities'
import { dispatch, getState } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { IconButton } from '@/ui/buttons/IconButton'
import { Aircraft, FollowAircraft } from '@/ui/icons/icons'
import { AirlineLogo } from '@/ui/images/AirlineLogo'
import { Flex } from '@/ui/layout/Flex'
import { isModeSplitView } from '@/ui/screen'
import { B2, B3, T2, T3 } from '@/ui/text/Type'

/** The route is fetched as soon as the server has told the flight, since it ends at the flight's position. */
function useRoute(fid: number | undefined) {
  useEffect(() => {
    if (fid) dispatch(fetchRoute(fid, getState().mapCards.markerState))
  }, [fid])
}

export interface FlightCardProps {
  animatedIndex: SharedValue<number>
  mapController: MapController
  takeSnapshot(option: ShareOption): void
  hideBottomMenu: boolean // while the picture for sharing is taken
  filterFlights: typeof filterFlights
  dimensions: Size
  fullScreen: boolean // the map stands beside the page column
}

/** What the map shows of the selected flight. */
export function FlightCard({ fullScreen }: FlightCardProps) {
  const flight = useSelector(state => state.mapCards.flight)
  useRoute(useSelector(state => state.mapCards.data.fid))
  if (!flight) return null
  return (
    <View style={styles.card(fullScreen ? isModeSplitView() : 0)} testID="flight-card">
      <Header flight={flight} />
      {(flight.origin.icao || flight.destination.icao) && <Route flight={flight} />}
      <Figures flight={flight} />
    </View>
  )
}

function Header({ flight }: { flight: FlightRecord }) {
  const { flightNumber = t('unknown') } = useFlightNumber(flight)
  const isFollowed = useSelector(state => state.mapCards.followFlight)
  const { airline, aircraft } = flight
  return (
    <Flex row align="center" gap="$3">
      {airline.logoUrl && <AirlineLogo logoUrl={airline.logoUrl} size="md" />}
      <Flex flex={1}>
        <T2 numberOfLines={1}>{flightNumber}</T2>
        <B3 weak numberOfLines={1}>
          {[airline.name, aircraft.model || aircraft.type].filter(Boolean).join(' · ')}
        </B3>
      </Flex>
      <IconButton
        icon={FollowAircraft}
        accessibilityLabel={t('followFlight')}
        withBackgroundColor={isFollowed}
        onPress={() => dispatch(toggleFollowFlight())}
      />
      <IconButton
        accessibilityLabel={t('close')}
        withBackgroundColor={false}
        onPress={() => dispatch(discardFlightCard(true))}
      />
    </Flex>
  )
}

function Place({ airport, isEnd = false }: { airport: FlightAirport; isEnd?: boolean }) {
  const { designator } = useUnits()
  return (
    <Flex flex={1} align={isEnd ? 'end' : 'start'}>
      <T3>{designator(airport.icao, airport.iata) || t('nA').toUpperCase()}</T3>
      <B3 weak numberOfLines={1}>
        {airport.city}
      </B3>
    </Flex>
  )
}

function Route({ flight: { origin, destination, progress = 0 } }: { flight: FlightRecord }) {
  const { colors } = useUnistyles().theme
  return (
    <Flex row align="center" gap="$3">
      <Place airport={origin} />
      <Flex row flex={1} align="center">
        <View style={[styles.way, { flex: progress, backgroundColor: colors.primary.$100 }]} />
        <View style={styles.heading}>
          <Aircraft width={20} height={20} color={colors.primary.$100} />
        </View>
        <View style={[styles.way, { flex: 100 - progress }]} />
      </Flex>
      <Place airport={destination} isEnd />
    </Flex>
  )
}

function Figures({ flight }: { flight: FlightRecord }) {
  const { altitude, speed } = useUnits()
  const figures = [
    [t('altitudeCap'), altitude(flight.altitude)],
    [t('speed'), speed(flight.groundSpeed)],
    [t('aircraft'), flight.aircraft.registration],
  ]
  return (
    <Flex row justify="space-between" gap="$2">
      {figures.map(([label, value = '-']) => (
        <Flex key={label} shrink={1}>
          <B3 weak transform="capitalize">
            {label}
          </B3>
          <B2 code numberOfLines={1}>
            {value}
          </B2>
        </Flex>
      ))}
    </Flex>
  )
}

const styles = StyleSheet.create(theme => ({
  // Beside the pages it stands where their column would be.
  card: (columnWidth: number) => ({
    position: 'absolute',
    left: theme.spacing.$3,
    right: columnWidth ? undefined : theme.spacing.$3,
    width: columnWidth ? columnWidth - 2 * theme.spacing.$3 : undefined,
    bottom: theme.spacing.$6,
    gap: theme.spacing.$4,
    padding: theme.spacing.$4,
    borderRadius: theme.radius.card,
    backgroundColor: theme.colors.background,
    ...theme.shadows.$5,
  }),
  heading: { transform: [{ rotate: '45deg' }] },
  way: { height: 2, borderRadius: 1, backgroundColor: theme.colors.stroke.weak },
}))
