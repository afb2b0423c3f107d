import { View } from 'react-native'
import { StyleSheet } from 'react-native-unistyles'
import type { FlightRecord } from '@/api/parsers/flightRecord'
import { isIOS } from '@/ui/screen'
import { CollapsedFlightCard } from './CollapsedFlightCard'

interface PlaybackFlightCardProps {
  flight: FlightRecord
  isLoading: boolean
  onAirportCodePress(code: string): void
}

/** The selected flight while past traffic plays: its summary above the panel. */
export const PlaybackFlightCard = (props: PlaybackFlightCardProps) => (
  <View testID="flight-card" style={styles.card}>
    <CollapsedFlightCard {...props} />
  </View>
)

const styles = StyleSheet.create(({ colors, radius, shadows, spacing }, { insets }) => ({
  card: {
    position: 'absolute',
    left: spacing.$4,
    right: spacing.$4,
    bottom: 152,
    marginBottom: isIOS ? insets.bottom : spacing.$4,
    padding: spacing.$3,
    borderRadius: radius.card,
    backgroundColor: colors.background,
    ...shadows.$10,
  },
}))
