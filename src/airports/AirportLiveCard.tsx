import { useState } from 'react'
import type { MapController } from '@/map/mapController'
import { useSelector } from '@/store/hooks'
import { lazyPart } from '@/ui/frames/lazyPart'

const AirportLivePanel = lazyPart(async () => (await import('./live/AirportLivePanel')).AirportLivePanel)

export interface AirportLiveCardProps {
  fullScreen: boolean // the map stands beside the page column
  mapController: MapController
}

/** The live movements of one airport over the map. Once opened, the panel only moves in and out. */
export function AirportLiveCard(props: AirportLiveCardProps) {
  const isVisible = useSelector(state => state.airportLive.isVisible)
  const [isBuilt, setBuilt] = useState(isVisible)
  if (isVisible && !isBuilt) setBuilt(true)
  return isBuilt && <AirportLivePanel {...props} />
}
