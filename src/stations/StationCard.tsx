import { useState } from 'react'
import type { StationInfo } from '@/contract/stations'
import { type StationMapTarget, selectMapMode } from '@/core/settingsSlice'
import { CardColumn } from '@/map/CardColumn'
import { hasMapCard } from '@/map/mapCardsSlice'
import type { MapController } from '@/map/mapController'
import { showLiveMap } from '@/map/mapMode'
import type { Size } from '@/platform/capabilities'
import { useSelector } from '@/store/hooks'
import { lazyPart } from '@/ui/frames/lazyPart'
import { stationRecord } from './card/stationRecord'
import { selectStation } from './stationSlice'

const StationCardBottomSheet = lazyPart(
  async () => (await import('./card/StationCardBottomSheet')).StationCardBottomSheet,
)

interface StationCardProps {
  fullScreen: boolean // the map stands beside the page column
  mapController: MapController
  dimensions: Size
}

/** The card of the receiver station that the map shows. It gives way to the card of a flight or an airport. */
export function StationCard({ fullScreen }: StationCardProps) {
  const target = useSelector(selectMapMode)
  const { data } = useSelector(selectStation)
  const isCovered = useSelector(({ mapCards }) => hasMapCard(mapCards))
  const isShown = typeof target === 'object' && Object.keys(data).length > 0

  // The sheet takes its station along as it slides away.
  const [shown, setShown] = useState<{ data: Partial<StationInfo>; target: StationMapTarget }>()
  if (isShown && (shown?.data !== data || shown.target !== target)) setShown({ data, target })

  return (
    shown && (
      <CardColumn fullScreen={fullScreen}>
        <StationCardBottomSheet
          station={stationRecord(shown.data, shown.target)}
          isOpen={isShown && !isCovered}
          onCloseRequest={showLiveMap}
        />
      </CardColumn>
    )
  )
}
