/*
 * Shows one end of a flight on two lines, the airport code and time above the city. The column
 * prop picks the end. An unknown end gets a single line saying that nothing is available, and
 * invisible sample text takes up the room of what is missing.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { isKnown, type RowFlightDetails, shownTime } from '@/flight/rowFlightDetails'
import { notAvailable, rowTexts } from '@/flight/rowTexts'
import { Text } from '@/platform/text'
import { getWindowWidth } from '@/ui/screen'

interface FlightDetailsColumnProps {
  column: keyof RowFlightDetails
  flightDetails: RowFlightDetails
  style?: StyleProp<ViewStyle>
}

/**
 * In a window 390 wide only the time is shown; from 400 on the zone follows it.
 */
const widthForZones = 400

/** One end of a flight: airport and time above the city. */
export function FlightDetailsColumn({ column, flightDetails, style }: FlightDetailsColumnProps) {
  const end = flightDetails[column]
  const { code, city, timezone } = end.airport
  // Returns before the time and city are used, so an end that is not known never shows part of its
  // data.
  if (!isKnown(end)) {
    return (
      <View style={[styles.line, style]}>
        <Text style={rowTexts.strong}>{notAvailable()}</Text>
        <Space of="AB 00:00 ABC" />
      </View>
    )
  }
  // When this is empty, an invisible text of about the same length stands in its place beside the
  // code.
  const time = shownTime(end)
  const zone = getWindowWidth() >= widthForZones && timezone
  return (
    <View style={style}>
      <View style={styles.line}>
        {code && <Text style={rowTexts.strong}>{code}</Text>}
        {time ? (
          <Text style={rowTexts.plain}>
            {time}
            {zone && <Text style={styles.zone}>{` ${zone}`}</Text>}
          </Text>
        ) : (
          <Space of="00:00 ABC" />
        )}
      </View>
      <Text numberOfLines={1} style={rowTexts.small}>
        {city || notAvailable()}
      </Text>
    </View>
  )
}

/** Keeps the place of a text that is missing. */
const Space = ({ of }: { of: string }) => (
  <Text aria-hidden numberOfLines={1} style={[rowTexts.plain, styles.space]}>
    {of}
  </Text>
)

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'baseline', columnGap: 2 },
  zone: { fontSize: 10 },
  space: { flexShrink: 1, opacity: 0 },
})
