import type { SharedValue } from 'react-native-reanimated'
import type { ShareOption } from '@/core/sharing'
import type { MapController } from '@/map/mapController'
import { checkAirport } from '@/map/searchSlice'
import { dispatch } from '@/store/access'
import { useSelector } from '@/store/hooks'
import { LiveFlightCard } from './card/LiveFlightCard'
import { PlaybackFlightCard } from './card/PlaybackFlightCard'
import { useCardEvents } from './card/useCardEvents'
import { useReviewPrompt } from './card/useReviewPrompt'

export interface FlightCardProps {
  animatedIndex: SharedValue<number> // of the sheet: -1 closed, 0 low, 1 pulled up
  mapController: MapController
  takeSnapshot(option: ShareOption): void
  hideBottomMenu: boolean // while the picture for sharing is taken
  fullScreen: boolean // the map stands beside the page column
}

const openAirport = (code: string) => dispatch(checkAirport(code))

/** What the map shows of the selected flight. */
export function FlightCard(props: FlightCardProps) {
  const flight = useSelector(state => state.mapCards.flight)
  const isPlayback = useSelector(state => state.mapCards.playback.visible)
  // A later answer finds everything in place already.
  const isLoading = useSelector(({ mapCards }) => mapCards.isFetching && !mapCards.data.fid)
  useCardEvents()
  useReviewPrompt()

  const shown = { isLoading, onAirportCodePress: openAirport }
  if (!isPlayback) return <LiveFlightCard {...props} {...shown} selected={flight} />
  return flight && <PlaybackFlightCard {...shown} flight={flight} />
}
