/*
 * Shows the flights around the user as cards in the camera's picture, with the round map and its
 * sliders on top. Two gates stand before this: the page must be in focus and access must be
 * granted, and only then do the camera view and the flight requests start. One list of flights
 * feeds both the camera view and the map. The camera view answers with events that carry a
 * flight's id as text, which enlarge a card or open the page of its flight.
 */
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { Image, View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import { navigate } from '@/core/navigation'
import { useFlightNumber, useUnits } from '@/core/useUnits'
import { geoUnits } from '@/format/geoUnits'
import { t } from '@/i18n/i18n'
import { GlobalNotification } from '@/map/GlobalNotification'
import { ARView, ARViewChild, arEvents } from '@/platform/ar'
import { useSelector } from '@/store/hooks'
import { Button } from '@/ui/buttons/Button'
import { TopBarButton } from '@/ui/buttons/TopBarButton'
import { useClosePage } from '@/ui/frames/ownPage'
import { Close } from '@/ui/icons/icons'
import { Flex } from '@/ui/layout/Flex'
import { B1 } from '@/ui/text/Type'
import { ARFlightCard } from './ARFlightCard'
import { ARMap } from './ARMap'
import type { ARFlight } from './arFlights'
import { CompassDialogs } from './CompassDialogs'
import { useARAccess } from './useARAccess'
import { useARFlights } from './useARFlights'

/** The aircraft around the user in the picture of the phone's camera. */
export function ARPage() {
  // Below another page camera, compass and requests rest.
  const isFocused = useIsFocused()
  // Losing focus unmounts everything below, so the selected aircraft is forgotten and access is
  // looked up anew on return.
  return <View style={styles.page}>{isFocused && <AugmentedReality />}</View>
}

function AugmentedReality() {
  const { access, ask } = useARAccess()
  // While access is neither 'granted' nor 'denied', only the close button and the compass dialogs
  // can show. The button comes after the refusal, which fills the page, and so stays within reach
  // on top of it.
  return (
    <>
      {access === 'granted' && <Surroundings />}
      {access === 'denied' && <Refused onRetry={ask} />}
      <View style={styles.close}>
        <TopBarButton icon={Close} accessibilityLabel={t('close')} onPress={useClosePage()} />
      </View>
      <CompassDialogs />
    </>
  )
}

function Surroundings() {
  // The rest of the answer goes on to ARMap, which tells from it whether to show a count or a
  // problem.
  const { flights, ...answer } = useARFlights()
  const hasFailed = useSelector(state => state.flightFeed.nearby.error)
  return (
    <>
      <CameraView flights={flights} />
      <View style={styles.logo}>
        <Image source={require('@/assets/icons/logo.png')} resizeMode="contain" style={styles.logoImage} />
      </View>
      <ARMap flights={flights} {...answer} />
      <GlobalNotification fetchCustomError={hasFailed} />
    </>
  )
}

function CameraView({ flights }: { flights: ARFlight[] }) {
  const { lat, lng, alt } = useSelector(state => state.settings.location)
  // The empty text matches no id, so each card starts compact.
  const [selected, setSelected] = useState('')
  const { getFlightNumber } = useFlightNumber()

  // An effect event sees the flights of the latest draw, although the subscription below is made
  // just once. A plain function would go on searching the list of the first draw.
  const open = useEffectEvent((fid: string) => {
    const flight = flights.find(each => String(each.fid) === fid)
    const flightNumber = getFlightNumber(flight)
    // Nothing opens for an aircraft that has left the list meanwhile or has no number to show. The
    // page gets the flight's own id, not its text form.
    if (flight && flightNumber) navigate('NewFlightPage', { flightNumber, fid: flight.fid })
  })
  // The function that on returns is handed to React as the cleanup, which ends the subscription on
  // unmount.
  useEffect(() => arEvents.on('ar-selected', event => setSelected(event.selected)), [])
  useEffect(() => arEvents.on('ar-clicked', event => open(event.clicked)), [])

  // The view takes its numbers as text. A user altitude of 0 or none is passed as '5'.
  return (
    <ARView userLat={String(lat)} userLng={String(lng)} userAlt={String(alt || 5)}>
      {flights.map(flight => {
        // order is the distance from the user in kilometres: 12.3456 is passed as '12.35'.
        // Altitudes come in feet and are passed in metres, with '300' for an aircraft whose
        // altitude is 0 or unknown.
        const { fid, coords, order, altitude } = flight
        return (
          <ARViewChild
            key={fid}
            fid={String(fid)}
            distance={order.toFixed(2)}
            lat={String(coords.latitude)}
            lng={String(coords.longitude)}
            alt={altitude ? geoUnits.feetToMeters(altitude) : '300'}
          >
            <FlightFace flight={flight} isSelected={String(fid) === selected} />
          </ARViewChild>
        )
      })}
    </ARView>
  )
}

function FlightFace({ flight, isSelected }: { flight: ARFlight; isSelected: boolean }) {
  const { flightNumber } = useFlightNumber(flight)
  const { designator } = useUnits()
  const { aircraft, airline, origin, destination, altitude, groundSpeed, order } = flight
  // Leaves it to the user's settings which of the two airport codes the card shows.
  const place = ({ city, icao, iata }: ARFlight['origin']) => ({ city, code: designator(icao, iata) })
  return (
    <ARFlightCard
      flightNumber={flightNumber}
      aircraftType={aircraft.type}
      aircraftRegistration={aircraft.registration}
      airlineName={airline.name}
      origin={place(origin)}
      destination={place(destination)}
      altitude={altitude}
      groundSpeed={groundSpeed}
      distance={order}
      picture={aircraft.pictures?.[0]}
      compact={!isSelected}
    />
  )
}

const Refused = ({ onRetry }: { onRetry(): void }) => (
  <Flex absoluteFill center gap="$5" p="$5" style={styles.refused}>
    <B1 bold color="light" align="center">
      AR requires both Camera and Location permissions to function. Please grant them in your device settings.
    </B1>
    <Button onPress={onRetry}>{t('grantAccess')}</Button>
  </Flex>
)

/**
 * The logo's strip spans the whole width, so it lets touches through to the cards below it.
 */
const styles = StyleSheet.create(({ colors }) => ({
  page: { flex: 1, backgroundColor: colors.background },
  close: { position: 'absolute', top: 39, right: 18 },
  logo: { position: 'absolute', top: 20, left: 0, right: 0, alignItems: 'center', pointerEvents: 'none' },
  logoImage: { width: 100, height: 100 },
  refused: { backgroundColor: colors.backdrop },
}))
