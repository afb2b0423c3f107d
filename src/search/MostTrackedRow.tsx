/*
 * Draws one flight of the ranking as a row with three places to press. The row itself searches for
 * the live flight, and each of the two airports moves the map to it. The card built from the
 * flight supplies the texts and, in its options, the queries that find the airports. The row's own
 * press area fills it from below, so the parts above it that have no action must let touches
 * through.
 */
import { Pressable, View } from 'react-native'
import Animated, { FadeIn } from 'react-native-reanimated'
import { StyleSheet } from 'react-native-unistyles'
import { buildFlightCard } from '@/api/markers/buildFlightCard'
import type { FeedFlight } from '@/contract/flightInfo'
import { focusMap } from '@/core/navigation'
import type { Units } from '@/format/unitChoice'
import { t } from '@/i18n/i18n'
import { inCapitals } from '@/i18n/inCapitals'
import { liveFlightQuery } from '@/map/liveFlightQuery'
import { searchLiveFlight } from '@/map/searchSlice'
import { dispatch } from '@/store/access'
import { AirlineLogo } from '@/ui/alwaysLight/components/AirlineLogo'
import { Aircraft, Binoculars } from '@/ui/icons/icons'
import { B2, B3, B4 } from '@/ui/text/Type'

/**
 * Made once and shared by the rows instead of being built in each render.
 */
const fadeIn = FadeIn.duration(150)

interface MostTrackedRowProps {
  /**
   * Counts from 1.
   */
  rank: number
  flight: FeedFlight
  /**
   * Shapes the card, and its `designator` decides whether the logo gets `csalic`.
   */
  units: Units
}

/** A flight with its rank and the number of its viewers. */
export function MostTrackedRow({ rank, flight, units }: MostTrackedRowProps) {
  const { flightDetails, options } = buildFlightCard(flight, units)
  const { mainFN, secondaryFN, acr, alic, csalic, departure, arrival } = flightDetails
  // The first that is not empty wins, so `acr` shows only when both flight numbers are missing or
  // empty.
  const number = mainFN || secondaryFN || acr
  // The flag `arrivals` tells the two apart: the option without it belongs to the departure. An
  // airport that has no option gets no `id`.
  const airports = options.filter(({ type }) => type === 'airports')
  // The test by `typeof` lets a count of 0 show. A plain `flight.order &&` would yield the bare 0,
  // which React Native cannot draw outside a text.
  return (
    <Animated.View entering={fadeIn} style={styles.row}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={number}
        onPress={() => dispatch(searchLiveFlight(liveFlightQuery(flight)))}
        style={({ pressed }) => [StyleSheet.absoluteFill, pressed && styles.pressed]}
      />
      <B3 weak align="center" style={styles.rank}>
        {rank}
      </B3>
      <View style={styles.number}>
        <AirlineLogo airline={alic} csalic={units.designator === 'icao' ? csalic : undefined} />
        <B4 numberOfLines={1}>{number}</B4>
      </View>
      <Airport {...departure.airport} id={airports.find(({ arrivals }) => !arrivals)?.query} />
      <View style={styles.plane}>
        <Aircraft width={18} height={18} color="text.weak" />
      </View>
      <Airport {...arrival.airport} id={airports.find(({ arrivals }) => arrivals)?.query} />
      <View style={styles.viewers}>
        {typeof flight.order === 'number' && (
          <>
            <Binoculars width={16} height={16} color="primary" />
            <B3 code color="primary">
              {flight.order}
            </B3>
          </>
        )}
      </View>
    </Animated.View>
  )
}

/**
 * A missing or empty code or city is replaced by the `nA` text in capitals.
 */
interface AirportProps {
  code?: string
  city?: string
  /** What the map finds it by. */
  id?: string
}

/**
 * Without an `id` it is disabled and not announced as a button, so `focusMap` is not called
 * without a target.
 */
const Airport = ({ code, city, id }: AirportProps) => (
  <Pressable
    accessibilityRole={id ? 'button' : undefined}
    disabled={!id}
    onPress={() => focusMap({ type: 'airport', id })}
    style={({ pressed }) => [styles.airport, pressed && styles.pressed]}
  >
    <B2 code>{code || inCapitals(t('nA'))}</B2>
    <B4 weak adjustsFontSizeToFit numberOfLines={1}>
      {city || inCapitals(t('nA'))}
    </B4>
  </Pressable>
)

// The row's press area lies below all that cannot be pressed itself.
const still = { pointerEvents: 'none' } as const

/**
 * A new part of the row that has no press of its own needs `still` too, or it swallows the touches
 * meant for the row. `airport` must go without it to receive its own. The fixed widths keep the
 * columns aligned from row to row, and the airports share the rest equally.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.$1,
    minHeight: 64,
    paddingHorizontal: spacing.$4,
    borderBottomWidth: 1,
    borderBottomColor: colors.stroke.weak,
  },
  pressed: { backgroundColor: colors.fill },
  rank: { ...still, width: 22 },
  number: { ...still, width: 56, alignItems: 'center', gap: 2 },
  airport: { flex: 1, alignItems: 'center', paddingVertical: spacing.$2, borderRadius: radius.button },
  plane: { ...still, transform: [{ rotate: '45deg' }] },
  viewers: { ...still, flexDirection: 'row', alignItems: 'center', gap: 4, width: 58 },
}))
