import { useEffect } from 'react'
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { useFlightNumber, useUnits } from '@/api/format/useUnits'
import type { FlightAirport, FlightRecord } from '@/api/parsers/flightRecord'
import { t } from '@/i18n/i18n'
import { discardFlightCard, toggleFollowFlight } from '@/map/mapCardsSlice'
import { fetchRoute } from '@/map/mapRoutesSlice'
import { dispatch, getState } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { IconButton } from '@/ui/buttons/IconButton'
import { Close, FollowAircraft } from '@/ui/icons/icons'
import { AirlineLogo } from '@/ui/images/AirlineLogo'
import { Flex } from '@/ui/layout/Flex'
import { B2, B3, T2 } from '@/ui/text/Type'

/** The route is fetched as soon as the server has told the flight, since it ends at the flight's position. */
function useRoute(fid: number | undefined) {
  useEffect(() => {
    if (fid) dispatch(fetchRoute(fid, getState().mapCards.markerState))
  }, [fid])
}

const Figure = ({ label, value = '-' }: { label: string; value?: string }) => (
  <Flex gap="$1">
    <B3 weak transform="capitalize">
      {label}
    </B3>
    <B2 code>{value}</B2>
  </Flex>
)

/** What the map shows of the selected flight. */
export function FlightCard({ fullScreen }: { fullScreen: boolean }) {
  const flight = useSelector(state => state.mapCards.flight)
  useRoute(useSelector(state => state.mapCards.data.fid))
  return flight ? <Card flight={flight} isBesidePages={fullScreen} /> : null
}

function Card({ flight, isBesidePages }: { flight: FlightRecord; isBesidePages: boolean }) {
  const { altitude, speed, designator } = useUnits()
  const { flightNumber = t('unknown') } = useFlightNumber(flight)
  const isFollowed = useSelector(state => state.mapCards.followFlight)
  const place = ({ icao, iata, city }: FlightAirport) =>
    [designator(icao, iata), city].filter(Boolean).join(' ') || t('nA').toUpperCase()

  return (
    <View style={[styles.card, isBesidePages && styles.besidePages]} testID="flight-card">
      <Flex row align="center" gap="$3">
        {flight.airline.logoUrl && <AirlineLogo logoUrl={flight.airline.logoUrl} size="md" />}
        <Flex flex={1}>
          <T2 numberOfLines={1}>{flightNumber}</T2>
          <B2 weak numberOfLines={1}>{`${place(flight.origin)} – ${place(flight.destination)}`}</B2>
        </Flex>
        <IconButton
          icon={FollowAircraft}
          accessibilityLabel={t('followFlight')}
          withBackgroundColor={isFollowed}
          onPress={() => dispatch(toggleFollowFlight())}
        />
        <IconButton
          icon={Close}
          accessibilityLabel={t('close')}
          withBackgroundColor={false}
          onPress={() => dispatch(discardFlightCard(true))}
        />
      </Flex>
      <Flex row gap="$6" mt="$4">
        <Figure label={t('altitudeCap')} value={altitude(flight.altitude)} />
        <Figure label={t('speed')} value={speed(flight.groundSpeed)} />
        <Figure label={t('aircraft')} value={flight.aircraft.registration} />
      </Flex>
    </View>
  )
}

const styles = StyleSheet.create(theme => ({
  card: {
    position: 'absolute',
    left: theme.spacing.$3,
    right: theme.spacing.$3,
    bottom: theme.spacing.$6,
    padding: theme.spacing.$4,
    borderRadius: theme.radius.card,
    backgroundColor: theme.colors.background,
    ...theme.shadows.$5,
  },
  besidePages: { left: undefined, width: 380 },
}))
