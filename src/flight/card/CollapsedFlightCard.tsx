/*
 * Sums up a flight in four bands: the aircraft with its number and photo, the cities, the airport
 * codes with the progress bar between them, and the states of departure and arrival. The bands
 * take the same flight record and choose for themselves what to show for a missing value. While
 * isLoading is set, gaps that may still be filled appear as skeletons; afterwards they turn into a
 * text, a placeholder picture or nothing. Diversion is handled in several bands at once: it
 * changes the destination's colour, sets the progress to zero and replaces the arrival state.
 */
import { Pressable, View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import type { FlightRecord } from '@/api/parsers/flightRecord'
import { useFlightNumber, useUnits } from '@/core/useUnits'
import { ProgressBar } from '@/flight/details/ProgressBar'
import { EMERGENCY, getFlightProgressColor } from '@/history/flightStatus'
import { t } from '@/i18n/i18n'
import { Pill } from '@/ui/badges/Pill'
import { AircraftPlaceholder } from '@/ui/images/AircraftPlaceholder'
import { AirlineLogo } from '@/ui/images/AirlineLogo'
import { Thumbnail } from '@/ui/images/Thumbnail'
import { Flex } from '@/ui/layout/Flex'
import { B2, B4, H1, T1 } from '@/ui/text/Type'
import { TrackersPill } from './TrackersPill'

interface CollapsedFlightCardProps {
  flight: FlightRecord
  /** Holds the places of what the map's marker does not know. */
  isLoading?: boolean
  /** How many people look at the flight, if it is among the most tracked ones. */
  mostTrackedViews?: number
  /**
   * Without this the airport codes are plain text and not buttons.
   */
  onAirportCodePress?(code: string): void
}

/** A flight at a glance. */
export function CollapsedFlightCard({ mostTrackedViews, ...props }: CollapsedFlightCardProps) {
  // The count is taken out of the props so that it reaches the aircraft band alone; the other
  // three get the remaining props unchanged.
  return (
    <Flex gap="$4">
      <Aircraft {...props} mostTrackedViews={mostTrackedViews} />
      <View>
        <Cities {...props} />
        <Codes {...props} />
        <States {...props} />
      </View>
    </Flex>
  )
}

/**
 * Name and photo go through the same stages: the value if there is one, a skeleton while more may
 * come, then nothing for the name and a drawn placeholder for the photo.
 */
function Aircraft({ flight, isLoading, mostTrackedViews }: CollapsedFlightCardProps) {
  const { flightNumber = t('unknown') } = useFlightNumber(flight)
  const { airline, aircraft, isBlocked } = flight
  const isMoreComing = isLoading && !isBlocked // of blocked aircraft nobody tells more
  // Undefined if there is no list of pictures, if the list is empty or if its first entry has no
  // address; later pictures are not tried.
  const photo = aircraft.pictures?.[0]?.imageUrl
  // Either the registration to show or a falsy value that leaves the pill out. An aircraft flying
  // under its registration, say "N12AB" as both number and registration, gets no pill, since it
  // would repeat the heading.
  const registration = !isBlocked && aircraft.registration !== flightNumber && aircraft.registration
  return (
    <Flex row justify="space-between" gap="$3">
      <Flex flex={1} gap="$1">
        <Flex row align="center" gap="$2">
          {airline.logoUrl && <AirlineLogo logoUrl={airline.logoUrl} />}
          <T1 code numberOfLines={1} style={styles.shrinking}>
            {flightNumber}
          </T1>
        </Flex>
        {airline.name ? (
          <B2 weak numberOfLines={1}>
            {airline.name}
          </B2>
        ) : (
          isMoreComing && <B2.Skeleton width={90} />
        )}
        <Flex row gap="$1">
          {registration && <Pill>{registration}</Pill>}
          {aircraft.type && <Pill color="blue">{aircraft.type}</Pill>}
          {mostTrackedViews !== undefined && <TrackersPill count={mostTrackedViews} />}
        </Flex>
      </Flex>
      <View style={styles.photo}>
        {photo ? (
          <Thumbnail source={{ uri: photo }} />
        ) : isMoreComing ? (
          <Thumbnail.Skeleton animate={false} />
        ) : (
          <AircraftPlaceholder />
        )}
      </View>
    </Flex>
  )
}

/**
 * Shared by the city and the code of the destination, so that the two keep the same colour; its
 * return type also limits what AirportCode accepts.
 */
const destinationColor = ({ isDiverted }: FlightRecord) => (isDiverted ? 'stroke.strong' : 'text.strong')

function Cities({ flight, isLoading }: CollapsedFlightCardProps) {
  // A plain function called while rendering, not a component, so it adds no element of its own.
  // With no name it gives a skeleton during loading and the word for unknown after that.
  const city = (name: string | undefined, isDestination: boolean) =>
    !name && isLoading ? (
      <B2.Skeleton width={75} />
    ) : (
      <B2
        numberOfLines={1}
        color={isDestination ? destinationColor(flight) : undefined}
        style={styles.shrinking}
      >
        {name ?? t('unknown')}
      </B2>
    )
  return (
    <Flex row justify="space-between" gap="$3">
      {city(flight.origin.city, false)}
      {city(flight.destination.city, true)}
    </Flex>
  )
}

/**
 * Speed and altitude stand under the bar in the user's units, with "--" for each one that is
 * missing.
 */
function Codes({ flight, onAirportCodePress }: CollapsedFlightCardProps) {
  const { designator, speed, altitude } = useUnits()
  const { origin, destination, isDiverted, progress } = flight
  // One of the two codes, chosen by the user's units. It may be undefined, which AirportCode and
  // the progress bar both have to cope with.
  const from = designator(origin.icao, origin.iata)
  const to = designator(destination.icao, destination.iata)
  // A diverted flight gets 0 whatever its record says. The bar receives this value only if both
  // codes are known; if either is missing, it receives undefined, which is not the same as zero.
  const done = isDiverted ? 0 : progress
  return (
    <Flex row align="center" gap="$2">
      <AirportCode code={from} onPress={onAirportCodePress} />
      <Flex grow={1} gap="$1" mt="$3">
        <ProgressBar color={getFlightProgressColor(flight)} progress={from && to ? done : undefined} />
        <B4 code weak align="center" numberOfLines={1}>
          {`${speed(flight.groundSpeed, '--')} • ${altitude(flight.altitude, '--')}`}
        </B4>
      </Flex>
      <AirportCode isEnd code={to} color={destinationColor(flight)} onPress={onAirportCodePress} />
    </Flex>
  )
}

interface AirportCodeProps {
  code?: string
  color?: ReturnType<typeof destinationColor>
  isEnd?: boolean
  onPress?(code: string): void
}

/**
 * An unknown code is shown as not available, and the destination's is aligned to the right edge of
 * the card.
 */
function AirportCode({ code, color, isEnd = false, onPress }: AirportCodeProps) {
  const text = (
    <H1 code numberOfLines={1} color={color} align={isEnd ? 'right' : 'left'}>
      {code ?? t('nA')}
    </H1>
  )
  // A button needs both a code and a handler. Checking here also narrows code to a string for the
  // press handler below.
  if (!code || !onPress) return <View style={styles.code}>{text}</View>
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => onPress(code)}
      style={({ pressed }) => [styles.code, pressed && styles.pressed]}
    >
      {text}
    </Pressable>
  )
}

/**
 * The right side holds one thing at a time: an emergency comes before a diversion, and either of
 * them takes the place of the arrival status. A flight that is both shows the emergency alone.
 */
function States({ flight, isLoading }: CollapsedFlightCardProps) {
  const { designator } = useUnits()
  const { departure, arrival, isEmergency, isDiverted, divertedDestination } = flight
  // An empty text counts as missing: it gives a skeleton while loading and nothing afterwards.
  const state = (text?: string, align?: 'right') =>
    text ? (
      <B2 weak adjustsFontSizeToFit numberOfLines={1} align={align}>
        {text}
      </B2>
    ) : (
      isLoading && <B2.Skeleton width={65} />
    )
  // Computed for each flight, diverted or not, so divertedDestination must be an object even when
  // its codes are undefined.
  const divertedTo = designator(divertedDestination.icao, divertedDestination.iata)
  return (
    <Flex row align="center" justify="space-between" gap="$3" style={styles.states}>
      <Flex grow={1} shrink={1}>
        {state(departure.status)}
      </Flex>
      {isEmergency || isDiverted ? (
        <Pill variant="filled" color="status.red">
          {isEmergency ? EMERGENCY : t('divertingTo', { destination: divertedTo })}
        </Pill>
      ) : (
        <Flex grow={1} shrink={1} align="end">
          {state(arrival.status, 'right')}
        </Flex>
      )}
    </Flex>
  )
}

/**
 * React Native does not shrink items by default, so long numbers, cities and codes need flexShrink
 * to give way to their neighbours. The minimum height keeps the row of states from collapsing when
 * neither side has anything to show.
 */
const styles = StyleSheet.create(({ colors, radius }) => ({
  shrinking: { flexShrink: 1 },
  photo: { width: 128 },
  // Narrow windows need the room for what stands between the codes.
  code: { flexShrink: 1, width: 96, borderRadius: radius.tag },
  pressed: { backgroundColor: colors.fill },
  states: { minHeight: 22 },
}))
