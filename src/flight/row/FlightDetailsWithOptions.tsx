/*
 * Shows each end of a flight as a strong line above a plain one, with highlightTime deciding
 * whether the clock or the place comes first. Both lines are built as lists of parts and joined
 * afterwards, so missing parts leave no gaps. An end without city and code gets a third line that
 * tells near which place the flight was first or last seen.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { localCountry } from '@/api/reference/countries'
import { type FlightEnd, isKnown, type RowFlightDetails, shownTime } from '@/flight/rowFlightDetails'
import { notAvailable, rowTexts } from '@/flight/rowTexts'
import { t } from '@/i18n/i18n'
import { Text } from '@/platform/text'

interface FlightDetailsWithOptionsProps {
  flightDetails: RowFlightDetails
  /** Puts the times above the places. */
  highlightTime?: boolean
  style?: StyleProp<ViewStyle>
}

/** Departure and arrival of a flight above a list of what can be done with it. */
export function FlightDetailsWithOptions({
  flightDetails,
  highlightTime = false,
  style,
}: FlightDetailsWithOptionsProps) {
  const { departure, arrival } = flightDetails
  if (!isKnown(departure) && !isKnown(arrival)) return null
  return (
    <View style={[styles.ends, style]}>
      <End end={departure} highlightTime={highlightTime} />
      <End end={arrival} highlightTime={highlightTime} isArrival />
    </View>
  )
}

interface EndProps {
  end: FlightEnd
  highlightTime: boolean
  isArrival?: boolean
}

function End({ end, highlightTime, isArrival }: EndProps) {
  const { code, city, timezone } = end.airport
  const time = shownTime(end)
  // Lisbon with the code LIS reads "Lisbon LIS", or "Lisbon (LIS)" when the time is highlighted.
  const place = [city || notAvailable(), highlightTime && code ? `(${code})` : code]
  // The zone is added only to a time, so it never follows the text for a missing one.
  const clock = time ? [time, timezone] : [notAvailable()]
  const lines = (highlightTime ? [clock, place] : [place, clock]).map(parts =>
    parts.filter(Boolean).join(' '),
  )
  // Empty parts are dropped before joining, so a missing state leaves no stray comma. The result
  // can be an empty string, which is turned into a boolean below because React Native does not
  // accept bare text inside a View.
  const near = [end.near_city, end.near_state, end.near_country && localCountry(end.near_country)]
    .filter(Boolean)
    .join(', ')
  return (
    <View style={[styles.end, isArrival && styles.arrival]}>
      <Text style={rowTexts.strong}>{lines[0]}</Text>
      <Text style={rowTexts.plain}>{lines[1]}</Text>
      {!city && !code && !!near && (
        <Text numberOfLines={2} style={rowTexts.small}>
          {`${t(isArrival ? 'lastSeenNear' : 'firstSeenNear')} ${near}`}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  ends: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  end: { flexShrink: 1 },
  arrival: { alignItems: 'flex-end' },
})
