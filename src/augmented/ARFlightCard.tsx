/*
 * Draws the label of one aircraft: a triangle on top that points up to it, then number, airline,
 * route, readings, distance and picture. The values come in fixed units and are put into the
 * user's units here, so the caller passes them unformatted. Whatever is missing either drops its
 * row or gets a substitute text, and the compact form leaves out readings and picture even when
 * they are known.
 */
import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import type { AircraftPicture } from '@/api/parsers/flightRecord'
import { useUnits } from '@/core/useUnits'
import { t } from '@/i18n/i18n'
import { Pills } from '@/ui/badges/Pill'
import { ArrowRight } from '@/ui/icons/icons'
import { Thumbnail } from '@/ui/images/Thumbnail'
import { Divider } from '@/ui/layout/Divider'
import { Flex } from '@/ui/layout/Flex'
import { Grid } from '@/ui/layout/Grid'
import { B1, B3, B4, T2 } from '@/ui/text/Type'

/**
 * Both may be missing or empty, and Airport then shows a substitute for each.
 */
interface Place {
  city?: string
  code?: string
}

interface ARFlightCardProps {
  flightNumber?: string
  aircraftType?: string
  aircraftRegistration?: string
  airlineName?: string
  origin: Place
  destination: Place
  altitude?: number // feet
  groundSpeed?: number // knots
  distance: number // kilometres from the user
  /**
   * Drawn only with an imageUrl and outside the compact form.
   */
  picture?: AircraftPicture
  /** Leaves out what only matters of the aircraft in focus. */
  compact?: boolean
}

/** What hangs below an aircraft in the camera's picture. */
export function ARFlightCard({
  flightNumber,
  aircraftType,
  aircraftRegistration,
  airlineName,
  origin,
  destination,
  altitude,
  groundSpeed,
  distance,
  picture,
  compact = false,
}: ARFlightCardProps) {
  const units = useUnits()
  // Compares with undefined, so a reading of 0 counts: an aircraft at 0 feet and 0 knots still
  // shows both. If either one is missing, the row is left out, as it is laid out for the pair.
  const hasReadings = altitude !== undefined && groundSpeed !== undefined
  // A registration that equals the flight number is not repeated in the pills: with 'D-EABC' as
  // both, only the heading shows it. The body carries the shadow and a separate view inside it
  // does the clipping, because on iOS a view that hides its overflow also cuts off its own shadow.
  return (
    <View style={styles.card}>
      <View style={styles.pointer} />
      <View style={styles.body}>
        <View style={styles.clipped}>
          <Flex ph="$2" pv="$1">
            <Flex row align="center" justify="space-between" gap="$1">
              <B1 code numberOfLines={1} style={styles.number}>
                {flightNumber}
              </B1>
              <Pills size="sm">
                {aircraftRegistration !== flightNumber && aircraftRegistration}
                {aircraftType}
              </Pills>
            </Flex>
            {!!airlineName && (
              <B4 weak numberOfLines={1} style={styles.airline}>
                {airlineName}
              </B4>
            )}
          </Flex>
          <Flex row align="center" gap="$1" ph="$2" pv="$1">
            <Airport {...origin} />
            <Flex flex={1}>
              <Divider>
                <ArrowRight width={18} height={18} color="text.weak" />
              </Divider>
            </Flex>
            <Airport {...destination} isEnd />
          </Flex>
          {hasReadings && !compact && (
            <Flex ph="$2" pb="$1">
              <Grid.Row>
                <Reading label="Altitude" value={units.altitude(altitude)} />
                <Reading label="Ground speed" value={units.speed(groundSpeed)} />
              </Grid.Row>
            </Flex>
          )}
          <Flex row center gap="$1" style={styles.distance}>
            <B3 color="light">Distance:</B3>
            <B3 code color="light">
              {units.distance(distance)}
            </B3>
          </Flex>
          {picture?.imageUrl && !compact && (
            <Thumbnail
              squareCorners
              aspectRatio={1.8}
              source={{ uri: picture.imageUrl }}
              copyright={picture.copyright}
              copyrightUrl={picture.copyrightUrl}
            />
          )}
        </View>
      </View>
    </View>
  )
}

/**
 * The || also replaces an empty string, which ?? would let through as a blank line. Both airports
 * take equal shares of the row, and isEnd aligns the destination with the right edge.
 */
const Airport = ({ city, code, isEnd = false }: Place & { isEnd?: boolean }) => (
  <Flex flex={1} align={isEnd ? 'end' : 'start'}>
    <B4 weak numberOfLines={1}>
      {city || t('unknown')}
    </B4>
    <T2 code>{code || t('nA')}</T2>
  </Flex>
)

/**
 * Without a value the label stays, with an empty line below it.
 */
const Reading = ({ label, value }: { label: string; value?: string }) => (
  <Flex>
    <B4 weak>{label}</B4>
    <B3>{value}</B3>
  </Flex>
)

/**
 * The pointer is a box without size whose borders form a triangle: 9 + 9 wide at its base and 9
 * high, with only the bottom border coloured. It shares the body's background colour so that both
 * look like one shape, and its zIndex lifts it over the body that is drawn after it.
 */
const styles = StyleSheet.create(({ colors, radius, shadows }) => ({
  card: { width: 180 },
  pointer: {
    zIndex: 1,
    alignSelf: 'center',
    width: 0,
    height: 0,
    borderLeftWidth: 9,
    borderRightWidth: 9,
    borderBottomWidth: 9,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderBottomColor: colors.background,
  },
  body: { borderRadius: radius.card, backgroundColor: colors.background, ...shadows.$5 },
  clipped: { borderRadius: radius.card, overflow: 'hidden' },
  number: { flexShrink: 1 },
  airline: { marginTop: -4 },
  distance: { height: 24, backgroundColor: colors.primary.$100 },
}))
