import type { LiveBoardRow } from '@/contract/flightLists'
import { t } from '@/i18n/i18n'
import { liveFlightQuery } from '@/map/liveFlightQuery'
import type { LiveFlightQuery } from '@/map/searchSlice'

export type MovementType = 'arrival' | 'departure'

/** Under a minute is told in seconds, which no text of the past has. */
const countsSeconds = (text: string) =>
  text.includes('second') || text.replace(/\d+/, '{{time}}') === t('In_time_seconds')

const isOnGround = ({ ground }: LiveBoardRow) => ground === 'true'

/** What a flight of the board does right now; one that lands or is on a runway stands out. */
export function movementStatus(flight: LiveBoardRow, type: MovementType) {
  const relative = type === 'arrival' ? flight.arrivalRelative : flight.departureRelative
  const status = relative || flight.status || ''
  if (flight.on_runway) return { text: `${t('onRunway')} ${flight.on_runway}`, isUrgent: true }
  if (type === 'departure' && isOnGround(flight)) return { text: t('taxiing'), isUrgent: false }
  if (!countsSeconds(status)) return { text: status, isUrgent: false }
  const isLanding = type === 'arrival'
  return { text: t(isLanding ? 'Landing' : 'departing'), isUrgent: isLanding }
}

/** How the map finds the flight, and how near it shows it. */
export const flightSearch = (flight: LiveBoardRow): [query: LiveFlightQuery, zoom: number] => [
  liveFlightQuery(flight),
  isOnGround(flight) ? 14 : 10,
]
