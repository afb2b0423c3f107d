import type { FlightRecord } from '@/api/parsers/flightRecord'
import { PlaybackCard } from '@/playback/PlaybackCard'
import { CollapsedFlightCard } from './CollapsedFlightCard'

interface PlaybackFlightCardProps {
  flight: FlightRecord
  isLoading: boolean
  onAirportCodePress(code: string): void
}

/** The selected flight while past traffic plays: its summary by the panel. */
export const PlaybackFlightCard = (props: PlaybackFlightCardProps) => (
  <PlaybackCard testID="flight-card" isCompanion>
    <CollapsedFlightCard {...props} />
  </PlaybackCard>
)
