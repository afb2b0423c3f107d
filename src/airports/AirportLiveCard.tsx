import type { MapController } from '@/map/camera/mapController'

export interface AirportLiveCardProps {
  fullScreen: boolean
  mapController: MapController
}

/** The live movements of one airport over the map. */
export function AirportLiveCard(_props: AirportLiveCardProps) {
  return null
}
