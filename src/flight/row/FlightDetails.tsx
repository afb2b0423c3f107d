/*
 * Lays out departure and arrival in two equal halves, either as cities or, with showMoreInfo, as a
 * label above a time. Nothing is drawn when both ends are unknown; one known end is enough for
 * both halves. The remaining props go unchanged to both sides, so they share one look.
 */
import dayjs from 'dayjs'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { type FlightEnd, isKnown, type RowFlightDetails, shownTime } from '@/flight/rowFlightDetails'
import { notAvailable, rowTexts } from '@/flight/rowTexts'
import { capitalize } from '@/i18n/capitalize'
import { t } from '@/i18n/i18n'
import { Text } from '@/platform/text'

interface FlightDetailsProps {
  flightDetails: RowFlightDetails
  type?: 'fnia' | 'acr'
  expanded?: boolean
  /** Tells the times in place of the cities. */
  showMoreInfo?: boolean
  style?: StyleProp<ViewStyle>
}

/** Departure and arrival of a flight, side by side. */
export function FlightDetails({ flightDetails, style, ...look }: FlightDetailsProps) {
  const { departure, arrival } = flightDetails
  if (!isKnown(departure) && !isKnown(arrival)) return null
  return (
    <View style={[styles.ends, style]}>
      <End {...look} end={departure} doneLabel={t('departed')} />
      <End {...look} end={arrival} doneLabel={t('arrived')} isArrival />
    </View>
  )
}

interface EndProps extends Pick<FlightDetailsProps, 'type' | 'expanded' | 'showMoreInfo'> {
  end: FlightEnd
  doneLabel: string
  isArrival?: boolean
}

function End({ end, doneLabel, type, expanded, showMoreInfo, isArrival }: EndProps) {
  const { actual, estimated, airport } = end
  // False for the departure, which a style list ignores.
  const text: StyleProp<TextStyle> = isArrival && { textAlign: 'right' }
  if (!showMoreInfo) {
    // Cities are plain only in an expanded row that is not of type acr; an acr row keeps them
    // strong.
    const isStrong = type === 'acr' || !expanded
    return (
      <View style={styles.end}>
        <Text numberOfLines={1} style={[isStrong ? rowTexts.strong : rowTexts.plain, text]}>
          {airport.city || notAvailable()}
        </Text>
      </View>
    )
  }
  const time = clockTime(end)
  // An actual time outranks an estimated one, and with neither the label says scheduled. In an acr
  // row this label stands alone, without the time.
  const label = actual ? doneLabel : t(estimated ? 'estimated' : 'scheduled')
  return (
    <View style={styles.end}>
      <Text style={[rowTexts.small, text]}>{capitalize(label)}</Text>
      {type !== 'acr' && time && (
        <Text style={[rowTexts.strong, text]}>{[time, airport.timezone].filter(Boolean).join(' ')}</Text>
      )}
    </View>
  )
}

/** A number past the hours of a day is an instant, told by the device's clock. */
function clockTime(end: FlightEnd) {
  const time = shownTime(end)
  // "10:20" becomes NaN, which is not above 24, so the text is returned as it is; so is a missing
  // time. 1700000000 is above 24 and is read as Unix seconds.
  return Number(time) > 24 ? dayjs.unix(Number(time)).format('HH:mm') : time
}

const styles = StyleSheet.create({
  ends: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  end: { flex: 1 },
})
