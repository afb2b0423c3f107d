import { useState } from 'react'
import type { AirportStatistics } from '@/contract/airports'
import { MapCardSheet } from '@/map/MapCardSheet'
import { lazyPart } from '@/ui/frames/lazyPart'
import { Flex } from '@/ui/layout/Flex'
import { type AirportCardActions, AirportCardCollapsed } from './AirportCardCollapsed'
import type { CardAirport } from './airportDetails'

const AirportCardBody = lazyPart(async () => (await import('./AirportCardBody')).AirportCardBody)

interface AirportCardBottomSheetProps extends AirportCardActions {
  /** Nothing closes the sheet. */
  airport?: CardAirport
  statistics?: AirportStatistics
  bottomOffset: number
  onCloseRequest(): void
}

export function AirportCardBottomSheet({
  airport,
  statistics,
  bottomOffset,
  onCloseRequest,
  ...actions
}: AirportCardBottomSheetProps) {
  // The sheet still shows its airport while it slides away.
  const [shown, setShown] = useState(airport)
  if (airport && airport !== shown) setShown(airport)

  return (
    <MapCardSheet
      isOpen={!!airport}
      height={182 + bottomOffset}
      summary={shown && <AirportCardCollapsed airport={shown} {...actions} />}
      onCloseRequest={onCloseRequest}
    >
      {shown && (
        <Flex gap="$10" p="$4">
          <AirportCardBody airport={shown} statistics={statistics} />
        </Flex>
      )}
    </MapCardSheet>
  )
}
