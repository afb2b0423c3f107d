/*
 * Shows an airport in a sheet over the map, with a summary on top and a body whose code is loaded
 * on demand. The airport prop decides whether the sheet is open, while a kept copy fills it.
 */
import { useState } from 'react'
import { MapCardSheet } from '@/map/MapCardSheet'
import { lazyPart } from '@/ui/frames/lazyPart'
import { Flex } from '@/ui/layout/Flex'
import type { AirportCardBodyProps } from './AirportCardBody'
import { type AirportCardActions, AirportCardCollapsed } from './AirportCardCollapsed'
import type { CardAirport } from './airportDetails'

const AirportCardBody = lazyPart(async () => (await import('./AirportCardBody')).AirportCardBody)

interface AirportCardBottomSheetProps
  extends AirportCardActions,
    Pick<AirportCardBodyProps, 'statistics' | 'retry'> {
  /** Nothing closes the sheet. */
  airport?: CardAirport
  /**
   * Added to the sheet's base height: an offset of 34 gives 182 + 34 = 216.
   */
  bottomOffset: number
  onCloseRequest(): void
}

export function AirportCardBottomSheet({
  airport,
  statistics,
  retry,
  bottomOffset,
  onCloseRequest,
  ...actions
}: AirportCardBottomSheetProps) {
  // The sheet still shows its airport while it slides away.
  const [shown, setShown] = useState(airport)
  // Setting state while rendering makes React render again at once with the new airport. The
  // comparison with shown ends this; without it the render would repeat endlessly.
  if (airport && airport !== shown) setShown(airport)

  return (
    <MapCardSheet
      isOpen={!!airport}
      subject={airport?.icao}
      height={182 + bottomOffset}
      summary={shown && <AirportCardCollapsed airport={shown} {...actions} />}
      onCloseRequest={onCloseRequest}
    >
      {shown && (
        <Flex gap="$10" p="$4">
          <AirportCardBody airport={shown} statistics={statistics} retry={retry} />
        </Flex>
      )}
    </MapCardSheet>
  )
}
